import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What the day's or the week's activity brings. */
export class VitalityAwardTemplate extends Template {
  id = 0;
  /** 2 daily, 3 weekly. */
  type = 0;
  needNum = 0;
  items: AwardItem[] = [];

  static getDailyAward(type: number): VitalityAwardTemplate[] {
    return GameConfig.getGroup('vitalityAward', 'type', type);
  }
}
