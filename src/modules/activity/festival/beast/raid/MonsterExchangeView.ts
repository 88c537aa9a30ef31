import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { ExchangeView } from '../../ExchangeView';

export class MonsterExchangeView extends ExchangeView {
  constructor() {
    super({
      activityId: ActivityId.MONSTER,
      picture: 'ui/bg/festival/raid_exchange.jpg',
      title: '討妖兌換',
      mark: '兌',
      exchanges: () => GameData.profile.activityData.monsterData.exchangeList,
    });
  }
}
