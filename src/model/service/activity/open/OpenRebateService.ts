/*
 * Binds the rebate at the server and then takes its parts day by day. The time of binding and the
 * days paid out are kept in commonData, and getDueDays derives from them what can be taken now.
 * The start of a run, each new day and both answers end in renew, which tells listeners and sets
 * the red dot.
 */
import { RegionActivityId } from '@/conf/activity/ActivityId';
import { Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

const FEATURE = 1010103;
const DAYS = [1, 2, 3];
const REMOTE = 'openRebateRO';

declare module '@/core/mvc' {
  interface Answers {
    47911: number; // when the rebate was bound
    47912: { day: number; awards: Goods[] }; // the part that was paid out
  }
}

/** What was paid before the server opened comes back in three days. */
export class OpenRebateService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(47911, this.setBound);
    this.onRpc(47912, this.setReceived);
    this.onActivity(RegionActivityId.OPEN_REBATE, { start: this.begin }, 'REGION_');
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.renew);
    this.renew();
  }

  bound(): void {
    this.rpcOnce(REMOTE, 'bound');
  }

  receiveRebate(day: number): void {
    this.rpcOnce(REMOTE, 'receiveRebate', [day]);
  }

  /** The days that have come and were not paid out. */
  getDueDays(): number[] {
    const { boundRebate, boundRebateTime, openRebateReceived } = GameData.profile.commonData;
    // The day of binding counts as day 1: an offset of 0 makes day 1 due, an offset of 2 makes 1,
    // 2 and 3 due, less those paid out.
    const today = DateUtil.getOffsetOfTowDate(boundRebateTime, DateUtil.now()) + 1;
    return boundRebate ? DAYS.filter((day) => day <= today && !openRebateReceived[day]) : [];
  }

  /** Nothing of another run is bound. */
  private begin() {
    GameData.profile.commonData.setData({ boundRebateTime: 0, openRebateReceived: {} });
    this.renew();
  }

  private renew() {
    const { featureData, profile } = GameData;
    profile.commonData.update();
    // Before binding the dot shows 1 as a call to bind. Afterwards it counts due days: with an
    // offset of 1 and day 1 paid out, it shows 1 for day 2.
    featureData.getFeature(FEATURE).setTipNum(profile.commonData.boundRebate ? this.getDueDays().length : 1);
  }

  private setBound(time: number) {
    this.answered('bound');
    GameData.profile.commonData.boundRebateTime = time;
    this.renew();
  }

  private setReceived({ day, awards }: { day: number; awards: Goods[] }) {
    // The day is passed along because receiveRebate was sent with it as its argument.
    this.answered('receiveRebate', day);
    const { commonData } = GameData.profile;
    // The mark is what makes getDueDays leave this day out, so it is set before renew counts.
    commonData.openRebateReceived = { ...commonData.openRebateReceived, [day]: 1 };
    this.renew();
    AwardResultView.alert({ awardList: awards });
  }
}
