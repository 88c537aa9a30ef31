import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanRenameView } from './ClanRenameView';

export class ClanRenameViewMediator extends AbstractPopupMediator<ClanRenameView> {
  private readonly oldName = this.view.clan.name;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.renameBtn.on('click', null, () => this.rename(true));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_RENAME_SUCC', this.closeHandler);
    closeWithClan(this);
  }

  /** The name may have changed just before the line broke. */
  override onReconnected(): void {
    if (this.view.clan.name !== this.oldName) this.closeHandler();
  }

  private rename(asks: boolean): void {
    if (this.removed) return;
    const { price, txtInput } = this.view;
    const name = txtInput.text;
    if (!this.checkName(name) || (price && !GameUtil.checkItemConsume(price, true))) return;
    if (!price || !asks) {
      this.getService(ClanService).rename(name);
      return;
    }
    const question = '確認花費{0}<#c>{1}<#n>修改為<#o>{2}<#n>嗎？';
    const text = GameResource.getResource(
      question,
      TextUtil.createItemImageText(price.id),
      price.num,
      TextUtil.escape(name),
    );
    AlertView.confirm(new AlertContext(text, () => this.rename(false), null, 'center'));
  }

  private checkName(name: string): boolean {
    const { clan, txtInput } = this.view;
    if (!name.trim()) TipsView.showAlert('仙盟名稱不能為空');
    else if (name.toLowerCase() === clan.name.toLowerCase()) TipsView.showAlert('名稱沒有改變');
    else if (DataUtil.checkStringWidth(name, DataUtil.NAME_WIDTH)) return true;
    else {
      TipsView.showAlert('仙盟名最多六個字！');
      txtInput.focus = true;
    }
    return false;
  }
}
