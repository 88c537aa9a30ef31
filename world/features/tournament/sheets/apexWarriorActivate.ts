import { type RowOf, sheet } from '../../../game/sheet';
import activations from './dragonWarriorActivate';

/** Lent partners gain alike in both tournaments. */
export default sheet<RowOf<'apexWarriorActivate'>>(activations.rows.map((one) => ({ ...one })));
