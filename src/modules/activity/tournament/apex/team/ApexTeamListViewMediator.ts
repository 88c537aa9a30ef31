import { AlertContext } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ApexTeam } from '@/model/meta/tournament/ApexTeam';
import { ApexCreateCmd, ApexInviteFriendCmd, ApexSearchCmd } from '../../../commands';
import type { ApexTeamListView } from './ApexTeamListView';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexTeamListViewMediator extends ApexTeamMediator<ApexTeamListView> {
  /** Its dialogs lead back to it. */
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view, teams } = this;
    view.setData(GameData.apexData);
    view.on('ON_JOIN', this, ({ teamId }: ApexTeam) => teams.apexApplyTeam(teamId));
    view.on('ON_ADD', this, this.onAdd);
    view.on('E_JOIN_LIST', this, () => teams.getApexApplyList());
    view.on('E_DISSOLVE', this, () => this.ask('確認解散隊伍？', () => teams.dissolveTeam()));
    view.on('E_EXIT', this, () => this.ask('確認退出隊伍？', () => teams.exitTeam()));
    view.createBtn.on('click', null, () => ApexCreateCmd.start());
    view.searchBtn.on('click', null, () => ApexSearchCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    for (const news of ['APEX_TEAM_UPDATE', 'APEX_TEAM_LIST_UPDATE', 'APEX_APPLY_LIST_UPDATE'] as const) {
      this.onNotify(news, () => this.view.draw());
    }
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.activity && this.removeMediator(this));
  }

  override onReconnected(): void {
    this.teams.getTeamList(false);
  }

  /** A free place in the own team is offered to friends, any other is asked for. */
  private onAdd(team: ApexTeam): void {
    if (team.isMyTeam()) ApexInviteFriendCmd.start();
    else this.teams.apexApplyTeam(team.teamId);
  }

  private ask(text: string, yes: () => void): void {
    const question = new AlertContext(text, yes, null, 'center');
    this.askHere(question);
  }
}
