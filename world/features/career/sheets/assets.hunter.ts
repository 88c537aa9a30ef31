/*
 * Passes the hunting figures on unchanged as `assets` rows.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/huntFigures';

export default sheet<RowOf<'assets'>>(assetsRows);
