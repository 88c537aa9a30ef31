import { type RowOf, sheet } from '../../../game/sheet';
import { allGuards } from '../allGuards';
import { warriorsOf } from '../swordStages';

/** His men are of his kind. */
export default sheet<RowOf<'pveWarrior'>>(
  allGuards.flatMap(({ point, name, level }) => warriorsOf(point).map((id) => ({ id, name, level, unit: point }))),
);
