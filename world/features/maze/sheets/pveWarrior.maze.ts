/*
 * Makes one level 9 warrior for each unit, under the same id.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import units from './pveUnit.maze';

export default sheet<RowOf<'pveWarrior'>>(units.rows.map(({ id, name }) => ({ id, name, level: 9, unit: id })));
