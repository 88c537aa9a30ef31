import { type RowOf, sheet } from '../../../game/sheet';
import { laterDemons } from '../demons';

export default sheet<RowOf<'pveUnit'>>(
  laterDemons.map(({ warrior: id, name, assets }, i) => ({ id, name, assets, elementType: 1 + (i % 5) })),
);
