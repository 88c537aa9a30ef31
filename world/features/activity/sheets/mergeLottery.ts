import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, PILL, ORE, SCROLL] = [10100001, 10100011, 32000003, 32400011, 34000022];

const lanterns: [id: number, num: number, bigAward?: boolean][] = [
  [JADE, 60],
  [COPPER, 20_000],
  [PILL, 3],
  [SCROLL, 5, true],
  [JADE, 1000, true],
  [ORE, 5],
  [SCROLL, 1],
  [JADE, 100],
];

/** Old servers get twice as much. */
const ofGroup = (group: number) =>
  lanterns.map(([id, num, bigAward = false], i) => ({
    id: group * 100 + i + 1,
    group,
    awardItem: { id, num: num * group },
    bigAward,
  }));

export default sheet<RowOf<'mergeLottery'>>([1, 2].flatMap(ofGroup), { awardItem: 'item' });
