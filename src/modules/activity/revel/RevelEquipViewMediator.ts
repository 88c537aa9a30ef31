import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import type { RevelEquipView } from './RevelEquipView';
import { RevelPageMediator } from './RevelPageMediator';

export class RevelEquipViewMediator extends RevelPageMediator<RevelEquipView> {
  override onRegister(): void {
    super.onRegister();
    const quests = this.getService(QuestsService);
    this.view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    this.view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).pathQuests(templateId));
    this.showQuests();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_QUESTS_LIST_UPDATE', this.showQuests);
  }

  private showQuests(): void {
    this.view.setData(GameData.questsData);
  }
}
