import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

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
