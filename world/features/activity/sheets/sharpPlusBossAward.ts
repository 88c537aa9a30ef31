import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'sharpPlusBossAward'>>(
  [20_000, 50_000, 100_000, 300_000, 800_000].map((hurt, i) => ({
    ...{ id: i + 1, boss: 25000001, power: i + 1, hurt },
    awards: [{ id: 10100001, num: 20 * (i + 1) }],
  })),
  { boss: 'sharpPlusBoss', awards: 'item' },
);
