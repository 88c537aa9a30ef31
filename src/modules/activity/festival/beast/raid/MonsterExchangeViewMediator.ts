import { GameData } from '@/model/meta/GameData';
import { MonsterService } from '@/model/service/activity/festival/MonsterService';
import { ExchangeViewMediator } from '../../ExchangeViewMediator';

export class MonsterExchangeViewMediator extends ExchangeViewMediator {
  protected get data() {
    return GameData.profile.activityData.monsterData;
  }

  /** What the login has asked for may have got lost. */
  override onStartAgain(): void {
    if (!this.data.exchangeList.length) this.getService(MonsterService).getMonsterExchangeData();
  }

  protected exchange(templateId: number) {
    this.getService(MonsterService).monsterExchange(templateId);
  }
}
