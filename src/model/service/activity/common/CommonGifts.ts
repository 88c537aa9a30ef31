import { CommonSevenDays } from './CommonSevenDays';

/** Packs that are bought directly, the discount and the deals of the day, gifts for videos, and the funds. Its codes begin at 46401. */
export abstract class CommonGifts extends CommonSevenDays {
  checkDirectBuyGiftTip(): void {}

  checkDailyDiscount(): void {}

  checkDailyDealGiftTip(): void {}

  checkMovieGiftTip(): void {}

  initFundGiftData(): void {}

  addFundGiftGroup(_activityId: number, _giftType: number): void {}

  onStopFundGift(_giftType: number): void {}

  onFundGiftDaily(): void {}

  checkFundGiftTip(): void {}
}
