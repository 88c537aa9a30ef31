import type { Notice } from '@/core/mvc';
import { DAILY_POINTS, FIVE_DAYS, GIFTS, LOGIN, LOTTERY, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { mergeSwop } from '@/model/meta/activity/Swop';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { pickGroup } from './merge/events';
import { MergeFiveDays } from './merge/MergeFiveDays';

/** Activities of servers that were merged. Each family is a link in `merge/`; this one says when they act. */
export class MergeActivityService extends MergeFiveDays {
  private readonly followed: Record<number, { start(): void; stop(): void }> = {
    [RECHARGE]: {
      start: () => {
        this.checkMergeRechargeGroup();
        this.checkMergeRechargeTipNum();
      },
      stop: () => this.resetMergeRecharge(),
    },
    [mergeSwop.rules.activityId]: { start: () => this.checkSwopWord(), stop: () => this.swop.reset() },
    [FIVE_DAYS]: { start: () => this.resetMergeFiveDays(), stop: () => this.resetMergeFiveDays() },
    [LOGIN]: {
      start: () => {
        this.checkMergeLoginGroup();
        this.checkMergeLogin();
      },
      stop: () => this.resetMergeLogin(),
    },
    [GIFTS]: { start: () => this.resetMergeGift(), stop: () => this.resetMergeGift() },
    [LOTTERY]: {
      start: () => {
        this.checkMergeLotteryGroup();
        this.checkMergeLottery();
      },
      stop: () => this.resetMergeLottery(),
    },
  };

  override onRegister() {
    super.onRegister();
    this.onNotify('ACTIVITY_START', ({ data }) => this.followed[data.id]?.start());
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getDefaultItem(DAILY_POINTS).onUpdate(this, this.checkDayilyVitality);
    DateUtil.onDaily(this, this.onDaily);
    this.findGroups();
    this.onDaily();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.itemData.getDefaultItem(DAILY_POINTS).offUpdate(this, this.checkDayilyVitality);
    DateUtil.offDaily(this, this.onDaily);
  }

  /** The server may not tell which offers the running events have. */
  private findGroups() {
    const { globalInfo } = GameData;
    if (!globalInfo.mergeRechargeGroup) pickGroup('mergeRechargeGroup', RECHARGE);
    if (!globalInfo.mergeLoginGroup) pickGroup('mergeLoginGroup', RECHARGE);
    if (!globalInfo.mergeLotteryGroup) pickGroup('mergeLotteryGroup', LOTTERY);
  }

  /** The points of the day have changed. */
  private checkDayilyVitality() {
    this.checkMergeSwop();
    this.checkMergeLottery();
  }

  private onDaily() {
    this.checkSwopWord();
    this.checkMergeRechargeTipNum();
    this.checkMergeLogin();
    this.checkMergeLottery();
    this.checkMergeGiftTip();
    this.checkFiveDays();
  }

  /** The news of a stop may come when the next run is on. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (!activity.isRunning()) this.followed[activity.id]?.stop();
  }
}
