/*
 * Buys those of the circle's packs that are free or cost goods, shows what a bought pack held when
 * 46704 names its shop item, and keeps a tip on the tab while a free pack can still be taken.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100803;
/** The kind of the circle's packs in the shop. */
const GIFTS = 152;

declare module '@/core/mvc' {
  interface Answers {
    46704: number; // the pack that was bought, by its shop item
  }
}

/** The circle's packs. */
export class CircleGiftService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46704, this.setCircleGift);
    this.onActivity(ActivityId.CIRCLE_GIFT, { start: this.checkTip });
  }

  /** One that is free or costs goods. */
  buyCircleGift({ id }: ShopItemTemplate): void {
    this.rpcOnce(REMOTE, 'buyCircleGift', [id]);
  }

  protected override dependsOn() {
    // Gives a list with the shop in it, or an empty list when there is no such shop, because flat
    // removes the inner empty array.
    return [GameData.shopData.getShop(MONEY_SHOP) ?? []].flat();
  }

  protected countTip() {
    const gifts = GameData.shopData.getShop(MONEY_SHOP)?.getShowItemList(GIFTS) ?? [];
    const isWaiting = gifts.some((gift) => gift.isFree() && gift.checkLimitBuy());
    // The tip is 1 or 0, however many free packs are waiting.
    GameData.featureData.getFeature(TAB).setTipNum(+isWaiting);
  }

  private setCircleGift(templateId: number) {
    this.answered('buyCircleGift', templateId);
    // awardItem comes first and the others follow. Either part may be absent from the template.
    const { awardItem, otherAwards = [] } = GameConfig.getShopItemTemplate(templateId) ?? {};
    AwardResultView.alert({ awardList: [...(awardItem ? [awardItem] : []), ...otherAwards] });
    this.checkTip();
  }
}
