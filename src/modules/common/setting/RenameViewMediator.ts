import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { DataUtil } from '@/utils/DataUtil';
import { GameUtil } from '@/utils/GameUtil';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopupMediator, holdButton } from '@/view';
import { RENAME_CARD, type RenameView } from './RenameView';

export class RenameViewMediator extends AbstractPopupMediator<RenameView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.txtInput.on('input', view, view.checkInput);
    view.renameBtn.on('click', this, this.onRename);
    view.cancelBtn.on('click', this, this.closeHandler);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SETTING_RENAME_SUCC', () => {
      TipsView.showAlert('改名成功');
      this.closeHandler();
    });
  }

  private onRename(): void {
    const { view } = this;
    const name = StringUtil.trim(view.txtInput.text);
    if (!name) TipsView.showAlert('角色名稱不能為空！');
    else if (StringUtil.equal(name, GameData.profile.name, true)) TipsView.showAlert('角色名稱沒有改變');
    else if (!DataUtil.checkStringWidth(name, DataUtil.NAME_WIDTH)) {
      TipsView.showAlert('角色名稱太長（最多6個中文字符寬度）！');
      view.checkInput();
    } else if (view.isFree || GameUtil.checkItem(RENAME_CARD, 1, true, true)) {
      holdButton(view.renameBtn, 'rename', 'SETTING_RENAME_SUCC');
      this.getService(SettingService).rename(name);
    }
  }
}
