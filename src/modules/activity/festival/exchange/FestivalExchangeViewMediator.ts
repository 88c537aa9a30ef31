import { GameData } from '@/model/meta/GameData';
import { FestivalExchangeService } from '@/model/service/activity/festival/FestivalExchangeService';
import { ExchangeViewMediator } from '../ExchangeViewMediator';

export class FestivalExchangeViewMediator extends ExchangeViewMediator {
  private readonly festival = this.getService(FestivalExchangeService);

  protected get data() {
    return GameData.festivalData.exchanges;
  }

  /** What the login has asked for may have got lost. */
  override onStartAgain(): void {
    if (!this.data.getExchangeList().length) this.festival.getFestivalExchangeData();
  }

  protected exchange(templateId: number) {
    this.festival.festivalExchange(templateId);
  }
}
