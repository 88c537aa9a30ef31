import { NamePopupMediator } from '@/component';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { holdButton } from '@/view';

export class RenameViewMediator extends NamePopupMediator {
  override closeOtherPopup = false;
  protected readonly complaints = {
    empty: '角色名稱不能為空！',
    same: '角色名稱沒有改變',
    long: '角色名稱太長（最多6個中文字符寬度）！',
  };
  protected readonly renamed = 'SETTING_RENAME_SUCC';

  protected getName(): string {
    return GameData.profile.name;
  }

  protected send(name: string): void {
    holdButton(this.view.renameBtn, 'rename', this.renamed);
    this.getService(SettingService).rename(name);
  }

  protected override onRenamed(): void {
    TipsView.showAlert('改名成功');
    super.onRenamed();
  }
}
