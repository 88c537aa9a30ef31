import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const LEVELS = 60;
const [ORE, JADE, COPPER, FORGE_STONE, FINE_STONE] = [210300001, 10100001, 10100011, 32400011, 32400012];

const goods = (id: number, num: number): Goods => ({ id, num });
const base = [goods(COPPER, 5000), goods(ORE, 10), goods(FORGE_STONE, 1), goods(JADE, 20)];
const high = [goods(ORE, 30), goods(FORGE_STONE, 3), goods(34000020, 5)];

/** What each level of the hunt's pass brings; every tenth brings more. The last row stands for all beyond. */
export default sheet<RowOf<'openWeaponPassLevel'>>(
  [
    ...Array.from({ length: LEVELS }, (_, i) =>
      i % 10 === 9
        ? {
            level: i + 1,
            baseAward: [goods(FINE_STONE, 1)],
            highAward: [goods(FINE_STONE, 3), goods(JADE, 300), goods(ORE, 100)],
          }
        : { level: i + 1, baseAward: [base[i % base.length]], highAward: [high[i % high.length], goods(JADE, 40)] },
    ),
    { level: LEVELS + 1 },
  ],
  { baseAward: 'item', highAward: 'item' },
  ['level'],
);
