import type { LotteryRebateTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** What a number of draws gives back. */
export class LotteryRebate extends Updater {
  /** It is reached, and not yet received. */
  available = false;
  received = false;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): LotteryRebateTemplate {
    return GameConfig.getLotteryRebateTemplate(this.templateId)!;
  }
}
