import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** The bonus for all stars together. */
export class GuTotalStarTemplate extends PropertyTemplate {
  star = 0;

  static getCurrTotalStarTemplate(total: number): GuTotalStarTemplate | null {
    return GameConfig.getSheetList('guTotalStar', 'star').findLast((one) => one.star <= total) ?? null;
  }

  static getNextTotalStarTemplate(total: number): GuTotalStarTemplate | null {
    return GameConfig.getSheetList('guTotalStar', 'star').find((one) => one.star > total) ?? null;
  }
}
