import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { RecommendTemplate, ShopItemTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';

/** An offer for money that the game suggests to whoever wants to recharge. */
export class Recommend {
  constructor(readonly template: RecommendTemplate) {}

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.template.shopItemId);
  }

  /** What it brings at once, or what a fund pays in time. */
  getAwards(): readonly AwardItem[] {
    const fund = GameData.fundGiftData.getFundGiftGroup(this.template.featureId);
    return fund?.getTemplate()?.showAwardItems ?? this.getShopItemTemplate()?.otherAwards ?? [];
  }

  /** A card counts as bought for as long as it is valid. */
  getBought(): boolean {
    const { cardType, shopItemId } = this.template;
    if (cardType) return GameData.cardData.isActivate(cardType);
    return (GameData.shopData.getShopItem(shopItemId)?.realBought ?? 0) > 0;
  }
}
