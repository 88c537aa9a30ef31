import { ActivityId } from '@/conf/activity/ActivityId';
import { holds } from '@/model/meta/activity/mergeGroups';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { FestivalWalk } from './FestivalWalk';

/** The festival's walks, and where the player has been. */
export class FestivalWalks extends Updater {
  /** All of them, also those whose day is still to come. */
  festivalWalkMap: Record<number, FestivalWalk> = {};
  /** Where the player has been, and where he has taken the award. */
  festivalWalkAvailbles: number[] = [];
  festivalWalkReceiveds: number[] = [];
  /** He has just been there, and its page is to show it; 0: none. */
  currFestivalWalkId = 0;

  /** Those of the run that began on `startOpenDay` of the server, by its day `passDay`. */
  getFestivalWalksByDay(startOpenDay: number, passDay: number): FestivalWalk[] {
    return Object.values(this.festivalWalkMap).filter((walk) => {
      const { openDay, day } = walk.getTemplate();
      return holds(openDay, startOpenDay) && day <= passDay;
    });
  }

  /** Those that are open by today. */
  getOpenWalks(): FestivalWalk[] {
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_WALK);
    return activity?.isRunning() ? this.getFestivalWalksByDay(activity.getStartOpenDay(), activity.getPassDay()) : [];
  }

  getAvailableWalks(sceneId: number): FestivalWalk[] {
    return this.getOpenWalks().filter((walk) => walk.getTemplate().scene === sceneId);
  }
}
