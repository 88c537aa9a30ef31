import { type Goods, type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

type Ware = [award: Goods, price: number, limit: number, form?: [formId: number, star: number]];

/** By floor, from the first. The groups take turns from run to run. */
const groups: Ware[][][] = [
  [
    [
      [copper(5000), 10, 0],
      [goods(32000002, 5), 20, 10],
      [goods(34000020, 2), 30, 10],
      [goods(32000003, 1), 40, 10],
      [jade(20), 40, 5],
    ],
    [
      [goods(32400011, 2), 40, 10],
      [goods(34000020, 5), 60, 5],
      [goods(70300226, 5), 120, 3, [22601, 5]],
    ],
    [
      [goods(34000021, 1), 120, 5],
      [goods(32400012, 1), 200, 3],
    ],
    [
      [goods(30800001, 1), 300, 2],
      [goods(34000021, 3), 300, 3],
    ],
    [
      [goods(30800011, 1), 1200, 1],
      [goods(70300230, 20), 800, 2],
      [goods(35000102, 1), 600, 3],
    ],
  ],
  [
    [
      [copper(5000), 10, 0],
      [goods(32000002, 5), 20, 10],
      [goods(32400011, 1), 30, 10],
      [jade(20), 40, 5],
    ],
    [
      [goods(34000020, 5), 60, 5],
      [goods(32000003, 2), 80, 5],
      [goods(70300227, 5), 120, 3, [22701, 5]],
    ],
    [
      [goods(32400012, 1), 200, 3],
      [jade(120), 200, 3],
    ],
    [[goods(34000021, 3), 300, 3]],
    [
      [goods(30800012, 1), 1200, 1],
      [goods(70300231, 20), 800, 2],
    ],
  ],
];

export default sheet<RowOf<'circleExchange'>>(
  groups.flatMap((floors, i) =>
    floors.flatMap((wares, j) =>
      wares.map(([award, price, limit, form], k) => ({
        id: (i + 1) * 1000 + (j + 1) * 100 + k + 1,
        group: i + 1,
        floor: j + 1,
        award,
        consume: tokens(price),
        limit,
        ...(form && { limitType: 'formStar', limitParams: form }),
      })),
    ),
  ),
  { award: 'item', consume: 'item', floor: 'circleExchangeFloor' },
);
