import { mergeSwop } from '@/model/meta/activity/Swop';
import { SwopDesk } from '../SwopDesk';
import { MergeFiveDays } from './MergeFiveDays';

/** The blessings of merged servers, which players swap. */
export abstract class MergeSwop extends MergeFiveDays {
  readonly swop = new SwopDesk(this, mergeSwop);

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

  checkMergeSwop(): void {
    this.swop.checkWish();
  }

  checkMergeSwopAward(): void {
    this.swop.checkAwards();
  }
}
