import { CommonPermits } from './CommonPermits';

/** The daily lottery and the fortune cat. Its codes begin at 46601. */
export abstract class CommonLotteries extends CommonPermits {
  checkDailyLottery(): void {}

  checkDailyLotteryTip(): void {}

  initFortuneCat(): void {}

  checkFortuneCat(): void {}
}
