/*
 * Runs the unlock popup and leads from it to the join screen. While it is registered,
 * activeViewIsOpen in the shared team point data is true. Closing through closeHandler, which the
 * fight button also ends with, calls tellLater on the service.
 */
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TeamPointService } from '@/model/service/pve/trial/TeamPointService';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractPopupMediator } from '@/view';
import { type TeamPointActiveCmd, TeamPointJoinCmd } from '../commands';
import type { TeamPointActiveView } from './TeamPointActiveView';

declare module '@/core/mvc' {
  interface Notifications {
    TEAM_POINT_FIGHT_FORMATION_VIEW_CLOSE: undefined;
  }
}

export class TeamPointActiveViewMediator extends AbstractPopupMediator<TeamPointActiveView, TeamPointActiveCmd> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    GameData.teamPointData.activeViewIsOpen = true;
    this.view.fightBtn.on('click', this, this.onFight);
  }

  override onRemove(): void {
    GameData.teamPointData.activeViewIsOpen = false;
    super.onRemove();
  }

  /** More may have opened with it. */
  override closeHandler(): void {
    super.closeHandler();
    this.getService(TeamPointService).tellLater(this.command.context.isFight);
  }

  /**
   * An open group has its point and group stored before the join screen starts. A group that is
   * closed or absent from the map brings the alert and leaves the stored choice as it was.
   */
  private onFight(): void {
    const { id, group } = this.view.template;
    const { teamPointData } = GameData;
    const isOpen = !!teamPointData.pointGroupMap[group]?.isOpen;
    if (isOpen) {
      teamPointData.currentPoint = id;
      teamPointData.currentGroup = group;
    } else TipsView.showAlert('該關卡暫未開啟');
    // The formation asks for the teams when it goes.
    const { team } = teamPointData;
    this.notify('TEAM_POINT_FIGHT_FORMATION_VIEW_CLOSE');
    // Uses the team as it was before the notice, so whatever listeners do to it cannot change this
    // test.
    if (isOpen && !team) this.getService(TeamService).getTeamList(id);
    TeamPointJoinCmd.start();
    this.closeHandler();
  }
}
