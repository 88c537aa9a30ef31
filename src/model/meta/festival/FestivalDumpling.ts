import { Flagable } from '@/model/meta/Flagable';

/** What goes into a dumpling, or how that is cooked. */
export interface DumplingMaterial {
  id: number;
  name: string;
  color: number;
  /** 1: meat, 2: a vegetable, 3: a way of cooking. */
  type: number;
  desc: string;
}

/** A recipe for dumplings. The player knows it from the first that he has made by it. */
export class FestivalDumpling extends Flagable {
  static readonly SELECTED = 1;

  /** Of the dumpling as an item; 0: the player cooks as he likes. */
  id = 0;
  materials: number[] = [];
  consumeItem = { id: 0, num: 0 };
  activated = false;
}
