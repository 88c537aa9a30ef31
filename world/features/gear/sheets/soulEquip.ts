import { type RowOf, sheet } from '../../../game/sheet';
import gear from './item.gear';

/** What the piece of each slot adds in the lowest quality. */
const slots: RowOf<'soulEquip'>[] = [{ phyAtt: 60, magAtt: 60 }, { hp: 800 }, { phyDef: 30, magDef: 30 }, { agi: 12 }];

/** Soul equipment and its sets. */
export default sheet<RowOf<'soulEquip'>>(
  gear.rows
    .filter(({ category = 0 }) => category > 1500 && category < 1510)
    .map(({ id = 0, category = 0, color = 4 }) => ({
      id,
      type: Math.floor((id % 100) / 10),
      ...Object.fromEntries(
        Object.entries(slots[category - 1501]).map(([key, value]) => [key, Number(value) * (color - 3)]),
      ),
    })),
  { id: 'item', type: 'soulEquipSuit' },
);
