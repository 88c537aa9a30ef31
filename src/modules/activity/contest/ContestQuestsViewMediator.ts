import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { ContestQuestsView } from './ContestQuestsView';

export class ContestQuestsViewMediator extends AbstractPopupMediator<ContestQuestsView> {
  override onRegister(): void {
    const quests = this.getService(QuestsService);
    this.view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    this.view.on('E_PATH', this, (templateId: number) => {
      this.closeHandler();
      this.getService(QuestsPathService).pathQuests(templateId);
    });
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CONTEST_QUESTS_REFRESH', () => this.view.refresh());
  }
}
