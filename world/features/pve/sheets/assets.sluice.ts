/*
 * Offers the rows made in art/machines as rows of the assets sheet.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/machines';

export default sheet<RowOf<'assets'>>(assetsRows);
