import type { Goal } from '../quests/goals';

export const PASS_EXPERIENCE = 10200051;
export const [DAY, WEEK, SEASON] = [1, 2, 3];

/** The quests of the bounty pass, each with its group and the experience that it brings. */
export const bounties: [id: number, group: number, needType: Goal, needNum: number, exp: number][] = [
  [78000010, DAY, 'farmPlant', 3, 60],
  [78000020, DAY, 'mazeBox', 3, 40],
  [78000030, DAY, 'shopBuy', 3, 40],
  [78000040, DAY, 'innDraw', 1, 20],
  [78000050, DAY, 'farmSteal', 2, 40],
  [78000110, WEEK, 'mazeBox', 15, 150],
  [78000120, WEEK, 'devilMirage', 10, 150],
  [78000130, WEEK, 'farmSteal', 10, 100],
  [78000210, SEASON, 'farmPlant', 80, 400],
  [78000220, SEASON, 'shopBuy', 80, 400],
  [78000230, SEASON, 'innDraw', 30, 300],
];
