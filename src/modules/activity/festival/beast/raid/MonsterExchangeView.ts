import { GameData } from '@/model/meta/GameData';
import { ExchangeView } from '../../ExchangeView';

const ACTIVITY = 3035;

export class MonsterExchangeView extends ExchangeView {
  constructor() {
    super({
      activityId: ACTIVITY,
      picture: 'ui/bg/festival/raid_exchange.jpg',
      title: '討妖兌換',
      mark: '兌',
      exchanges: () => GameData.profile.activityData.monsterData.exchangeList,
    });
  }
}
