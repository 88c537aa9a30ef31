/*
 * Publishes the awards for each level's sixth and twelfth floor.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { floorAwards } from '../towerFloors';

export default sheet<RowOf<'towerPointAward'>>(floorAwards, { tower: 'tower', point: 'towerPoint', award: 'item' });
