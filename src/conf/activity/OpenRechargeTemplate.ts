import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a day's payments bring on a new server. */
export class OpenRechargeTemplate extends Template {
  id = 0;
  day = 0;
  needMoney = 0;
  awards: AwardItem[] = [];

  static getTemplatesByActivityDay(day: number): OpenRechargeTemplate[] {
    return GameConfig.getGroup('openRecharge', 'day', day);
  }
}
