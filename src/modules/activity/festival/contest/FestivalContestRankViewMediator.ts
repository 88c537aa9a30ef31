/*
 * Finds the activity of a rank popup through the contest of its view's look. Both exported
 * mediators inherit this unchanged, so the look alone decides which activity it is.
 */
import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalContestRankView } from './FestivalContestRankView';

abstract class FestivalContestRankViewMediator extends ActivityScreenMediator<FestivalContestRankView> {
  protected override get activity() {
    return GameData.activityData.getActivity(this.view.look.contest.rules.activityId);
  }
}

export class FestivalSnowManRankViewMediator extends FestivalContestRankViewMediator {}
export class FestivalTreeRankViewMediator extends FestivalContestRankViewMediator {}
