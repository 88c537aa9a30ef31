import { GameData } from '@/model/meta/GameData';
import { MonsterService } from '@/model/service/activity/MonsterService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import type { MonsterQuestsView } from './MonsterQuestsView';
import { MonsterScreenMediator } from './MonsterScreenMediator';

export class MonsterQuestsViewMediator extends MonsterScreenMediator<MonsterQuestsView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.layout();
    view.setData(GameData.profile.activityData.monsterData);
    view.on('E_MONSTER_RECEIVE', this, (templateId: number) => this.getService(QuestsService).hand(templateId));
    view.on('E_MONSTER_ONPATH', this, this.onPath);
    if (!GameData.profile.activityData.monsterData.monsterQuestsGroupList.length) this.onStartAgain();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MONSTER_REFRESH_QUESTS_TIP', () => this.view.refresh());
  }

  override onStartAgain(): void {
    this.getService(MonsterService).getQuestsList();
  }

  private onPath(templateId: number): void {
    const { questsData } = GameData;
    const quests = questsData.questsDic?.[templateId];
    if (!quests) return;
    questsData.lastQuests = quests;
    this.getService(QuestsService).pathQuests(templateId);
  }
}
