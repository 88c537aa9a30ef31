import { NamePopupMediator } from '@/component';
import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { closeWithClan } from '../members';
import type { ClanRenameView } from './ClanRenameView';

export class ClanRenameViewMediator extends NamePopupMediator<ClanRenameView> {
  protected readonly complaints = { empty: '仙盟名稱不能為空', same: '名稱沒有改變', long: '仙盟名最多六個字！' };
  protected readonly renamed = 'CLAN_RENAME_SUCC';

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }

  protected getName(): string {
    return this.view.clan.name;
  }

  protected override take(name: string): void {
    if (this.view.price) this.askFor(name);
    else this.send(name);
  }

  protected send(name: string): void {
    this.getService(ClanMemberService).rename(name);
  }
}
