import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { ShopItemSubTypeTemplate } from '@/conf/shop/ShopItemSubTypeTemplate';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

declare module '@/core/mvc' {
  interface Answers {
    46401: number; // the free pack that was taken, by its shop item
  }
}

/** Packs that are bought directly, for money or for nothing. */
export class DirectGiftService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46401, this.setNoMoneyDirectBuyGift);
  }

  /** A pack among those for money that is free. */
  noMoneyDirectBuyGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'noMoneyDirectBuyGift', [templateId]);
  }

  protected countTip() {
    const shop = GameData.shopData.getShop(MONEY_SHOP);
    for (const subType of ShopItemSubTypeTemplate.directBuyGiftLimitType) {
      const gifts = shop?.getDirectBuyGiftList(subType) ?? [];
      if (!gifts.length) continue;
      const waiting = gifts.filter((gift) => gift.isFree() && gift.checkLimitBuy()).length;
      GameData.featureData.getFeature(gifts[0].getTemplate().getFeatureId()).setTipNum(waiting);
      if (waiting) shop!.update();
    }
  }

  private setNoMoneyDirectBuyGift(templateId: number) {
    this.answered('noMoneyDirectBuyGift', templateId);
    AwardResultView.alert({ awardList: GameConfig.getShopItemTemplate(templateId)?.otherAwards ?? [] });
    this.checkTip();
  }
}
