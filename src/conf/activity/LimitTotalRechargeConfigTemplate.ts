import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** The daily award beside the one for a sum of payments. */
export class LimitTotalRechargeConfigTemplate extends Template {
  id = 0;
  awardItems: AwardItem[] = [];

  static getDefaultTemplate(): LimitTotalRechargeConfigTemplate | null {
    return GameConfig.getSheetList('limitTotalRechargeConfig', 'id')[0] ?? null;
  }
}
