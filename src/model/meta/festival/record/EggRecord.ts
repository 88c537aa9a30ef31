import type { GoldenEgg, GoldenEggStage } from '../GoldenEgg';
import type { MerchantFloor, MerchantGift } from '../Merchant';
import { CookingRecord } from './CookingRecord';

/** The golden eggs, and the merchant's floors. */
export abstract class EggRecord extends CookingRecord {
  /** Flags: a free pack with hammers waits, and a quest that has brought some. */
  static readonly FLAG_EGG_GIFT = 1;
  static readonly FLAG_EGG_QUESTS = 2;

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

  merchantList: MerchantGift[] = [];
  merchantMap: Record<number, MerchantGift> = {};
  merchantFloorList: MerchantFloor[] = [];
  merchantFloorExchangeMap: Record<number, MerchantGift[]> = {};
  /** What was spent, how often each gift was taken, and the highest open floor. */
  merchantConsume = 0;
  merchantReceiveds: Record<number, number> = {};
  merchantUnlockFloor = 0;
  /** Its page has yet to show that a floor has opened. */
  newFloorUnlock = false;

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

  updateMerchantList(): void {
    for (const gift of this.merchantList) {
      gift.bought = this.merchantReceiveds[gift.templateId] ?? 0;
      gift.update();
    }
  }

  updateMerchantFloorList(): void {
    for (const floor of this.merchantFloorList) floor.checkStatus();
  }
}
