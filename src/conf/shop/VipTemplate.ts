import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a VIP level gives. */
export class VipTemplate extends Template {
  id = 0;
  name = '';
  exp = 0;
  /** Day of the server from which the level is listed. */
  openDay = 0;
  /** The highest level that a player of this one sees. */
  showMax = 0;
  desc = '';
  newDesc = '';
  areaChat = 0;
  fortuneCount = 0;
  mazeShopCount = 0;
  devilMirageBuyCount = 0;
  /** Taken once, when the level is reached. */
  awardList: AwardItem[] = [];
  /** Counter → the further uses that may be bought in a cycle. */
  buyCounts: Record<number, number> = {};

  static getMaxVipLevel(): number {
    return GameConfig.getSheetList('vip', 'id').at(-1)?.id ?? 0;
  }

  /** On that day of the server. */
  isOpen(day: number): boolean {
    return day >= this.openDay;
  }

  getVipBuyCount(cd: { templateId: number }): number {
    return this.buyCounts[cd.templateId] ?? 0;
  }
}
