import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A kind of mine. */
export class OpenMineTypeTemplate extends Template {
  /** How long digging takes, in ms. */
  static readonly MINE_COLLECT_TIME = 2000;
  /** The kind whose place can be told to others. */
  static readonly TYPE_BIG = 1;

  id = 0;
  type = 0;
  name = '';
  assets = 0;
  awardItems: AwardItem[] = [];
}
