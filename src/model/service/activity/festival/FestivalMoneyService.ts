/*
 * Keeps the player's festival purse in step with the server: the daily award, the envelopes by
 * point, and the points already taken. `setFestivalMoneyData` fills the purse as a whole, and the
 * two answers to taking something change just their own part of it. Changes to envelopes are
 * passed on to the points in the scenes, changes to the daily award to the feature's tip.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { FestivalMoney } from '@/model/meta/festival/FestivalPurse';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalEventService, REMOTE } from './FestivalEventService';

declare module '@/core/mvc' {
  interface Answers {
    65309: { voList: FestivalMoney[]; dailyAward: Goods; desc: string; receiveds?: number[] | null } | null;
    65310: Goods[]; // the daily award was taken
    65311: number; // the point whose envelope was taken
  }
}

/** The festival's money: an award a day, and the red envelopes of people in the scenes. */
export class FestivalMoneyService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65309, this.setFestivalMoneyData);
    this.onRpc(65310, this.setFestivalMoneyDailyAward);
    this.onRpc(65311, this.setFestivalMoneySucc);
    this.onActivity(ActivityId.FESTIVAL_MONEY, {
      start: this.getFestivalMoneyData,
      // The end of the activity goes through the same path as a load, with null for the data, so
      // envelopes, award, text and taken points are cleared together.
      stop: () => this.setFestivalMoneyData(null),
    });
  }

  private get purse() {
    return GameData.festivalData.purse;
  }

  protected renew(): void {
    this.getFestivalMoneyData();
    this.checkFestivalMoneyTip();
  }

  protected override onDaily(): void {
    this.checkFestivalMoneyTip();
  }

  getFestivalMoneyData(): void {
    this.rpc(REMOTE, 'getFestivalMoneyData');
  }

  receiveFestivalMoneyDailyAward(): void {
    // A second try on the same day gets a message and sends nothing.
    if (this.purse.isFestivalMoneyDailyReceived()) TipsView.showAlert('今日獎勵已領取');
    else this.rpcOnce(REMOTE, 'receiveFestivalMoneyDailyAward');
  }

  /** Somebody in a scene hands the player his envelope. */
  receiveFestivalMoney(pointId: number): void {
    if (this.purse.hasFestivalMoney(pointId)) this.rpcOnce(REMOTE, 'receiveFestivalMoney', [pointId]);
  }

  checkFestivalMoneyTip(): void {
    CallLater.add(this, this.doCheckFestivalMoneyTip);
  }

  private doCheckFestivalMoneyTip() {
    const { purse } = this;
    // Needs an award to be known as well, so the tip stays at 0 until the data has come.
    const waits = !!purse.festivalMoneyDailyAward && !purse.isFestivalMoneyDailyReceived();
    const feature = GameData.featureData.getFeature(FeatureId.FESTIVAL_MONEY);
    feature.setTipNum(+(GameData.activityData.isActivityRunning(ActivityId.FESTIVAL_MONEY) && waits));
    // Its page redraws on this, also when the number is the same.
    feature.update();
  }

  /** Without data nobody has an envelope any more. */
  private setFestivalMoneyData(data: Answers[65309]) {
    const { purse } = this;
    // Read before the list is replaced, because points that lose their envelope must be refreshed
    // too. With 1 and 2 before and 2 and 3 after, the loop visits 1, 2 and 3, each once.
    const before = Object.keys(purse.festivalMoneyMap);
    purse.setFestivalMoneyList(data?.voList ?? []);
    purse.festivalMoneyDailyAward = data?.dailyAward ? AwardItem.create(data.dailyAward) : null;
    purse.festivalMoneyDesc = data?.desc ?? '';
    purse.festivalMoneyReceiveds = data?.receiveds ?? [];
    for (const id of new Set([...before, ...Object.keys(purse.festivalMoneyMap)])) this.refreshFestivalMoneyNpc(+id);
    this.checkFestivalMoneyTip();
  }

  /** Whoever has an envelope bears a mark. */
  private refreshFestivalMoneyNpc(pointId: number) {
    // A point that `pveData` does not know is passed over.
    GameData.pveData.getPvePoint(pointId)?.update();
  }

  private setFestivalMoneyDailyAward(awards: Goods[]) {
    this.answered('receiveFestivalMoneyDailyAward');
    // Set before the tip is checked again. The answer carries only the goods, so the time is taken
    // here.
    this.purse.festivalMoneyDailyAwardTime = DateUtil.now();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkFestivalMoneyTip();
  }

  private setFestivalMoneySucc(pointId: number) {
    const { purse } = this;
    this.answered('receiveFestivalMoney', pointId);
    // Builds a new array, which leaves the one that came with the server's data unchanged.
    purse.festivalMoneyReceiveds = [...purse.festivalMoneyReceiveds, pointId];
    const money = purse.festivalMoneyMap[pointId];
    // The answer is just the point's id, so the awards come from the envelope in the map. Without
    // an entry the point still counts as taken, but no window opens.
    if (money) AwardResultView.alert({ awardList: AwardItem.generate(money.awards) });
    this.refreshFestivalMoneyNpc(pointId);
  }
}
