/*
 * Publishes the floors of guFloors as they are, without references to other sheets.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { guFloors } from '../guFloors';

export default sheet<RowOf<'guTower'>>(guFloors);
