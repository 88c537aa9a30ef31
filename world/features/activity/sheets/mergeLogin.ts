import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, PILL, ORE, SCROLL] = [10100001, 10100011, 32000003, 32400011, 34000022];
/** Opens the further awards of all days. */
const PASS = 8701;

const days: [base: [id: number, num: number], ...more: [id: number, num: number][]][] = [
  [
    [JADE, 50],
    [JADE, 300],
    [PILL, 5],
  ],
  [
    [COPPER, 20_000],
    [SCROLL, 1],
    [ORE, 10],
  ],
  [
    [PILL, 3],
    [JADE, 300],
    [PILL, 10],
  ],
  [
    [ORE, 5],
    [SCROLL, 2],
    [COPPER, 100_000],
  ],
  [
    [SCROLL, 1],
    [JADE, 600],
    [SCROLL, 3],
    [ORE, 20],
  ],
];

/** Old servers get twice as much. */
const ofGroup = (group: number) => {
  const goods = ([id, num]: [id: number, num: number]) => ({ id, num: num * group });
  return days.map(([base, ...more], i) => ({
    id: group * 100 + i + 1,
    group,
    day: i + 1,
    shopItem: PASS,
    baseAward: goods(base),
    awardList: more.map(goods),
  }));
};

export default sheet<RowOf<'mergeLogin'>>([1, 2].flatMap(ofGroup), {
  baseAward: 'item',
  awardList: 'item',
  shopItem: 'shopItem',
});
