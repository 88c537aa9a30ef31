/*
 * Turns the asset rows kept with the flyers' art into a sheet.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/flyers';

export default sheet<RowOf<'assets'>>(assetsRows);
