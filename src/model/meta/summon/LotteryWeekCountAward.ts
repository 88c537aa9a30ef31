import { GameConfig } from '@/conf/GameConfig';
import type { WarriorLotteryWeekCountAwardTemplate } from '@/conf/summon/summon';
import { Updater } from '@/model/meta/Updater';

/** One stop on the common pool's bar of the week. */
export class LotteryWeekCountAward extends Updater {
  /** Reached, and still to be taken. */
  available = false;
  received = false;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): WarriorLotteryWeekCountAwardTemplate {
    return GameConfig.getWarriorLotteryWeekCountAwardTemplate(this.templateId)!;
  }
}
