import { type RowOf, sheet } from '../../../game/sheet';
import { queuePlace, SKIN } from '../plan';

export default sheet<RowOf<'innQueue'>>(
  Array.from({ length: 9 }, (_, i) => ({ id: i + 1, skin: SKIN, order: i + 1, dir: 6, ...queuePlace(i + 1) })),
);
