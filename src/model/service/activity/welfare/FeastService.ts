import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Service } from '@/core/mvc';
import { FEAST_LENGTH, FeastItem } from '@/model/meta/activity/FeastItem';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

const FEASTS = 3;

declare module '@/core/mvc' {
  interface Answers {
    47901: number; // the feast that was taken
  }
  interface Notifications {
    FEAST_RECEIVE: undefined;
  }
}

/** Three feasts a day, one after the other. Whoever comes late still gets his share on the same day. */
export class FeastService extends Service {
  private readonly record = GameData.profile.activityData.feasts;

  override onRegister() {
    super.onRegister();
    this.onRpc(47901, this.setFeast);
    this.onActivity(ActivityId.FEAST, { start: this.renew });
    this.onNotify('ACTIVITY_STOP', ({ data }) => data.id === ActivityId.FEAST && this.checkFeastItemList());
    this.onFeatureOpen(InnFeature.FEAST, this.checkFeastItemList);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onMinute(this, this.checkFeastItemList);
    this.checkFeastItemList();
  }

  /** `toBag`: nothing but the stamina comes of it. */
  feast(index: number, toBag: boolean): void {
    this.rpcOnce('feastRO', 'feast', [index, toBag]);
  }

  /** Finds out how each feast of the day stands now. */
  checkFeastItemList(): void {
    const activity = GameData.activityData.getActivity(ActivityId.FEAST);
    const states = activity?.isRunning()
      ? Array.from({ length: FEASTS }, (_, i) => this.statusOf(i, activity.launchTime))
      : [];
    if (states.join() === this.record.feastItemList.map(({ feastStatus }) => feastStatus).join()) return;
    this.record.feastItemList = states.map((feastStatus, feastIndex) =>
      Object.assign(new FeastItem(), { feastIndex, feastStatus }),
    );
    this.record.update();
  }

  private statusOf(index: number, launchTime: number): number {
    const length = ConstantTemplate.getNumberValue(FEAST_LENGTH);
    const passed = DateUtil.now() - launchTime - index * length;
    if (this.record.feastReceiveds.includes(index)) return FeastItem.STATUS_RECEIVED;
    if (passed < 0) return FeastItem.STATUS_NEXT;
    return passed < length ? FeastItem.STATUS_RECEIVABLE : FeastItem.STATUS_EXPIRED;
  }

  private renew() {
    this.record.feastReceiveds = [];
    this.checkFeastItemList();
  }

  private setFeast(index: number) {
    this.answered('feast', index);
    this.record.feastReceiveds = [...this.record.feastReceiveds, index];
    this.checkFeastItemList();
    this.notify('FEAST_RECEIVE');
  }
}
