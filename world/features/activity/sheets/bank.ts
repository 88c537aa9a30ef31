import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, PILL, ORE] = [10100001, 10100011, 32000003, 32400011];

/** What the two tiers of the bank pay on each of their seven days. */
export default sheet<RowOf<'bank'>>(
  [1, 2, 3, 4, 5, 6, 7].map((id) => {
    const extra = id === 7 ? [{ id: 34000021, num: 2 }] : [];
    return {
      id,
      firstAwards: [{ id: JADE, num: 60 + 20 * id }, { id: COPPER, num: 5000 * id }, ...extra],
      twoAwards: [{ id: JADE, num: 200 + 60 * id }, { id: PILL, num: id }, { id: ORE, num: 2 * id }, ...extra],
    };
  }),
  { firstAwards: 'item', twoAwards: 'item' },
);
