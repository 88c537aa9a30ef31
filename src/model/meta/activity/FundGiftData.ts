import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { FundGiftGroup, type FundRecord } from './FundGiftGroup';

/** Each kind of fund lasts as long as an activity. */
export const FUNDS: Record<number, number> = { 3022: 1, 3023: 2 };

/** The funds that are on. */
export class FundGiftData extends Updater {
  /** By their kind. */
  giftGroupMap: Record<number, FundGiftGroup> = {};

  /** The server's record: how the player stands with each. */
  override setData({ funds }: { funds?: FundRecord[] }): void {
    for (const record of funds ?? []) {
      const activity = Object.keys(FUNDS).find((id) => FUNDS[Number(id)] === record.giftType);
      const begun = { isRecharge: false, dailyReceiveTime: 0, received: {} };
      this.addGiftGroup(Number(activity), record.giftType).setData({ ...begun, ...record });
    }
  }

  /** That of a tab. */
  getFundGiftGroup(featureId: number): FundGiftGroup | null {
    const activityId = GameConfig.getFeatureTemplate(featureId)?.getActivityId() ?? 0;
    return this.giftGroupMap[FUNDS[activityId]] ?? null;
  }

  /** Begins a fund, unless it is on already. */
  addGiftGroup(activityId: number, giftType: number): FundGiftGroup {
    return (this.giftGroupMap[giftType] ??= new FundGiftGroup(activityId, giftType));
  }
}
