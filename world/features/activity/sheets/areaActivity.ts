import { DAY, HOUR, MINUTE, WEEK } from '@/utils/spans';
import { sheet } from '../../../game/sheet';
import type { ActivityRow } from '../schedule';

/** The contests of the careers take turns. After 140 hours their scores stand. */
const contestWeek: Partial<ActivityRow<'areaActivity'>> = {
  runs: 7 * DAY,
  rests: 14 * DAY,
  stages: [
    [1, 140 * HOUR],
    [2, 28 * HOUR],
  ],
};

/** What several servers play together. */
export default sheet<ActivityRow<'areaActivity'>>(
  [
    {
      id: 1001,
      name: '品劍大會',
      startHorn: 21001,
      stopHorn: 21002,
      begins: -2 * DAY,
      runs: 7 * DAY,
      rests: DAY,
      // Before the challenges, these, the guesses, the groups, the last two rounds, and the end.
      stages: [
        [1, HOUR],
        [2, 5 * DAY - HOUR],
        [3, DAY],
        [4, HOUR],
        [5, 40 * MINUTE],
        [6, DAY - 100 * MINUTE],
      ],
    },
    { id: 1002, name: '跨服競技場', begins: -5 * DAY, runs: 28 * DAY },
    { id: 1003, name: '九幽魔窟', begins: -5 * DAY, runs: 28 * DAY },
    {
      id: 1004,
      name: '潛龍會',
      begins: -DAY,
      runs: 7 * DAY,
      rests: DAY,
      // The enrolment, the preliminaries, the guesses, the groups, the last two rounds, and the end.
      stages: [
        [1, DAY],
        [2, 4 * DAY],
        [3, DAY],
        [4, HOUR],
        [5, 40 * MINUTE],
        [6, DAY - 100 * MINUTE],
      ],
    },
    { id: 1005, name: '釣魚大賽', begins: -2 * DAY, ...contestWeek },
    {
      id: 1006,
      name: '仙盟戰',
      begins: -DAY,
      runs: 7 * DAY,
      rests: DAY,
      // Three preparations with their battles, and the end of the season.
      stages: [...[1, 2, 1, 2, 1, 2].map((stage): [number, number] => [stage, DAY]), [3, DAY]],
    },
    { id: 1007, name: '狩獵大賽', begins: 5 * DAY, ...contestWeek },
    {
      id: 1008,
      name: '神樹',
      begins: -2 * DAY,
      runs: 8 * DAY,
      // The tiers in two stages, the first boss, a pause, the second one, and the end.
      stages: [
        [1, HOUR],
        [2, 5 * DAY - HOUR],
        [3, DAY],
        [4, 10 * MINUTE],
        [5, DAY - 10 * MINUTE],
        [6, DAY],
      ],
    },
    { id: 1009, name: '黃金屋', begins: -2 * DAY, runs: WEEK },
    { id: 1010, name: '種植大賽', begins: 12 * DAY, ...contestWeek },
    {
      id: 1012,
      name: '靈寵賽跑',
      begins: -2 * DAY,
      runs: 2 * WEEK,
      // Each hour a race, and the bets on the next one.
      stages: [
        [2, 3 * MINUTE],
        [1, 57 * MINUTE],
      ],
    },
    { id: 1013, name: '祈福抽籤', begins: -2 * DAY, runs: 14 * DAY },
    {
      id: 1014,
      name: '三才縱橫',
      begins: -DAY,
      runs: 19 * DAY,
      rests: 2 * DAY,
      // The teams, their last hour, training and fights by turns, the guesses, the groups, the last two rounds, and the end.
      stages: [
        [1, 3 * DAY - HOUR],
        [2, HOUR],
        ...Array.from({ length: 13 }, (_, i): [number, number] => [3 + (i % 2), DAY]),
        [5, DAY],
        [6, HOUR],
        [7, 40 * MINUTE],
        [8, 2 * DAY - 100 * MINUTE],
      ],
    },
    { id: 1015, name: '同心協力', begins: -2 * DAY, runs: 7 * DAY },
  ],
  { startHorn: 'horn', stopHorn: 'horn' },
);
