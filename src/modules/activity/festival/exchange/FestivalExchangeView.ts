import { GameData } from '@/model/meta/GameData';
import { ExchangeView } from '../ExchangeView';

const ACTIVITY = 6011;

export class FestivalExchangeView extends ExchangeView {
  constructor() {
    super({
      activityId: ACTIVITY,
      picture: 'ui/bg/festival/exchange.jpg',
      title: '節慶兌換',
      mark: '兌',
      exchanges: () => GameData.festivalData.exchanges.getExchangeList(),
    });
  }
}
