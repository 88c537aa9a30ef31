import { type RowOf, sheet } from '../../../game/sheet';

const MONEY = 10100011;

/** What the damage to the boss brings. */
export default sheet<RowOf<'warriorUpBossAward'>>(
  [10_000, 100_000, 1_000_000].map((hurt, i) => ({
    id: i + 1,
    type: 1,
    hurt,
    awards: [{ id: MONEY, num: hurt / 100 }],
  })),
  { awards: 'item' },
);
