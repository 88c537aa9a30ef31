import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a day of a contest brings. */
export class ContestDailyLoginTemplate extends Template {
  id = 0;
  type = 0;
  loginDay = 0;
  awards: AwardItem[] = [];

  /** One for each day. */
  static getCurrLoginTemplates(type: number): ContestDailyLoginTemplate[] {
    const list = GameConfig.getSheetList('contestDailyLogin', 'id').filter((one) => one.type === type);
    return list.filter((one, i) => list.findIndex((other) => other.loginDay === one.loginDay) === i);
  }
}
