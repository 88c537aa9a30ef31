import type { AwardItem } from '@/model/meta/AwardItem';
import { Template } from '../Template';

/** What a VIP level gives. */
export class VipTemplate extends Template {
  id = 0;
  name = '';
  exp = 0;
  areaChat = 0;
  fortuneCount = 0;
  mazeShopCount = 0;
  /** Taken once, when the level is reached. */
  awards: AwardItem[] = [];
  /** Counter → the further uses that may be bought in a cycle. */
  buyCounts: Record<number, number> = {};

  getVipBuyCount(cd: { templateId: number }): number {
    return this.buyCounts[cd.templateId] ?? 0;
  }
}
