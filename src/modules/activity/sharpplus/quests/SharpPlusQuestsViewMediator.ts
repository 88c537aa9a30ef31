import { GameData } from '@/model/meta/GameData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusQuestsView } from './SharpPlusQuestsView';

export class SharpPlusQuestsViewMediator extends SharpPlusScreenMediator<SharpPlusQuestsView> {
  override onRegister(): void {
    super.onRegister();
    const quests = this.getService(QuestsService);
    this.view.on('E_HAND', quests, quests.hand);
    this.view.on('E_QUESTS_PATH', this, this.onPath);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_QUESTS_UPDATE_LIST', () => this.view.draw());
  }

  private onPath(templateId: number): void {
    const { questsData } = GameData;
    const quests = questsData.questsDic?.[templateId];
    if (!quests) return;
    questsData.lastQuests = quests;
    this.getService(QuestsService).pathQuests(templateId);
  }
}
