import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'clanTotalAttAward'>>(
  [50_000, 200_000, 800_000].map((totalAtt, i) => ({
    id: i + 1,
    totalAtt,
    awards: [{ id: 10100061, num: 100 * 2 ** i }],
  })),
  { awards: 'item' },
);
