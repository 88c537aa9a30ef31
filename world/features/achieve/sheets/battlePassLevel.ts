import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, STAR_SAND, SEAL, FIVE_PILL] = [10100001, 10100011, 34000020, 34000021, 34000022];
const [PILL, GREAT_PILL] = [32000002, 32000003];

const goods = (id: number, num: number): Goods => ({ id, num });
const base = [goods(COPPER, 5000), goods(PILL, 2), goods(STAR_SAND, 3), goods(JADE, 20)];
const high = [goods(GREAT_PILL, 1), goods(STAR_SAND, 10), goods(FIVE_PILL, 1)];

/** What each level of the bounty pass brings; every tenth brings more. */
export default sheet<RowOf<'battlePassLevel'>>(
  Array.from({ length: 50 }, (_, i) =>
    i % 10 === 9
      ? {
          level: i + 1,
          baseAward: [goods(SEAL, 1)],
          highAward: [goods(SEAL, 3), goods(JADE, 500), goods(FIVE_PILL, 5)],
        }
      : { level: i + 1, baseAward: [base[i % base.length]], highAward: [high[i % high.length], goods(JADE, 60)] },
  ),
  { baseAward: 'item', highAward: 'item' },
  ['level'],
);
