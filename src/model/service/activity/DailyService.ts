import { Service } from '@/core/mvc';
import type { Updater } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** The server's object for most of them. */
export const REMOTE = 'commonActivityRO';

/** Looks after something that calls the player by a red dot: at each login, each midnight, and when what it depends on changes. */
export abstract class DailyService extends Service {
  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.onDaily);
    for (const record of this.dependsOn()) record.onUpdate(this, this.checkTip);
    this.onDaily();
  }

  /** Counts the dot, once for all that happens at the same time. */
  checkTip(): void {
    CallLater.add(this, this.countTip);
  }

  protected abstract countTip(): void;

  protected dependsOn(): Updater[] {
    return [];
  }

  /** At the login, too. */
  protected onDaily(): void {
    this.checkTip();
  }
}
