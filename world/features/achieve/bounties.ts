import type { Goal } from '../quests/goals';

export const PASS_EXPERIENCE = 10200051;
export const [DAY, WEEK, SEASON] = [1, 2, 3];

/** The quests of the bounty pass, each with its group and the experience that it brings. */
export const bounties: [id: number, group: number, needType: Goal, needNum: number, exp: number][] = [
  [78000010, DAY, 'huntCount', 5, 60],
  [78000020, DAY, 'arenaFight', 3, 40],
  [78000030, DAY, 'fishCatch', 5, 40],
  [78000040, DAY, 'takeoutDone', 1, 20],
  [78000050, DAY, 'elfLevel', 2, 40],
  [78000110, WEEK, 'maze', 5, 150],
  [78000120, WEEK, 'demonFight', 15, 150],
  [78000130, WEEK, 'farmReap', 20, 100],
  [78000210, SEASON, 'pveFight', 200, 400],
  [78000220, SEASON, 'questsFinish', 80, 400],
  [78000230, SEASON, 'elfEgg', 10, 300],
];
