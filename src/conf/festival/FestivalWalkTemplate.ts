import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A place in a scene, to be found by its picture. */
export class FestivalWalkTemplate extends Template {
  id = 0;
  /** Of the festival: it opens then, and stays. */
  day = 0;
  /** Of the server, where the festival began: each run has its own places. */
  openDay: { floor?: number; ceil?: number } = {};
  scene = 0;
  pos = { x: 0, y: 0 };
  /** Plays once, before the words; 0: none. */
  dramaId = 0;
  dialogueId = 0;
  finishAwards: AwardItem[] = [];
}
