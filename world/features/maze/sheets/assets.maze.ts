/*
 * Turns the ready-made figure rows of the mazes into asset rows.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/figures';

export default sheet<RowOf<'assets'>>(assetsRows);
