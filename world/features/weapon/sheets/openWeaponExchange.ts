import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const ORE = 210300001;

type Ware = [name: string, id: number, num: number, price: number, limit: number];

/** By floor, from the first. */
const floors: Ware[][] = [
  [
    ['銅錢一袋', COPPER, 5000, 10, 0],
    ['丹藥', 32000002, 5, 20, 10],
    ['星砂', 34000020, 2, 30, 10],
    ['鍛石', 32400011, 1, 30, 20],
    ['靈玉', JADE, 20, 40, 5],
  ],
  [
    ['鍛石一筐', 32400011, 3, 80, 10],
    ['星砂一瓶', 34000020, 5, 60, 5],
    ['上品丹藥', 32000003, 2, 80, 5],
  ],
  [
    ['高級鍛石', 32400012, 1, 150, 5],
    ['覺醒印', 34000021, 1, 120, 5],
  ],
  [
    ['高級鍛石一匣', 32400012, 2, 280, 4],
    ['覺醒印一匣', 34000021, 3, 300, 3],
  ],
  [
    ['鎮層重寶', 30800011, 1, 1200, 1],
    ['神匠之禮', 32400012, 5, 600, 2],
  ],
];

export default sheet<RowOf<'openWeaponExchange'>>(
  floors.flatMap((wares, i) =>
    wares.map(([name, id, num, price, limit], k) => ({
      id: (i + 1) * 100 + k + 1,
      floor: i + 1,
      name,
      limit,
      awardItem: { id, num },
      consume: { id: ORE, num: price },
    })),
  ),
  { awardItem: 'item', consume: 'item', floor: 'openWeaponExchangeFloor' },
);
