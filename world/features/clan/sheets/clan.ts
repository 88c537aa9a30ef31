import { type RowOf, sheet } from '../../../game/sheet';

/** The last level needs no experience. */
export default sheet<RowOf<'clan'>>(
  [
    { level: 1, member: 6, exp: 1000, elder: 1, elite: 2, skillLevel: 1, donateLevel: 1 },
    { level: 2, member: 10, exp: 2400, elder: 1, elite: 2, skillLevel: 1, donateLevel: 2 },
    { level: 3, member: 15, exp: 5000, elder: 2, elite: 3, skillLevel: 2, donateLevel: 3 },
    { level: 4, member: 20, exp: 9000, elder: 2, elite: 4, skillLevel: 2, donateLevel: 4 },
    { level: 5, member: 25, exp: 15_000, elder: 3, elite: 5, skillLevel: 3, donateLevel: 5 },
    { level: 6, member: 30, exp: 0, elder: 3, elite: 6, skillLevel: 3, donateLevel: 6 },
  ],
  {},
  ['level'],
);
