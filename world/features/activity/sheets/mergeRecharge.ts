import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, PILL, ORE, SCROLL] = [10100001, 32000003, 32400011, 34000022];

const stages: [recharge: number, ...awards: [id: number, num: number][]][] = [
  [100, [JADE, 200], [PILL, 3], [ORE, 5]],
  [490, [JADE, 600], [SCROLL, 1]],
  [990, [JADE, 1200], [SCROLL, 2], [ORE, 15]],
  [1990, [JADE, 2400], [SCROLL, 4], [PILL, 20]],
  [3990, [JADE, 4800], [SCROLL, 8], [ORE, 40]],
  [6990, [JADE, 8800], [SCROLL, 15], [34000021, 10]],
];

/** Old servers get twice as much. */
const ofGroup = (group: number) =>
  stages.map(([recharge, ...awards], i) => ({
    id: group * 100 + i + 1,
    group,
    recharge,
    dayAward: { id: JADE, num: 30 * group },
    awardItems: awards.map(([id, num]) => ({ id, num: num * group })),
  }));

export default sheet<RowOf<'mergeRecharge'>>([1, 2].flatMap(ofGroup), { awardItems: 'item', dayAward: 'item' });
