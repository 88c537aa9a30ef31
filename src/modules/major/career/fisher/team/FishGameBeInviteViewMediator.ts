import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/FishContestService';
import { AbstractPopupMediator } from '@/view';
import type { FishGameBeInviteView } from './FishGameBeInviteView';

export class FishGameBeInviteViewMediator extends AbstractPopupMediator<FishGameBeInviteView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    const contest = this.getService(FishContestService);
    view.layout();
    super.onRegister();
    view.setData(GameData.contestData);
    view.on('E_JOIN', this, ({ teamId }: TeamInviteInfo) => contest.joinTeamById(teamId));
    view.on('E_REFUSE', this, ({ teamId }: TeamInviteInfo) => contest.refuseInvite(teamId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISH_CONTEST_TEAM_NOTIFY_INVITEVIEW', () => this.removeMediator(this));
  }
}
