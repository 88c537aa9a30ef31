import type { AnswerCode } from '@/core/mvc';

/** Answers that say no more than that it is done. What they carry is passed on to the page. */
type Done =
  | 1044
  | 44634
  | 90003
  | 90004
  | 90005
  | 90006
  | 90007
  | 90008
  | 90009
  | 90017
  | 90018
  | 90019
  | 90020
  | 90023
  | 90034
  | 90035
  | 90036
  | 90037
  | 90039
  | 90040
  | 90041
  | 90042
  | 90043
  | 90044
  | 90046
  | 90047;

declare module '@/core/mvc' {
  interface Answers extends Record<Done, unknown> {}
}

/**
 * What the operators' page may ask of the server: the code of each answer, and what the request takes. For a warrior −1
 * means all, for a star or a level the highest, for a counter 0 means all.
 */
export const magicRequests: Record<string, [answer: AnswerCode, ...takes: string[]]> = {
  followUp: [1044, 'pointId', 'follows'],
  guTowerList: [44634, 'pointId'],
  openFeature: [90001, 'featureId'],
  importUser: [90003, 'text'],
  exportUser: [90004],
  copyUser: [90005, 'account'],
  updateFcm: [90006, 'fcm'],
  // The status 1 follows the calendar again, 2 opens, 3 ends; 4 is the next stage and 5 a day more.
  activityUpdate: [90007, 'id', 'status'],
  areaActivityUpdate: [90008, 'id', 'status'],
  regionActivityUpdate: [90009, 'id', 'status'],
  // Answered by the server's new time.
  timeChanged: [3, 'time'],
  mergeTimeChanged: [90013, 'time', 'mergeCount'],
  openTimeChanged: [90014, 'time'],
  addItem: [90017, 'itemId', 'count'],
  resetCd: [90018, 'counterId'],
  debugRecord: [90019],
  levelUpdate: [90020, 'level'],
  majorQuests: [90021, 'questsId'],
  pvePoint: [90022, 'pointId'],
  mazeRefresh: [90023],
  copyDebugRecord: [90033, 'recordId'],
  recuiteAllWarrior: [90034],
  upgradeWarriorStar: [90035, 'warriorId', 'star'],
  upgradeWarriorTalent: [90036, 'warriorId', 'level'],
  refreshTheMaze: [90037, 'mazeId'],
  guideStatusChange: [90038, 'finished'],
  upgradeWarriorFoster: [90039, 'warriorId', 'level'],
  enterTheMaze: [90040, 'level'],
  recruiteAllElfs: [90041],
  upgradeAllElfsStar: [90042, 'star'],
  allWarriorEquip: [90043],
  finishAllAchieve: [90044],
  mazeLevelAward: [90045],
  versionUnlock: [90046, 'unlocked'],
  offlineAward: [90047, 'minutes'],
};
