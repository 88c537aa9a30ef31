/*
 * Counts the free deals that are left today and fetches them from the server. A request is settled
 * by answer 46404, which also leads to the award window and a new count.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

declare module '@/core/mvc' {
  interface Answers {
    46404: number[]; // the free packs that were taken
  }
}

/** The deals of the day. */
export class DailyDealService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46404, this.setDailyDealGifts);
  }

  /** It waits for the player's level. */
  protected override dependsOn() {
    return [GameData.featureData.getFeature(FeatureId.DAILY_DEALS)];
  }

  /** Those that cost money go the way of all payments. */
  receiveFreeDailyDealGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveFreeDailyDealGift', [templateId]);
  }

  protected countTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.DAILY_DEALS)) return;
    // Deals for money never light the dot; a free one does so until it is used up.
    const free = profile.activityData.dailyDealGiftList.filter((gift) => gift.isFree() && gift.isLeft());
    featureData.getFeature(FeatureId.DAILY_DEALS).setTipNum(free.length);
    profile.activityData.update();
  }

  private setDailyDealGifts(ids: number[] = []) {
    // One answer may name several packs, so the request for each id is settled separately.
    for (const id of ids) this.answered('receiveFreeDailyDealGift', id);
    const taken = GameData.profile.activityData.dailyDealGiftList.filter(({ templateId }) => ids.includes(templateId));
    // A pack without a shop item adds no awards instead of breaking the window for the others.
    const awardList = taken.flatMap((gift) => gift.getShopItem()?.getTemplate().otherAwards ?? []);
    AwardResultView.alert({ awardList });
    this.checkTip();
  }
}
