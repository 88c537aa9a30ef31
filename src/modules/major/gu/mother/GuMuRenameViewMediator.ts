import { AlertContext, AlertView } from '@/core/ui';
import { GuService } from '@/model/service/common/gu/GuService';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import type { GuMuRenameView } from './GuMuRenameView';

const COMPLAINTS = { empty: '角色名稱不能為空！', same: '名稱沒有改變', long: '蠱母名最多六個字！' };

export class GuMuRenameViewMediator extends AbstractPopupMediator<GuMuRenameView> {
  private readonly oldName = this.view.guMu.name;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.renameBtn.on('click', null, () => this.rename(true));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_RENAME_SUCC', this.closeHandler);
  }

  /** She may have got the name just before the line broke. */
  override onReconnected(): void {
    if (this.view.guMu.name !== this.oldName) this.closeHandler();
  }

  private rename(asks: boolean): void {
    if (this.removed) return;
    const { view } = this;
    const { price } = view;
    const name = view.readName(COMPLAINTS);
    if (!name || (price && !GameUtil.checkItemConsume(price, true, true))) return;
    if (!asks) this.getService(GuService).renameGuMu(name);
    else AlertView.confirm(new AlertContext(view.questionFor(name), () => this.rename(false), null, 'center'));
  }
}
