import { Updater } from '@/model/meta/Updater';

/** Somebody in the scenes who waits for a dumpling. */
export class DumplingGuest extends Updater {
  /** Of his point. */
  id = 0;
  /** Of the festival, from which on he is there. */
  day = 0;
  color = 0;
  /** 1: what he says depends on the dumpling. Any other guest answers with the second of his dialogues. */
  type = 0;
  dialogues: number[] = [];
  /** The dumplings that he likes. */
  likes: number[] = [];
  received = false;

  compareDumpling(itemTemplateId: number): number {
    return this.dialogues[this.likes.includes(itemTemplateId) ? 1 : 2];
  }
}
