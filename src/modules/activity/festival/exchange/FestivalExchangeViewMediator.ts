import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ExchangeViewMediator } from '../ExchangeViewMediator';

export class FestivalExchangeViewMediator extends ExchangeViewMediator {
  private readonly festival = this.getService(FestivalService);

  protected get data() {
    return GameData.festivalData;
  }

  /** What the login has asked for may have got lost. */
  override onStartAgain(): void {
    if (!this.data.getExchangeList().length) this.festival.getFestivalExchangeData();
  }

  protected exchange(templateId: number) {
    this.festival.festivalExchange(templateId);
  }
}
