/*
 * Holds one row, whose award is 50 of item 10100001.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'versionForeshow'>>([{ id: 1, versionHornId: 1, awards: [{ id: 10100001, num: 50 }] }], {
  awards: 'item',
});
