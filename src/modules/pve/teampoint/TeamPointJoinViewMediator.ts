import type { ButtonTabData } from '@/component';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Team } from '@/model/meta/trial/Team';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractPopupMediator } from '@/view';
import { GROUP, type TeamPointComBoBoxItem, type TeamPointJoinView } from './TeamPointJoinView';

const { TEAM_ALL_POINT } = TeamPointTemplate;

export class TeamPointJoinViewMediator extends AbstractPopupMediator<TeamPointJoinView> {
  private readonly teams = this.getService(TeamService);

  override onRegister(): void {
    super.onRegister();
    const { view, teams } = this;
    const join = ({ id, teamTemplateId }: Team) => teams.joinTeamById(id, teamTemplateId);
    view.setData(GameData.teamPointData);
    view.on('ON_JOIN', this, join);
    view.on('ON_ADD', this, join);
    view.on('COMBO_BOX_SELECTED', this, this.onChoose);
    view.createBtn.on('click', this, () => teams.createTeam(GameData.teamPointData.currentPoint));
    view.quickJoinBtn.on('click', this, this.onQuickJoin);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TEAM_POINT_REFRESH_GROUP', this.onNewCaves);
    this.onNotify('TEAM_JOIN_REFUSED', () => this.teams.getCurrentTeamList(false));
  }

  override onReconnected(): void {
    this.teams.getCurrentTeamList(false);
  }

  private onNewCaves(): void {
    this.view.initGroupComboBox();
    this.teams.getCurrentTeamList(false);
  }

  private onChoose({ data: { id, type } }: ButtonTabData<TeamPointComBoBoxItem>): void {
    const { teamPointData } = GameData;
    if (type === GROUP) {
      teamPointData.currentGroup = id;
      teamPointData.currentPoint = TEAM_ALL_POINT;
      this.view.initLevelComboBox(id);
    } else teamPointData.currentPoint = id;
    this.teams.getCurrentTeamList(false);
  }

  /** The first team with room; without one the player gathers his own, when he has chosen a fight. */
  private onQuickJoin(): void {
    const { currentPoint } = GameData.teamPointData;
    const open = GameData.teamPointData
      .getUnlockTeamList()
      .find(({ playerNum, fighting }) => playerNum < Team.MOST && !fighting);
    if (open) this.teams.joinTeamById(open.id, open.teamTemplateId);
    else if (currentPoint === TEAM_ALL_POINT) TipsView.showAlert('暫無可加入的隊伍');
    else this.teams.createTeam(currentPoint);
  }
}
