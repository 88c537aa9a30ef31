import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** The daily award beside the one for a sum of payments. */
export class LimitTotalRechargeConfigTemplate extends Template {
  id = 0;
  awardItems: AwardItem[] = [];

  static getDefaultTemplate(): LimitTotalRechargeConfigTemplate | null {
    return GameConfig.getSheetList('limitTotalRechargeConfig', 'id')[0] ?? null;
  }
}
