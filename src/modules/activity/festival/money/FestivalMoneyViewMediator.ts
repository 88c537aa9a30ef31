import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { FestivalMoneyService } from '@/model/service/activity/festival/FestivalMoneyService';
import { AbstractPopupMediator } from '@/view';
import type { FestivalMoneyView } from './FestivalMoneyView';

export class FestivalMoneyViewMediator extends AbstractPopupMediator<FestivalMoneyView> {
  private readonly festival = this.getService(FestivalMoneyService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_DAILY_AWARD', this, () => this.festival.receiveFestivalMoneyDailyAward());
    this.view.setFeature(GameData.featureData.getFeature(FeatureId.FESTIVAL_MONEY));
  }

  /** What the login has asked for may have got lost. */
  override onStartAgain(): void {
    if (!GameData.festivalData.purse.festivalMoneyDailyAward) this.festival.getFestivalMoneyData();
  }
}
