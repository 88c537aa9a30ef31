/*
 * Passes the farm figures on unchanged as `assets` rows.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/farmFigures';

export default sheet<RowOf<'assets'>>(assetsRows);
