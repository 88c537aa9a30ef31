import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorUpQuestsInfoView } from './WarriorUpQuestsInfoView';

export class WarriorUpQuestsInfoViewMediator extends AbstractPopupMediator<WarriorUpQuestsInfoView> {
  override onRegister(): void {
    super.onRegister();
    const quests = this.getService(QuestsService);
    this.view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    this.view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).followQuests(templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
