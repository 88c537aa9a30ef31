import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

declare module '@/core/mvc' {
  interface Answers {
    65405: ({ templateId: number } & Fields<FestivalExchange>)[];
    65406: { templateId: number; count: number; awards: Goods[] };
  }
  interface Notifications {
    MONSTER_GET_EXCHANGE_DATA_SUCC: undefined;
  }
}

/** What festival goods are exchanged for. */
export class FestivalExchangeService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65405, this.setFestivalExchangeData);
    this.onRpc(65406, this.setFestivalExchange);
    this.onActivity(ActivityId.FESTIVAL_EXCHANGE, { start: this.getFestivalExchangeData });
  }

  protected renew(): void {
    this.getFestivalExchangeData();
  }

  protected override onGoodsChange(): void {
    this.checkFestivalExchange();
  }

  getFestivalExchangeData(): void {
    this.rpc(REMOTE, 'getFestivalExchangeData');
  }

  festivalExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'festivalExchange', [templateId]);
  }

  checkFestivalExchange(): void {
    CallLater.add(this, this.doCheckFestivalExchange);
  }

  private doCheckFestivalExchange() {
    const { activityData, featureData, festivalData } = GameData;
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_EXCHANGE)) return;
    const hasTip = festivalData.exchanges.getExchangeList().some((exchange) => exchange.hasTip());
    featureData.getFeature(FeatureId.FESTIVAL_EXCHANGE).setTipNum(+hasTip);
  }

  private setFestivalExchangeData(list: Answers[65405]) {
    const { exchanges } = GameData.festivalData;
    refill(exchanges.exchangeMap, list, 'templateId', () => new FestivalExchange());
    exchanges.update();
    this.notify('MONSTER_GET_EXCHANGE_DATA_SUCC');
    this.checkFestivalExchange();
  }

  private setFestivalExchange({ templateId, count, awards }: Answers[65406]) {
    this.answered('festivalExchange', templateId);
    const { exchanges } = GameData.festivalData;
    const exchange = exchanges.exchangeMap[templateId];
    if (exchange) {
      exchange.count = count;
      exchange.update();
    }
    exchanges.update();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkFestivalExchange();
  }
}
