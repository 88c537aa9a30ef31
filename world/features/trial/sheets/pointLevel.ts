/*
 * Publishes the tower's level rows; dialogueId is 0 where a level has none.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { levelRows } from '../towerFloors';

export default sheet<RowOf<'pointLevel'>>(levelRows, { dialogueId: 'dialogue' });
