import { CommonLotteries } from './CommonLotteries';

/** The circle's login gifts, its rebate on draws, its packs and the daily question. Its codes begin at 46701. */
export abstract class CommonCircleGifts extends CommonLotteries {
  checkThreeLoginTip(): void {}

  checkLotteryRebateTip(): void {}

  resetLotteryRebate(): void {}

  checkCircleGift(): void {}

  checkDailyQuestionTip(): void {}

  onStopDailyQuestion(): void {}
}
