import { type RowOf, sheet } from '../../../game/sheet';
import levels from './dragonWarriorEquip';

/** Lent partners are equipped alike in both tournaments. */
export default sheet<RowOf<'apexWarriorEquip'>>(
  levels.rows.map((level) => ({ ...level })),
  {},
  ['level'],
);
