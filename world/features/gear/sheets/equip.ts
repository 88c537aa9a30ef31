import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import gear from './item.gear';

/** What a piece of each line adds at grade 1. */
const lines: RowOf<'equip'>[] = [
  { hp: 120, magDef: 12 },
  { hp: 200, phyDef: 12 },
  { agi: 6, luck: 6 },
  { phyAtt: 30, magAtt: 30 },
  { hp: 160, absDmg: 6 },
  { agi: 10, phyDef: 6 },
];

/** The equipment. Each grade is half as strong again as the one before. */
export default sheet<RowOf<'equip'>>(
  gear.rows
    .filter(({ category = 0 }) => category > 600 && category < 610)
    .map(({ id = 0, category = 0, grade = 1, forgeResult }) => {
      const type = category - 600;
      const attributes = Object.entries(lines[type - 1]).map(([key, value]) => [
        key,
        Math.round(Number(value) * 1.5 ** (grade - 1)),
      ]);
      const material = 33600001 + 2 * (grade - 1);
      return {
        id,
        type,
        strengthenMax: 10 * grade,
        forgeConsumes: forgeResult
          ? [
              { id: type % 2 ? material : material + 1, num: 5 * grade },
              { id: COPPER, num: 1000 * grade },
            ]
          : [],
        ...Object.fromEntries(attributes),
      };
    }),
  { id: 'item', forgeConsumes: 'item' },
);
