import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, PILL, ORE, SCROLL] = [10100001, 32000003, 32400011, 34000022];

const stages: [needMoney: number, ...awards: [id: number, num: number][]][] = [
  [100, [JADE, 200], [PILL, 3], [ORE, 5]],
  [500, [JADE, 600], [SCROLL, 1]],
  [1500, [JADE, 1500], [SCROLL, 3], [ORE, 20]],
  [3000, [JADE, 3000], [SCROLL, 5], [34000021, 5]],
];

export default sheet<RowOf<'limitTotalRecharge'>>(
  stages.map(([needMoney, ...awards], i) => ({
    id: i + 1,
    needMoney,
    awardItems: awards.map(([id, num]) => ({ id, num })),
  })),
  { awardItems: 'item' },
);
