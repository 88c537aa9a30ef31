import { Updater } from '@/model/meta/Updater';

/** A place to visit during the festival. */
export interface FestivalWalk {
  /** Flag 1: the player has been there. */
  hasFlag(bit: number): boolean;
  getTemplate(): { id: number; scene: number; pos: { x: number; y: number }; dramaId: number; dialogueId: number };
}

/** What a guest says about the dumpling that he gets. */
export interface DumplingDialogue {
  received: boolean;
  /** 1: it depends on the dumpling. Any other guest answers with the second of his dialogues. */
  type: number;
  dialogues: number[];
  compareDumpling(itemTemplateId: number): number;
}

/** The player's own records of festivals. */
export class ProfileFestivalData extends Updater {
  walkList: FestivalWalk[] = [];
  /** The guests whose day has come, by their points. */
  dumplingDialogueMap: Record<number, DumplingDialogue> = {};
  /** The dumpling that is being given; 0: none. */
  dumplingSendId = 0;

  getAvailbleWalks(sceneId: number): FestivalWalk[] {
    return this.walkList.filter((walk) => walk.getTemplate().scene === sceneId);
  }
}
