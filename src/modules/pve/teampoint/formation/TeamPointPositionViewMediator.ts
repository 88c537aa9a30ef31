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
    this.onNotify('TEAM_CAL_TEXT', () => this.view.isUnchanged && this.removeMediator(this));
    for (const end of ['TEAM_KICKED', 'TEAM_DISMISSED', 'RECONNECTED', 'SHOW_FIGHT'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  private onSave(): void {
    const { order, isUnchanged } = this.view;
    const teams = this.getService(TeamService);
    if (!isUnchanged) teams.changeColPos(order);
    else if (teams.isAsked('changeColPos', null)) this.closeHandler();
    else TipsView.showAlert('陣列未改變');
  }
}
