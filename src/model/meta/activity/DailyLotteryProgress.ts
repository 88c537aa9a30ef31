import type { DailyLotteryProgressAwardTemplate } from '@/conf/activity/offers';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** An award for a number of draws from the daily wheel. */
export class DailyLotteryProgress extends Updater {
  /** It is reached, and not yet received. */
  available = false;
  received = false;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): DailyLotteryProgressAwardTemplate {
    return GameConfig.getDailyLotteryProgressAwardTemplate(this.templateId)!;
  }
}
