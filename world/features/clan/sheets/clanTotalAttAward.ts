import { type RowOf, sheet } from '../../../game/sheet';

const [MERIT, JADE, COPPER, EXPERIENCE] = [10100061, 10100001, 10100011, 10200001];

export default sheet<RowOf<'clanTotalAttAward'>>(
  (
    [
      [100_000, [MERIT, 100], [COPPER, 5000]],
      [300_000, [MERIT, 200], [COPPER, 10_000]],
      [700_000, [MERIT, 300], [JADE, 30]],
      [1_200_000, [JADE, 50], [MERIT, 400], [EXPERIENCE, 5000]],
      [1_800_000, [JADE, 80], [MERIT, 500]],
      [2_600_000, [JADE, 120], [MERIT, 800]],
    ] as const
  ).map(([totalAtt, ...awards], i) => ({ id: i + 1, totalAtt, awards: awards.map(([id, num]) => ({ id, num })) })),
  { awards: 'item' },
);
