import { Service } from '@/core/mvc';
import { openSwop } from '@/model/meta/activity/Swop';
import { SwopDesk } from '../SwopDesk';

export const REMOTE = 'openActivityRO';

/** The blessings of a new server, which players swap. */
export abstract class OpenSwop extends Service {
  readonly swop = new SwopDesk(this, openSwop);

  override onRegister() {
    super.onRegister();
    this.swop.onRegister();
  }

  override onInitialize() {
    super.onInitialize();
    this.swop.onInitialize();
  }

  override onUninitialize() {
    super.onUninitialize();
    this.swop.onUninitialize();
  }

  /** Begins the day's prayers anew. */
  checkSwopWord(): void {
    this.swop.checkDay();
  }

  checkOpenSwop(): void {
    this.swop.checkWish();
  }

  checkOpenSwopAward(): void {
    this.swop.checkAwards();
  }
}
