import { Template } from '@/conf/Template';

/** A kind of mine. */
export class OpenMineTypeTemplate extends Template {
  /** How long digging takes, in ms. */
  static readonly MINE_COLLECT_TIME = 2000;

  id = 0;
  name = '';
  assets = 0;
}
