import { AlertContext, AlertView } from '@/core/ui';
import type { ApexTeam } from '@/model/meta/tournament/ApexTeam';
import { ApexService } from '@/model/service/activity/ApexService';
import { ApexCreateCmd, ApexInviteFriendCmd, ApexSearchCmd } from '../../../commands';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';
import type { ApexTeamListView } from './ApexTeamListView';

export class ApexTeamListViewMediator extends TournamentPopupMediator<ApexTeamListView> {
  /** Its dialogs lead back to it. */
  override closeWhenPopup = false;
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.setData(service.data);
    view.on('ON_JOIN', this, ({ teamId }: ApexTeam) => service.apexApplyTeam(teamId));
    view.on('ON_ADD', this, this.onAdd);
    view.on('E_JOIN_LIST', this, () => service.getApexApplyList());
    view.on('E_DISSOLVE', this, () => this.ask('確認解散隊伍？', () => service.dissolveTeam()));
    view.on('E_EXIT', this, () => this.ask('確認退出隊伍？', () => service.exitTeam()));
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
    this.service.getTeamList();
  }

  /** A free place in the own team is offered to friends, any other is asked for. */
  private onAdd(team: ApexTeam): void {
    if (team.isMyTeam()) ApexInviteFriendCmd.start();
    else this.service.apexApplyTeam(team.teamId);
  }

  private ask(question: string, yes: () => void): void {
    AlertView.confirm(new AlertContext(question, yes, null, 'center'));
  }
}
