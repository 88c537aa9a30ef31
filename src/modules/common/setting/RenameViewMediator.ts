import { TipsView } from '@/core/ui';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator, holdButton } from '@/view';
import type { RenameView } from './RenameView';

const COMPLAINTS = {
  empty: '角色名稱不能為空！',
  same: '角色名稱沒有改變',
  long: '角色名稱太長（最多6個中文字符寬度）！',
};

export class RenameViewMediator extends AbstractPopupMediator<RenameView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.renameBtn.on('click', this, this.onRename);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SETTING_RENAME_SUCC', () => {
      TipsView.showAlert('改名成功');
      this.closeHandler();
    });
  }

  private onRename(): void {
    const { price, renameBtn } = this.view;
    const name = this.view.readName(COMPLAINTS);
    if (!name || (price && !GameUtil.checkItem(price.id, price.num, true, true))) return;
    holdButton(renameBtn, 'rename', 'SETTING_RENAME_SUCC');
    this.getService(SettingService).rename(name);
  }
}
