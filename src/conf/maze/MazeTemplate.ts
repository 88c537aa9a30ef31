import { Template } from '@/conf/Template';

/** A maze. */
export class MazeTemplate extends Template {
  /** Value of `type`: it isn't open yet. */
  static readonly NOT_OPEN = 2;

  id = 0;
  name = '';
  type = 1;
  /** Teaches how mazes go: nobody is ranked there. */
  novice = false;
  /** The level that the protagonist needs; 0: none. */
  levelReq = 0;
  /** The maze that must have been passed before. */
  pre = 0;
  /** Partners from this level on may come along. */
  warriorLevel = 0;
  /** Its figure on the map of all mazes, and where that stands. */
  assets = 0;
  x = 0;
  y = 0;
  /** A difficulty that was passed with the best grade can be swept. */
  oneKey = false;

  checkShowOneKeyBtn(): boolean {
    return this.oneKey;
  }
}
