import { type RowOf, sheet } from '../../../game/sheet';
import { laterDemons } from '../demons';

export default sheet<RowOf<'pveWarrior'>>(
  laterDemons.map(({ warrior: id, name, level }) => ({ id, name, level, unit: id })),
);
