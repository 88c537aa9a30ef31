/*
 * Publishes the mirage's stage awards, tied to their mirage and items.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { stageAwards } from '../mirages';

export default sheet<RowOf<'xuyuMirageAward'>>(stageAwards, { point: 'xuyuMirage', award: 'item' });
