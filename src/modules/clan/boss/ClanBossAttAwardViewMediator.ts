import { ClanBossService } from '@/model/service/common/clan/ClanBossService';
import { AbstractPopupMediator } from '@/view';
import type { ClanBossAttAwardView } from './ClanBossAttAwardView';

export class ClanBossAttAwardViewMediator extends AbstractPopupMediator<ClanBossAttAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_RECEIVE', null, (id: number) => this.getService(ClanBossService).receiveClanBossTotalAttAward(id));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }
}
