import { JADE } from '@/conf/goods';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { FortuneCatData } from '@/model/meta/activity/FortuneCatData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService, REMOTE } from '../DailyService';

const FEATURE = 31011;

declare module '@/core/mvc' {
  interface Answers {
    46603: (Pick<FortuneCatData, 'id'> & Partial<FortuneCatData>)[];
    46604: number; // a day of the fortune cat has begun, ms
    46605: number; // the jade that a draw has brought
    46606: number; // what was paid today, as the cat counts it
  }
  interface Notifications {
    /** The jade that came back. */
    FORTUNE_CAT_RESULT: number;
  }
}

/** The fortune cat, which gives back more jade than it gets. */
export class FortuneCatService extends DailyService {
  private readonly record = GameData.profile.activityData.fortuneCat;
  /** A screen shows the jade that has just been won. */
  private isFortuneTaken = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(46603, this.setFortuneCatList);
    this.onRpc(46604, this.setFortuneCatStart);
    this.onRpc(46605, this.setFortuneCatResult);
    this.onRpc(46606, this.setFortuneCatRecharge);
  }

  /** Pays jade for the next draw of the day. */
  fortuneCat(): void {
    this.rpcOnce(REMOTE, 'fortuneCat');
  }

  /** Whoever hears of the result says so, and shows it in the end. Without a screen the player sees it at once. */
  takeFortune(): void {
    this.isFortuneTaken = true;
  }

  showFortune(jade: number): void {
    AwardResultView.alert({ awardList: [{ id: JADE, num: jade }] });
  }

  /** A new day begins without draws and payments; its steps come from the server. */
  protected override onDaily() {
    if (!DateUtil.isToday(this.record.fortuneCatRefreshTime)) {
      this.record.setData({ fortuneCatNum: 0, fortuneCatRechargeMoney: 0, fortuneCatRefreshTime: DateUtil.now() });
    }
    this.checkTip();
  }

  /** It waits for the player's level, and for the jade of a draw. */
  protected override dependsOn() {
    return [GameData.featureData.getFeature(FEATURE), GameData.itemData.getDefaultItem(JADE)];
  }

  protected countTip() {
    const { featureData, profile, itemData } = GameData;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const most = profile.getVipTemplate()?.fortuneCount ?? 0;
    const unlocked = this.record.fortuneCatList.filter(
      ({ id, recharge }) => id <= most && recharge <= this.record.fortuneCatRechargeMoney,
    );
    this.record.fortuneCatTotal = Math.max(0, ...unlocked.map(({ id }) => id));
    this.record.update();
    const next = this.record.fortuneCatMap[this.record.fortuneCatNum + 1];
    const isDue =
      this.record.fortuneCatNum < this.record.fortuneCatTotal && itemData.checkItemIsEnough(JADE, next?.consume ?? 0);
    featureData.getFeature(FEATURE).setTipNum(+isDue);
  }

  private setFortuneCatList(steps: Answers[46603] = []) {
    const list = steps.map((step) => ({ recharge: 0, consume: 0, minAward: 0, maxAward: 0, ...step }));
    this.record.fortuneCatList = list;
    this.record.fortuneCatMap = Object.fromEntries(list.map((step) => [step.id, step]));
    this.record.update();
    this.checkTip();
  }

  private setFortuneCatStart(time: number) {
    this.record.setData({ fortuneCatRechargeMoney: 0, fortuneCatNum: 0, fortuneCatRefreshTime: time });
    this.record.fortuneCatList = [];
    this.record.fortuneCatMap = {};
    this.checkTip();
  }

  private setFortuneCatResult(jade: number) {
    this.answered('fortuneCat');
    this.record.fortuneCatNum++;
    this.checkTip();
    this.isFortuneTaken = false;
    this.notify('FORTUNE_CAT_RESULT', jade);
    if (!this.isFortuneTaken) this.showFortune(jade);
  }

  private setFortuneCatRecharge(money: number) {
    this.record.fortuneCatRechargeMoney = money;
    this.checkTip();
  }
}
