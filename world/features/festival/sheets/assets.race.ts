/*
 * Turns the asset rows kept with the racers' art into a sheet.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/racers';

export default sheet<RowOf<'assets'>>(assetsRows);
