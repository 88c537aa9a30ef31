import { NamePopupMediator } from '@/component';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import type { GuMuRenameView } from './GuMuRenameView';

export class GuMuRenameViewMediator extends NamePopupMediator<GuMuRenameView> {
  protected readonly complaints = { empty: '角色名稱不能為空！', same: '名稱沒有改變', long: '蠱母名最多六個字！' };
  protected readonly renamed = 'GU_MU_RENAME_SUCC';

  protected getName(): string {
    return this.view.guMu.name;
  }

  protected override take(name: string): void {
    this.askFor(name);
  }

  protected send(name: string): void {
    this.getService(GuMotherService).renameGuMu(name);
  }
}
