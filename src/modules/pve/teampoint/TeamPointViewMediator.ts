import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { GameData } from '@/model/meta/GameData';
import type { TeamPoint, TeamPointGroup } from '@/model/meta/trial/TeamPoint';
import { TeamPointService } from '@/model/service/pve/trial/TeamPointService';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { TeamPointFormationCmd } from '../commands';
import { TeamPointSoulTipView } from './TeamPointSoulTipView';
import { TeamPointSoulTipViewMediator } from './TeamPointSoulTipViewMediator';
import type { TeamPointView } from './TeamPointView';

export class TeamPointViewMediator extends AbstractFullPopupMediator<TeamPointView> {
  /** The player comes back to it from his team. */
  override closeWhenFullPopup = false;

  private readonly teams = this.getService(TeamService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.draw();
    view.on('E_SELECT', this, this.onSelect);
    view.on('E_ATTACK', this, ({ templateId }: TeamPoint) => this.openTeams(templateId));
    view.on('E_CLICK', this, (award: AwardItem) =>
      openPopup(TeamPointSoulTipViewMediator, TeamPointSoulTipView, award),
    );
    view.lobbyBtn.on('click', this, () => this.openTeams());
    this.getService(TeamPointService).checkTeamPointEject();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TEAM_POINT_CURR_GROUP_UPDATE', () => this.view.draw());
    this.onNotify('TEAM_POINT_REFRESH_GROUP', () => this.view.draw());
    this.onNotify('TEAM_FIGHT_END', () => this.view.draw());
    this.onNotify(
      'AREA_ACTIVITY_STOP',
      ({ data: { id } }) => id === AreaActivityId.TEAM_POINT && this.removeMediator(this),
    );
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private onSelect({ templateId }: TeamPointGroup): void {
    GameData.teamPointData.currentGroup = templateId;
    this.notify('TEAM_POINT_CURR_GROUP_UPDATE');
  }

  /** Those of a stage, or of all levels of the cave that shows. Whoever has a team, and has left it waiting below, comes back to it. */
  private openTeams(point: number = TeamPointTemplate.TEAM_ALL_POINT): void {
    const { teamPointData } = GameData;
    if (teamPointData.team) {
      TeamPointFormationCmd.start();
      return;
    }
    teamPointData.currentGroup = this.view.group;
    teamPointData.currentPoint = point;
    this.teams.getCurrentTeamList();
  }
}
