/*
 * Connects the list of teams with the contest service: joining, creating and quick joining go out
 * from here, and the popup closes when the contest leaves its fishing stage. It asks for the team
 * channel again after a refusal or a reconnection and leaves the channel when removed.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import type { FishTeam } from '@/model/meta/career/FishTeam';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { AbstractPopupMediator } from '@/view';
import type { FishTeamListView } from './FishTeamListView';

const FISHING = 1;

export class FishTeamListViewMediator extends AbstractPopupMediator<FishTeamListView> {
  private readonly contest = this.getService(FishContestService);

  override onRegister(): void {
    const { view, contest } = this;
    super.onRegister();
    view.setData(GameData.contestData);
    view.on('E_JOIN', this, (team: FishTeam) => contest.joinTeam(team));
    // A tap on a free place means the same as the join button of that row.
    view.on('E_ADD', this, (team: FishTeam) => contest.joinTeam(team));
    view.createBtn.on('click', this, () => contest.createTeam());
    view.joinBtn.on('click', this, this.onQuickJoin);
    // Whoever is in a team is wanted at its water.
    if (GameData.contestData.teamList.some((team) => team.self)) contest.checkTeamExist();
  }

  override listNotify(): void {
    super.listNotify();
    // Stage changes of other activities are ignored; for the contest, any stage but FISHING ends
    // the list.
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => {
      if (data.id === AreaActivityId.FISH_CONTEST && data.stage !== FISHING) this.removeMediator(this);
    });
    // A refusal shows that the list may be out of date, so it is asked for again before the next
    // try.
    this.onNotify('FISH_CONTEST_JOIN_REFUSED', () => this.contest.enterTeamChannel(false));
  }

  /** The server follows the list for one connection only. */
  override onReconnected(): void {
    this.contest.enterTeamChannel(false);
  }

  override onRemove(): void {
    super.onRemove();
    // Leaves the channel however the popup was closed.
    this.contest.exitTeamChannel();
  }

  private onQuickJoin(): void {
    const { fishTeam, teamList } = GameData.contestData;
    // Takes the first team in the list's order that can be joined: if the first is full and the
    // next two have room, the second is chosen. A player who already has a team is only told so.
    const team = teamList.find((one) => one.isCanJoin());
    if (fishTeam) TipsView.showAlert('隊伍中不可操作');
    else if (team) this.contest.joinTeam(team);
    else {
      // Handed to the question as its action, so no team is created before the player agrees.
      const create = () => this.contest.createTeam();
      AlertView.confirm(new AlertContext('當前無隊伍可加入，是否創建隊伍？', create, null, 'center'));
    }
  }
}
