import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { DailyLotteryProgress } from './DailyLotteryProgress';

/** The wheel of the day, whose draws are counted in periods of some days. */
export class DailyLottery extends Updater {
  /** When it was looked after last, ms. */
  dailyLotteryRefreshTime = 0;
  /** The draws of its period, and two counters by which the server lets a player win at last. */
  dailyLotteryCount = 0;
  dailyLotteryEnsure = 0;
  dailyLotteryEnsureCount = 0;
  /** Awards for draws that were taken in this period. */
  dailyLotteryReceiveds: number[] = [];
  dailyLotteryProgressAwardList: DailyLotteryProgress[] = [];
  dailyLotteryProgressAwardMap: Record<number, DailyLotteryProgress> = {};

  /** Brings the awards for draws up to what was drawn and taken. */
  initDailyLotteryProgressAwardList(): void {
    this.dailyLotteryProgressAwardList = GameConfig.getSheetList('dailyLotteryProgressAward', 'progress').map(
      ({ id, progress }) => {
        const award = (this.dailyLotteryProgressAwardMap[id] ??= new DailyLotteryProgress(id));
        award.received = this.dailyLotteryReceiveds.includes(id);
        award.available = !award.received && this.dailyLotteryCount >= progress;
        award.update();
        return award;
      },
    );
  }
}
