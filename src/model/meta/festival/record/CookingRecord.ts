import { ContestRecord } from './ContestRecord';

/** What a guest says about the dumpling that he gets. */
export interface DumplingDialogue {
  received: boolean;
  /** 1: it depends on the dumpling. Any other guest answers with the second of his dialogues. */
  type: number;
  dialogues: number[];
  compareDumpling(itemTemplateId: number): number;
}

/** Dishes for partners, and dumplings for guests. */
export abstract class CookingRecord extends ContestRecord {
  /** The recipes whose photos the player has, and has activated. */
  festivalSuppleIds: number[] = [];
  festivalSuppleActiveds: number[] = [];
  /** By hero: the perfect dishes that he has had. */
  festivalSuppleFavorIds: Record<number, number[]> = {};

  /** The guests whose day has come, by their points. */
  dumplingDialogueMap: Record<number, DumplingDialogue> = {};
  /** The dumpling that is being given; 0: none. */
  dumplingSendId = 0;
}
