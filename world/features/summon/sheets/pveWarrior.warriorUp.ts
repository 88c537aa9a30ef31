import { type RowOf, sheet } from '../../../game/sheet';
import { lent } from '../warriorUpThemes';

export default sheet<RowOf<'pveWarrior'>>(lent.map(({ id, name }) => ({ id, name, level: 60, unit: id })));
