import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A stage of the revel. */
export class RevelTemplate extends Template {
  id = 0;
  name = '';
  /** Its first day and their number. */
  time: number[] = [];
  rank = 0;
  shopId = 0;
  upTitle = '';
  /** Who celebrates it. */
  assets = 0;

  static getEndRevel(): RevelTemplate | null {
    return GameConfig.getSheetList('revel', 'id').at(-1) ?? null;
  }
}
