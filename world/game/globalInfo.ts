import { chance } from '@/engine/time/sources';
import { DAY } from '@/utils/spans';
import { shared } from './area';

const PAY_OPEN = 2;
/** How long the server has been open when its world begins. */
const AGE = 40;

/** What holds for the whole server, as code 103 carries it. */
export const globalInfoOf = shared('globalInfo', (world) => ({
  openTime: world.clock.dayStart() - AGE * DAY,
  /** The servers were joined two days ago. Their events' groups are found at each start. */
  mergeTime: world.clock.dayStart() - 2 * DAY,
  mergeCount: 1,
  mergeRechargeGroup: 0,
  mergeLoginGroup: 0,
  mergeLotteryGroup: 0,
  flags: PAY_OPEN,
  areaOnline: true,
  versionUnLock: false,
  serverRandomId: 1 + Math.floor(chance() * 1e6),
  weather: 0,
  /** The kind of the festival that is on, and the name of its pictures; 0: none. */
  festival: 7,
  festivalLinkage: 'newyear',
  /** Metres and stage of what the server grows during a festival. */
  snowManTotalHight: 10,
  snowManStage: 1,
  festivalTreeTotalHeight: 10,
  festivalTreeStage: 1,
  /** The career contest that is on: 1 fishing, 2 hunting, 3 farming; 0: none. */
  contestType: 0,
  /** The one bow that the hunting contest allows. */
  huntContestBow: 0,
  /** The kind of plant that the farmers' contest asks for. */
  farmContestPlantType: 0,
  /** The figures of its small game up to now, the present one last; empty for the first of all. */
  farmOneTouchRefreshs: [] as number[],
  /** Switched off for everybody, as code 104 carries them. */
  disabledFeatures: [] as number[],
}));
