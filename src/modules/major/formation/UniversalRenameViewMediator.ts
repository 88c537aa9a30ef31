import { TipsView } from '@/core/ui';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { DataUtil } from '@/utils/DataUtil';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopupMediator } from '@/view';
import { NAME_WIDTH, type UniversalRenameView } from './UniversalRenameView';

export class UniversalRenameViewMediator extends AbstractPopupMediator<UniversalRenameView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.view.layout();
    this.view.updateBtn.on('click', this, this.updateName);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORMATION_RENAME_SUCC', this.renameSucc);
  }

  private updateName(): void {
    const { formationId, oldName, txtInput } = this.view;
    const name = txtInput.text.trim();
    if (!name) TipsView.showAlert('陣型名稱不能為空');
    else if (StringUtil.equal(name, oldName, true)) TipsView.showAlert('陣型名稱沒有改變');
    else if (!DataUtil.checkStringWidth(name, NAME_WIDTH)) TipsView.showAlert('陣型名稱過長');
    else this.getService(FormationService).changeFormationName(formationId, name);
  }

  private renameSucc(): void {
    TipsView.showAlert('修改成功');
    this.closeHandler();
  }
}
