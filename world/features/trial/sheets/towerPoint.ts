/*
 * Turns the floors into a chain of rows. The guard shrinks to his point's id, and the 48th floor's
 * nextPoint is 0.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { floorOf, floors, TOWER } from '../towerFloors';

export default sheet<RowOf<'towerPoint'>>(
  floors.map(({ guard, ...floor }) => ({
    ...floor,
    tower: TOWER,
    nextPoint: floorOf(floor.id + 1)?.id ?? 0,
    pointId: guard.point,
  })),
  { level: 'pointLevel', nextPoint: 'towerPoint', pointId: 'pvePoint', award: 'item' },
);
