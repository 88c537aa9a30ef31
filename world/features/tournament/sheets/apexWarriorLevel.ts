import { type RowOf, sheet } from '../../../game/sheet';
import levels from './dragonWarriorLevel';

/** Lent partners learn alike in both tournaments. */
export default sheet<RowOf<'apexWarriorLevel'>>(levels.rows.map((level) => ({ ...level })));
