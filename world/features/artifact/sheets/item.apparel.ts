import { type RowOf, sheet } from '../../../game/sheet';
import { apparels, WEAPON } from '../apparels';

const JADE = 10100001;

/** What activates the looks. The first step of a suit gives the weapon with the suit's number. */
export default sheet<RowOf<'item'>>(
  apparels.map(({ id: target, itemId: id, name, type, color, icon, desc }) => ({
    ...{ id, name: `${type === WEAPON ? '仙器' : '服飾'}：${name}`, color, category: 339, icon, target, desc },
    ...{ usable: true, awards: [{ id: JADE, num: 50 * color }] },
    path: type === WEAPON ? ['1#artifactDemon'] : [],
  })),
);
