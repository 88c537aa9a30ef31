/*
 * Ties the events of a young server to their activities, to the change of day and to the player's
 * items. `followed` holds what a start or a stop sets off, and `onDaily` repeats the checks, at
 * the login as well. The bag and the points item are watched from `onInitialize` to
 * `onUninitialize`, for changes between two days.
 */
import { PROPS } from '@/conf/goods';
import type { Notice } from '@/core/mvc';
import { DAILY_POINTS } from '@/model/meta/activity/mergeEvents';
import { openSwop } from '@/model/meta/activity/Swop';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { OpenSevenDays } from './open/OpenSevenDays';

/** Activities of the first weeks of a server. Each family is a link in `open/`; this one says when they act. */
export class OpenActivityService extends OpenSevenDays {
  /** By activity. */
  private readonly followed: Record<number, { start?(): void; stop?(): void }> = {
    [openSwop.rules.activityId]: { start: () => this.checkSwopWord(), stop: () => this.swop.reset() },
    3005: { stop: () => this.resetTreasure() },
    3012: { start: () => this.checkOpenRechargeTip(), stop: () => this.resetOpenRecharge() },
    3014: { start: () => this.checkRevelTip() },
    3015: { start: () => this.renewBank() },
    3021: { stop: () => this.resetTowerExchange() },
    3024: { start: () => this.doCheckLimitTotalRecharge(), stop: () => this.resetLimitTotalRecharge() },
  };

  override onRegister() {
    super.onRegister();
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
  }

  override onInitialize() {
    super.onInitialize();
    // The whole pack is watched, so any change in it leads to `onExchangeItemUpdate`.
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.onExchangeItemUpdate);
    GameData.itemData.getDefaultItem(DAILY_POINTS).onUpdate(this, this.checkOpenSwop);
    DateUtil.onDaily(this, this.onDaily);
    this.onDaily();
    // Not a part of the daily round, so it is called once here.
    this.checkTowerExchange();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.itemData.getItemPack(PROPS).offUpdate(this, this.onExchangeItemUpdate);
    GameData.itemData.getDefaultItem(DAILY_POINTS).offUpdate(this, this.checkOpenSwop);
    DateUtil.offDaily(this, this.onDaily);
  }

  private onDaily() {
    this.checkSwopWord();
    this.checkOpenRechargeTip();
    this.checkRevelTip();
    // The seven days have no entry in `followed`; this class moves them on by the login and the
    // change of day alone.
    this.sevenDaysChanged();
    this.bankChanged();
    this.doCheckLimitTotalRecharge();
  }

  private onActivityStart({ data: activity }: Notice<'ACTIVITY_START'>) {
    // Activities such as 3005 and 3021 have a stop alone, so their start does nothing here.
    this.followed[activity.id]?.start?.();
  }

  /** The news of a stop may come when the next run is on. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (!activity.isRunning()) this.followed[activity.id]?.stop?.();
  }
}
