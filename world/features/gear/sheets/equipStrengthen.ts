import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 60;
/** What each level adds, by the type of the equipment. */
const gains: RowOf<'equipStrengthen'>[] = [
  { magDef: 2 },
  { hp: 30 },
  { luck: 1 },
  { phyAtt: 4, magAtt: 4 },
  { hp: 25 },
  { phyDef: 2 },
];

/** What strengthening has added at each level, and the price of one more. */
export default sheet<RowOf<'equipStrengthen'>>(
  gains.flatMap((gain, i) =>
    Array.from({ length: HIGHEST + 1 }, (_, level) => ({
      type: i + 1,
      level,
      consumeList: level < HIGHEST ? [{ id: COPPER, num: 200 + 100 * level }] : [],
      ...Object.fromEntries(Object.entries(gain).map(([key, value]) => [key, Number(value) * level])),
    })),
  ),
  { consumeList: 'item' },
  ['type', 'level'],
);
