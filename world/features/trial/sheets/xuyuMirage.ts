/*
 * Chains the mirages by id, with nextId 0 where none follows, and puts the guard's point in place
 * of the guard.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { mirageOf, mirages } from '../mirages';

export default sheet<RowOf<'xuyuMirage'>>(
  mirages.map(({ guard, ...mirage }) => ({
    ...mirage,
    pointId: guard.point,
    nextId: mirageOf(mirage.id + 1)?.id ?? 0,
  })),
  { nextId: 'xuyuMirage', pointId: 'pvePoint', awards: 'item' },
);
