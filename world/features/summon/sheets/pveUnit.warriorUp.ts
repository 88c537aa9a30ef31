import { type RowOf, sheet } from '../../../game/sheet';
import { lent } from '../warriorUpThemes';

export default sheet<RowOf<'pveUnit'>>(
  lent.map(({ id, name, assets }, i) => ({ id, name, assets, elementType: 1 + (i % 5) })),
);
