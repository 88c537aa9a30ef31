import { TipsView } from '@/core/ui';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { AbstractPopupMediator } from '@/view';
import type { UniversalRenameView } from './UniversalRenameView';

const COMPLAINTS = { empty: '陣型名稱不能為空', same: '陣型名稱沒有改變', long: '陣型名稱過長' };

export class UniversalRenameViewMediator extends AbstractPopupMediator<UniversalRenameView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.view.layout();
    this.view.renameBtn.on('click', this, this.updateName);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORMATION_RENAME_SUCC', this.renameSucc);
  }

  private updateName(): void {
    const name = this.view.readName(COMPLAINTS);
    if (name) this.getService(FormationService).changeFormationName(this.view.formationId, name);
  }

  private renameSucc(): void {
    TipsView.showAlert('修改成功');
    this.closeHandler();
  }
}
