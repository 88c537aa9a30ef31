import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { getMergeDraws, LOTTERY } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { pickGroup, REMOTE, showTip } from './events';
import { MergeLogin } from './MergeLogin';

const FEATURE = 502407;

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
export abstract class MergeLottery extends MergeLogin {
  override onRegister() {
    super.onRegister();
    this.onRpc(44415, this.setMergeLottery);
    this.onRpc(44416, this.setMergeLotteryTime);
  }

  mergeLottery(): void {
    this.rpcOnce(REMOTE, 'mergeLottery');
  }

  checkMergeLotteryGroup(): void {
    pickGroup('mergeLotteryGroup', LOTTERY);
    Object.assign(GameData.profile.activityData, { mergeLotteryAward: [], mergeLotteryBigCount: 0 });
  }

  checkMergeLottery(): void {
    GameUtil.addCallLater(this, this.doCheckMergeLottery);
  }

  protected resetMergeLottery() {
    const { activityData: record } = GameData.profile;
    Object.assign(record, { mergeLotteryAward: [], mergeLotteryBigCount: 0, mergeLotteryTime: 0 });
    record.update();
    this.checkMergeLottery();
  }

  private doCheckMergeLottery() {
    showTip(FEATURE, () => getMergeDraws().left);
  }

  /** The screen marks the lantern only after its effect, so nothing is told of the record here. */
  private setMergeLottery(templateId: number) {
    this.answered('mergeLottery');
    const { activityData: record } = GameData.profile;
    const { awardItem = null, bigAward = false } = GameConfig.getMergeLotteryTemplate(templateId) ?? {};
    this.beginDay(DateUtil.now());
    record.mergeLotteryAward = [...record.mergeLotteryAward, templateId];
    if (bigAward) record.mergeLotteryBigCount++;
    const result = awardItem ? [awardItem] : [];
    // Whoever has left the page meanwhile sees his award all the same.
    if (Facade.isHeard('MERGE_LOTTERY')) this.notify('MERGE_LOTTERY', { result, templateId });
    else AwardResultView.alert({ awardList: result });
    this.checkMergeLottery();
  }

  private setMergeLotteryTime(time: number) {
    this.beginDay(time);
    GameData.profile.activityData.update();
    this.checkMergeLottery();
  }

  /** The time may come before the first draw of a day, or with each one: what was drawn on that day stays. */
  private beginDay(time: number) {
    const { activityData: record } = GameData.profile;
    if (!DateUtil.checkSameDay(record.mergeLotteryTime, time)) record.mergeLotteryAward = [];
    record.mergeLotteryTime = time;
  }
}
