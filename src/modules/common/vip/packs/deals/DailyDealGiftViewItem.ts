import { type Gift, GiftCard, limitText } from '@/component';
import type { DailyDealGift } from '@/model/meta/activity/DailyDealGift';
import type { Updater } from '@/model/meta/Updater';

/** One of the day's deals. Raises "E_DAILY_DEAL_BUY" with it. */
export class DailyDealGiftViewItem extends GiftCard<DailyDealGift> {
  protected override readonly events = { buy: 'E_DAILY_DEAL_BUY' };

  protected describe(deal: DailyDealGift): Gift {
    const good = deal.getShopItem();
    const template = good?.getTemplate();
    const limit = template?.limitBuy ?? 0;
    this.button.name = `deal${deal.templateId}`;
    return {
      title: template?.name ?? '',
      awards: template?.otherAwards ?? [],
      price: template?.getPayItemTemplate(),
      limit: limitText('今日限購', limit - (good?.realBought ?? 0), limit),
      soldOut: !deal.isLeft(),
    };
  }

  protected override alsoFollows(deal: DailyDealGift): Updater[] {
    const good = deal.getShopItem();
    return good ? [good] : [];
  }
}
