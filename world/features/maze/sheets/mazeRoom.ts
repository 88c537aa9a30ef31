/*
 * Makes room rows from the level layouts that also place the points.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { roomRows } from '../levels';

export default sheet<RowOf<'mazeRoom'>>(roomRows, { maze: 'maze', defaultWeahter: 'weather' });
