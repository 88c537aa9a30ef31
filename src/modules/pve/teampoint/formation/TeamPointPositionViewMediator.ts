import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractPopupMediator } from '@/view';
import type { TeamPointPositionView } from './TeamPointPositionView';

export class TeamPointPositionViewMediator extends AbstractPopupMediator<TeamPointPositionView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { teamPointData } = GameData;
    if (teamPointData.team) view.setData(teamPointData.team);
    view.siveBtn.on('click', this, this.onSave);
    view.leftMiddlePosBtn.on('click', this, () => view.swapGroup(0, 1));
    view.middleRightPosBtn.on('click', this, () => view.swapGroup(1, 2));
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ['TEAM_CAL_TEXT', 'TEAM_KICKED', 'TEAM_DISMISSED', 'RECONNECTED', 'SHOW_FIGHT'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  private onSave(): void {
    const { order } = this.view;
    if (order.every((column, i) => column === i + 1)) TipsView.showAlert('陣列未改變');
    else this.getService(TeamService).changeColPos(order);
  }
}
