import { AbstractPopupMediator } from '@/view';
import type { AreaBattleRecordView } from './AreaBattleRecordView';

export class AreaBattleRecordViewMediator extends AbstractPopupMediator<AreaBattleRecordView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_BATTLE_RECERDE_LIST', () => this.view.draw());
  }
}
