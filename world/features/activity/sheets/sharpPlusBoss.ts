import { type RowOf, sheet } from '../../../game/sheet';

/** A boss has the id of the point at which he is fought. */
export default sheet<RowOf<'sharpPlusBoss'>>([{ id: 25000001, openDay: 1, warrior: 2501, elementType: 1 }], {
  id: 'pvePoint',
  warrior: 'pveWarrior',
});
