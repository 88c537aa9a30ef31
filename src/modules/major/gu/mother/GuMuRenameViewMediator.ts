import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GuService } from '@/model/service/common/gu/GuService';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopupMediator } from '@/view';
import type { GuMuRenameView } from './GuMuRenameView';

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
    const { price, txtInput } = this.view;
    const name = txtInput.text;
    if (!this.checkName(name) || (price && !GameUtil.checkItemConsume(price, true, true))) return;
    if (!asks) {
      this.getService(GuService).renameGuMu(name);
      return;
    }
    const shown = TextUtil.escape(name);
    const text = price
      ? GameResource.getResource(
          '確認花費{0}<#c>{1}<#n>修改為<#o>{2}<#n>嗎？',
          TextUtil.createItemImageText(price.id),
          price.num,
          shown,
        )
      : GameResource.getResource('確認修改為<#o>{0}<#n>嗎？', shown);
    AlertView.confirm(new AlertContext(text, () => this.rename(false), null, 'center'));
  }

  private checkName(name: string): boolean {
    const { guMu, txtInput } = this.view;
    if (!name.trim()) TipsView.showAlert('角色名稱不能為空！');
    else if (name.toLowerCase() === guMu.name.toLowerCase()) TipsView.showAlert('名稱沒有改變');
    else if (DataUtil.checkStringWidth(name, DataUtil.NAME_WIDTH)) return true;
    else {
      TipsView.showAlert('蠱母名最多六個字！');
      txtInput.focus = true;
    }
    return false;
  }
}
