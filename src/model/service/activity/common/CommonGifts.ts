import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { REMOTE } from './CommonMilestones';
import { CommonSevenDays } from './CommonSevenDays';

declare module '@/core/mvc' {
  interface Answers {
    46401: number; // the free pack that was taken, by its shop item
  }
}

/** Packs that are bought directly, the discount and the deals of the day, gifts for videos, and the funds. Its codes begin at 46401. */
export abstract class CommonGifts extends CommonSevenDays {
  override onRegister() {
    super.onRegister();
    this.onRpc(46401, this.setNoMoneyDirectBuyGift);
  }

  /** A pack among those for money that is free. */
  noMoneyDirectBuyGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'noMoneyDirectBuyGift', [templateId]);
  }

  checkDirectBuyGiftTip(): void {}

  checkDailyDiscount(): void {}

  checkDailyDealGiftTip(): void {}

  checkMovieGiftTip(): void {}

  initFundGiftData(): void {}

  addFundGiftGroup(_activityId: number, _giftType: number): void {}

  onStopFundGift(_giftType: number): void {}

  onFundGiftDaily(): void {}

  checkFundGiftTip(): void {}

  private setNoMoneyDirectBuyGift(templateId: number) {
    this.answered('noMoneyDirectBuyGift', templateId);
    AwardResultView.alert({ awardList: GameConfig.getShopItemTemplate(templateId)?.otherAwards ?? [] });
  }
}
