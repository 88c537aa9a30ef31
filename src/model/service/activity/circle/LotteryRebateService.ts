/*
 * Gives rebates for the number of draws in a run of the activity. That number and the ids already
 * taken are the state; the flags of the LotteryRebate entries are derived from them in
 * renewRebates. When either changes, setLotteryRebate rebuilds the entries first, then updates the
 * record and has the tip counted from the fresh flags.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100802;

declare module '@/core/mvc' {
  interface Answers {
    46702: number; // the rebate that was taken
    46703: number; // the draws of this run
  }
}

/** Draws of any pool give something back. */
export class LotteryRebateService extends DailyService {
  private readonly record = GameData.profile.activityData.lotteryRebates;

  override onRegister() {
    super.onRegister();
    this.onRpc(46702, this.setReceiveLotteryRebate);
    this.onRpc(46703, this.setLotteryRebateNum);
    this.onActivity(ActivityId.LOTTERY_REBATE, { start: this.resetLotteryRebate, stop: this.resetLotteryRebate });
  }

  override onInitialize() {
    super.onInitialize();
    // Builds the entries from what the record holds so far, so the list is there before the first
    // answer.
    this.renewRebates();
  }

  receiveLotteryRebateAward({ templateId, available, received }: LotteryRebate): void {
    // The flags are those of the entry that is handed in, as renewRebates last set them. Until the
    // answer arrives received stays false, so a second call gets past this line and is left to
    // rpcOnce.
    if (!GameData.activityData.isActivityRunning(ActivityId.LOTTERY_REBATE) || received || !available) return;
    this.rpcOnce(REMOTE, 'receiveLotteryRebateAward', [templateId]);
  }

  private resetLotteryRebate() {
    this.record.lotteryRebateNum = 0;
    this.record.lotteryRebateReceiveds = [];
    this.setLotteryRebate();
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(ActivityId.LOTTERY_REBATE)) return;
    // One tip for the whole list: two rebates to take still give 1. Those taken don't count, since
    // their available is false.
    const tip = +this.record.lotteryRebateAwardList.some(({ available }) => available);
    GameData.featureData.getFeature(TAB).setTipNum(tip);
  }

  private setLotteryRebateNum(num: number) {
    // A total that replaces the old number, not draws to be added to it.
    this.record.lotteryRebateNum = num;
    this.setLotteryRebate();
  }

  private setReceiveLotteryRebate(templateId: number) {
    this.answered('receiveLotteryRebateAward', templateId);
    this.record.lotteryRebateReceiveds = [...this.record.lotteryRebateReceiveds, templateId];
    AwardResultView.alert({ awardList: GameConfig.getLotteryRebateTemplate(templateId)?.awardList ?? [] });
    this.setLotteryRebate();
  }

  private setLotteryRebate() {
    this.renewRebates();
    this.record.update();
    this.checkTip();
  }

  /** Brings the entries up to what was drawn and taken. */
  private renewRebates() {
    // Entries are found by id and used again, so a screen that holds one sees its new flags. An id
    // without an entry gets a new one.
    const known = new Map(this.record.lotteryRebateAwardList.map((rebate) => [rebate.templateId, rebate]));
    this.record.lotteryRebateAwardList = GameConfig.getSheetList('lotteryRebate', 'id').map(({ id, num }) => {
      const rebate = known.get(id) ?? new LotteryRebate(id);
      rebate.received = this.record.lotteryRebateReceiveds.includes(id);
      // Needs received from the line before. For a num of 10, 12 draws make it true, and it falls
      // to false once the id is taken.
      rebate.available = !rebate.received && this.record.lotteryRebateNum >= num;
      rebate.update();
      return rebate;
    });
  }
}
