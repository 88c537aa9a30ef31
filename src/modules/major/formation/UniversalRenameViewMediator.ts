import { NamePopupMediator } from '@/component';
import { TipsView } from '@/core/ui';
import { FormationService } from '@/model/service/common/fight/FormationService';
import type { UniversalRenameView } from './UniversalRenameView';

export class UniversalRenameViewMediator extends NamePopupMediator<UniversalRenameView> {
  override closeOtherPopup = false;
  protected readonly complaints = { empty: '陣型名稱不能為空', same: '陣型名稱沒有改變', long: '陣型名稱過長' };
  protected readonly renamed = 'FORMATION_RENAME_SUCC';

  protected getName(): string {
    return this.view.formationName;
  }

  protected send(name: string): void {
    this.getService(FormationService).changeFormationName(this.view.formationId, name);
  }

  protected override onRenamed(): void {
    TipsView.showAlert('修改成功');
    super.onRenamed();
  }
}
