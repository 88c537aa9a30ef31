import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { ExchangeView } from '../ExchangeView';

export class FestivalExchangeView extends ExchangeView {
  constructor() {
    super({
      activityId: ActivityId.FESTIVAL_EXCHANGE,
      picture: 'ui/bg/festival/exchange.jpg',
      title: '節慶兌換',
      mark: '兌',
      exchanges: () => GameData.festivalData.exchanges.getExchangeList(),
    });
  }
}
