import { ClanService } from '@/model/service/common/clan/ClanService';
import { AbstractPopupMediator } from '@/view';
import type { ClanBossAttAwardView } from './ClanBossAttAwardView';

export class ClanBossAttAwardViewMediator extends AbstractPopupMediator<ClanBossAttAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_RECEIVE', null, (id: number) => this.getService(ClanService).receiveClanBossTotalAttAward(id));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }
}
