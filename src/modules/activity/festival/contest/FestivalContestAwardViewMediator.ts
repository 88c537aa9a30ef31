import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import type { FestivalContestAwardCmd } from '../../commands';
import type { FestivalContestAwardView } from './FestivalContestAwardView';

export class FestivalContestAwardViewMediator extends ActivityScreenMediator<
  FestivalContestAwardView,
  FestivalContestAwardCmd
> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.activityData.getActivity(this.view.contest.activityId);
  }

  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVE_AWARD', this, (id: number) =>
      this.getService(FestivalService).receiveSingleAward(view.contest, id),
    );
    view.on('ACQUIRE_SCORE', this, () => this.removeMediator(this));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.view.contest.awardNotice, () => this.view.draw());
  }
}
