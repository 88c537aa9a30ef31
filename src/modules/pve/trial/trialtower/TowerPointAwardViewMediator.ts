import type { TowerPointAward } from '@/model/meta/trial/TrialTower';
import { TrialTowerService } from '@/model/service/pve/trial/TrialTowerService';
import { AbstractPopupMediator } from '@/view';
import type { TowerPointAwardView } from './TowerPointAwardView';

export class TowerPointAwardViewMediator extends AbstractPopupMediator<TowerPointAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_RECEIVE', this, this.onReceive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TOWER_POINT_AWARD_REFRESH', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    this.view.onUpdate();
  }

  private onReceive({ available, received, templateId }: TowerPointAward): void {
    if (received) return;
    if (available) this.getService(TrialTowerService).receiveTrialTowerPointAward(templateId);
    else this.closeHandler();
  }
}
