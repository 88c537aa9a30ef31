import { GameData } from '@/model/meta/GameData';
import { MonsterService } from '@/model/service/activity/festival/MonsterService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import type { MonsterQuestsView } from './MonsterQuestsView';
import { MonsterScreenMediator } from './MonsterScreenMediator';

export class MonsterQuestsViewMediator extends MonsterScreenMediator<MonsterQuestsView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const quests = this.getService(QuestsService);
    view.setData(GameData.profile.activityData.monsterData);
    view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).followQuests(templateId));
    if (!GameData.profile.activityData.monsterData.monsterQuestsGroupList.length) this.onStartAgain();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MONSTER_REFRESH_QUESTS_TIP', () => this.view.refresh());
  }

  override onStartAgain(): void {
    this.getService(MonsterService).getQuestsList();
  }
}
