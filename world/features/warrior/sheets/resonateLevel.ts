import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 20;
const AURA = 10100151;

/** Each has all that the levels up to it add, and the cost of leaving it. The first adds nothing. */
export default sheet<RowOf<'resonateLevel'>>(
  Array.from({ length: HIGHEST }, (_, gained) => {
    const level = gained + 1;
    const costs = [
      { id: AURA, num: 200 * level },
      { id: COPPER, num: 5000 * level },
    ];
    return {
      level,
      consumeList: level < HIGHEST ? costs : [],
      hp: 150 * gained,
      att: 15 * gained,
      phyDef: 8 * gained,
      magDef: 8 * gained,
      agi: 2 * gained,
      absDmg: 3 * gained,
    };
  }),
  { consumeList: 'item' },
  ['level'],
);
