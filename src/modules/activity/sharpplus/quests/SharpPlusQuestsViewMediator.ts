import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusQuestsView } from './SharpPlusQuestsView';

export class SharpPlusQuestsViewMediator extends SharpPlusScreenMediator<SharpPlusQuestsView> {
  override onRegister(): void {
    super.onRegister();
    const quests = this.getService(QuestsService);
    this.view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    this.view.on('E_QUESTS_PATH', this, (templateId: number) =>
      this.getService(QuestsPathService).followQuests(templateId),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_QUESTS_UPDATE_LIST', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
