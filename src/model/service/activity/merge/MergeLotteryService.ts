import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { getMergeDraws, LOTTERY } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { MergeOfferService } from './MergeOfferService';
import { REMOTE, showTip } from './mergeActivity';

declare module '@/core/mvc' {
  interface Answers {
    44415: number; // the lantern that was drawn
    44416: number; // the day to which the draws belong, ms
  }
  interface Notifications {
    MERGE_LOTTERY: { result: AwardItem[]; templateId: number };
  }
}

/** The points of a day unlock draws from the lanterns. */
export class MergeLotteryService extends MergeOfferService {
  private readonly record = GameData.profile.activityData.mergeLottery;
  protected readonly group = 'mergeLotteryGroup';
  protected readonly countsFrom = LOTTERY;

  override onRegister() {
    super.onRegister();
    this.onRpc(44415, this.setMergeLottery);
    this.onRpc(44416, this.setMergeLotteryTime);
    this.onActivity(LOTTERY, { start: this.begin, stop: this.reset });
    this.onFeatureOpen(FeatureId.MERGE_LOTTERY, this.begin);
  }

  mergeLottery(): void {
    this.rpcOnce(REMOTE, 'mergeLottery');
  }

  protected override dependsOn() {
    return [GameData.itemData.getDefaultItem(DAILY_POINTS)];
  }

  protected forgetTaken() {
    this.record.setData({ mergeLotteryAward: [], mergeLotteryBigCount: 0 });
  }

  protected countTip() {
    showTip(FeatureId.MERGE_LOTTERY, () => getMergeDraws().left);
  }

  private reset() {
    this.forgetTaken();
    this.setMergeLotteryTime(0);
  }

  /** The screen marks the lantern only after its effect, so nothing is told of the record here. */
  private setMergeLottery(templateId: number) {
    this.answered('mergeLottery');
    const { awardItem = null, bigAward = false } = GameConfig.getMergeLotteryTemplate(templateId) ?? {};
    this.beginDay(DateUtil.now());
    this.record.mergeLotteryAward = [...this.record.mergeLotteryAward, templateId];
    if (bigAward) this.record.mergeLotteryBigCount++;
    const result = awardItem ? [awardItem] : [];
    // Whoever has left the page meanwhile sees his award all the same.
    if (Facade.isHeard('MERGE_LOTTERY')) this.notify('MERGE_LOTTERY', { result, templateId });
    else AwardResultView.alert({ awardList: result });
    this.checkTip();
  }

  private setMergeLotteryTime(time: number) {
    this.beginDay(time);
    this.record.update();
    this.checkTip();
  }

  /** The time may come before the first draw of a day, or with each one: what was drawn on that day stays. */
  private beginDay(time: number) {
    if (!DateUtil.checkSameDay(this.record.mergeLotteryTime, time)) this.record.mergeLotteryAward = [];
    this.record.mergeLotteryTime = time;
  }
}
