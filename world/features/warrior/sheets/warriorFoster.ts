import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 20;
const PEARL = 34000023;

/** Levels of cultivation. */
export default sheet<RowOf<'warriorFoster'>>(
  Array.from({ length: HIGHEST }, (_, i) => {
    const level = i + 1;
    return {
      level,
      fosterConsume: { id: PEARL, num: Math.ceil(level / 4) },
      upgradeConsume: { id: COPPER, num: 10_000 * level },
      levelLimit: 10 + 5 * level,
      fosterMax: 100,
      breachRate: 2,
      att: 40 + 10 * level,
      hp: 400 + 100 * level,
      phyDef: 20 + 5 * level,
      magDef: 20 + 5 * level,
      agi: 10 + 2 * level,
    };
  }),
  { fosterConsume: 'item', upgradeConsume: 'item' },
  ['level'],
);
