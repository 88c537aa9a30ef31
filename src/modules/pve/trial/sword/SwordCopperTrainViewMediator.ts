import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SwordTrainService } from '@/model/service/pve/trial/SwordTrainService';
import { AbstractPopupMediator } from '@/view';
import type { SwordCopperTrainView } from './SwordCopperTrainView';

export class SwordCopperTrainViewMediator extends AbstractPopupMediator<SwordCopperTrainView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('SELECT_POINT', this, this.onSelectPoint);
  }

  private onSelectPoint(templateId: number): void {
    const { swordData } = GameData;
    if (!swordData.swordMap[templateId]?.unlock) return;
    if (swordData.getAttempts(this.view.type) > 0) this.getService(SwordTrainService).attack(templateId);
    else TipsView.showAlert('次數不足，請明天再來！');
  }
}
