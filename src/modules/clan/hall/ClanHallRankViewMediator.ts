import { GameData } from '@/model/meta/GameData';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { AbstractPopupMediator } from '@/view';
import type { ClanHallRankView } from './ClanHallRankView';

export class ClanHallRankViewMediator extends AbstractPopupMediator<ClanHallRankView> {
  override onRegister(): void {
    super.onRegister();
    this.getService(ClanService).getClanList();
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.getService(ClanService).getClanList();
  }
}
