import { AlertContext, AlertView } from '@/core/ui';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanRenameView } from './ClanRenameView';

const COMPLAINTS = { empty: '仙盟名稱不能為空', same: '名稱沒有改變', long: '仙盟名最多六個字！' };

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
    const { view } = this;
    const { price } = view;
    const name = view.readName(COMPLAINTS);
    if (!name || (price && !GameUtil.checkItemConsume(price, true))) return;
    if (!price || !asks) this.getService(ClanService).rename(name);
    else AlertView.confirm(new AlertContext(view.questionFor(name), () => this.rename(false), null, 'center'));
  }
}
