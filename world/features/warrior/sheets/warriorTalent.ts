import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 40;
const AURA = 10100151;

/** Talent levels, alike for the three roles. */
export default sheet<RowOf<'warriorTalent'>>(
  [1, 2, 3].flatMap((type) =>
    Array.from({ length: HIGHEST }, (_, i) => {
      const level = i + 1;
      return {
        type,
        level,
        exp: 100 * level,
        consumes: [{ id: AURA, num: 10 * level }],
        consumeList: [{ id: COPPER, num: 2000 * level }],
        warriorLevelReq: 10 + 2 * level,
        warriorStarReq: Math.min(10, Math.ceil(level / 4)),
        hp: 240 * level,
        att: 24 * level,
        phyDef: 12 * level,
        magDef: 12 * level,
      };
    }),
  ),
  { consumes: 'item', consumeList: 'item' },
  ['type', 'level'],
);
