import { GameData } from '@/model/meta/GameData';
import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { AbstractPopupMediator } from '@/view';
import type { AreaArenaRankView } from './AreaArenaRankView';

export class AreaArenaRankViewMediator extends AbstractPopupMediator<AreaArenaRankView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.areaArenaData);
    this.askForList();
  }

  override onReconnected(): void {
    this.askForList();
  }

  private askForList(): void {
    this.getService(AreaArenaService).getRankList();
  }
}
