import { INN_COPPER } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';
import { dishes } from '../plan';

const TOP = 5;

/** A dish gets quicker with each level, and dearer. */
export default sheet<RowOf<'recipes'>>(
  dishes.flatMap(({ name, innLevel }, i) =>
    Array.from({ length: TOP }, (_, n) => ({
      type: i + 1,
      level: n + 1,
      name,
      innLevel: Math.min(10, innLevel + n),
      cookTime: 5000 + i * 400 - n * 500,
      eatTime: 7500 + i * 200 - n * 400,
      currency: Math.round((20 + i * 8) * (1 + n / 4)),
      ...(n + 1 < TOP && { consume: [{ id: INN_COPPER, num: (150 + 60 * i) * (n + 1) ** 2 }] }),
    })),
  ),
  { consume: 'item' },
  ['type', 'level'],
);
