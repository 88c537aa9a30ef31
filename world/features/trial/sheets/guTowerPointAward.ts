/*
 * Publishes the star awards, tying each to its floor and its items.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { starAwards } from '../guFloors';

export default sheet<RowOf<'guTowerPointAward'>>(starAwards, { floor: 'guTower', awards: 'item' });
