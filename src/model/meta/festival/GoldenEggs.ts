import { Flagable } from '@/model/meta/Flagable';
import type { GoldenEgg, GoldenEggStage } from './GoldenEgg';

/** The golden eggs, and how far the player has come with them. */
export class GoldenEggs extends Flagable {
  /** Flags: a free pack with hammers waits, and a quest that has brought some. */
  static readonly FLAG_GIFT = 1;
  static readonly FLAG_QUESTS = 2;

  /** What the eggs hold; 0: the player hasn't chosen yet. */
  goldenEggAwardType = 0;
  /** Smashes of the whole event. */
  goldenEggCount = 0;
  goldenEggStage = 0;
  goldenEggStageList: GoldenEggStage[] = [];
  goldenEggStageMap: Record<number, GoldenEggStage> = {};
  goldenEggList: GoldenEgg[] = [];
  goldenEggMap: Record<number, GoldenEgg> = {};
  /** They break without the clip. */
  goldenEggSkip = false;

  getCurrGoldenEggStage(): GoldenEggStage | null {
    return this.goldenEggStageMap[this.goldenEggStage] ?? null;
  }

  getGoldenEggStageList(): GoldenEggStage[] {
    return this.goldenEggStageList;
  }

  getGoldenEggByStage(): GoldenEgg[] {
    return this.goldenEggList.filter(({ stage }) => stage === this.goldenEggStage);
  }

  /** The special egg waits to be opened. */
  get isSpecialEggDue(): boolean {
    return !!this.getCurrGoldenEggStage()?.isSpecialDue(this.goldenEggCount);
  }

  /** What the player has ticked stays. */
  override dropValues(): void {
    const { goldenEggSkip } = this;
    super.dropValues();
    this.goldenEggSkip = goldenEggSkip;
  }
}
