import { type RowOf, sheet } from '../../../game/sheet';
import units from './pveUnit.forest';

export default sheet<RowOf<'pveWarrior'>>(
  units.rows.map(({ id = 0, name }) => ({ id, name, unit: id, level: id > 2320 ? 80 : 60 })),
);
