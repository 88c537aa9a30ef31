import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';

export const [FISHING, HUNTING, FARMING] = [1, 2, 3];
/** What the players of all contests gather and exchange. */
export const CONTEST_TOKEN = 32600001;
/** After the launch: then the scores stand. The hub stays until the activity stops. */
export const COMPETING_MS = 140 * 3_600_000;

export interface Contest {
  activity: number;
  /** The counter of the tries; the farmers need none. */
  tries: number;
  /** The feature of its small game. */
  game: number;
}

/** By `contestType`. */
export const contests: Record<number, Contest | undefined> = {
  [FISHING]: { activity: AreaActivityId.FISH_CONTEST, tries: 2003, game: 3100403 },
  [HUNTING]: { activity: AreaActivityId.HUNT_CONTEST, tries: 2004, game: 3100406 },
  [FARMING]: { activity: AreaActivityId.FARM_CONTEST, tries: 0, game: 3100407 },
};

export const currentContest = (): Contest | undefined => contests[GameData.globalInfo.contestType];

/** Whose contest an activity is; 0 for any other. */
export const contestTypeOf = ({ id }: AreaActivity): number =>
  [FISHING, HUNTING, FARMING].find((type) => contests[type]?.activity === id) ?? 0;

/** Whose times and days hold for all contests: the fishers', and while that rests the running one's own. */
export function getContestActivity(): AreaActivity | null {
  const { areaActivityData } = GameData;
  const fishing = areaActivityData.getAreaActivity(contests[FISHING]!.activity);
  return fishing?.isRunning() ? fishing : areaActivityData.getAreaActivity(currentContest()?.activity ?? 0);
}
