/*
 * Connects the award popup with the contest service. A claim goes out with the award's id, and the
 * list is drawn again when the awards of this contest are announced.
 */
import { GameData } from '@/model/meta/GameData';
import { FestivalContestService } from '@/model/service/activity/festival/FestivalContestService';
import type { FestivalContestAwardCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalContestAwardView } from './FestivalContestAwardView';

export class FestivalContestAwardViewMediator extends ActivityScreenMediator<
  FestivalContestAwardView,
  FestivalContestAwardCmd
> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.activityData.getActivity(this.view.contest.rules.activityId);
  }

  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVE_AWARD', this, (id: number) =>
      this.getService(FestivalContestService).receiveSingleAward(view.contest, id),
    );
    // An award out of reach closes the popup.
    view.on('ACQUIRE_SCORE', this, () => this.removeMediator(this));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    // Compared by identity, because the notification names its contest and may concern the other
    // one.
    this.onNotify('FESTIVAL_CONTEST_AWARDS', ({ data }) => data === this.view.contest && this.view.draw());
  }
}
