/*
 * Derives a row from each entry in kinds, so a new spirit is added there and not here. The album
 * awards grow with colour: 3 gives 20 jade and 500 experience, 5 gives 60 and 1500.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { EXPERIENCE, JADE, kinds } from '../kinds';

const [PHYSICAL, MAGICAL] = [1, 2];

/** Spirits that help in fights, under the numbers of their items. */
export default sheet<RowOf<'elf'>>(
  kinds.map(({ id, name, color, assets, magic, attRate }) => ({
    id,
    name,
    color,
    assets,
    attRate,
    photo: true,
    ...(magic
      ? { attType: MAGICAL, category: MAGICAL, attackDelay: 6 }
      : { attType: PHYSICAL, category: PHYSICAL, attackDelay: 4 }),
    photoAwardList: [
      { id: JADE, num: 20 * (color - 2) },
      { id: EXPERIENCE, num: 500 * (color - 2) },
    ],
  })),
  { assets: 'assets', color: 'color', photoAwardList: 'item' },
);
