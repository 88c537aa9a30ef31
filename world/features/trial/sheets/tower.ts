/*
 * Defines the one trial tower, which begins at floor id 1.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { TOWER } from '../towerFloors';

export default sheet<RowOf<'tower'>>([{ id: TOWER, name: '試煉塔', firstPoint: 1 }], { firstPoint: 'towerPoint' });
