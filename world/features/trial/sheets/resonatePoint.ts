import { type RowOf, sheet } from '../../../game/sheet';
import { pointIds, pointOf } from '../resonanceTower';

/** The fights of the resonance arena. */
export default sheet<RowOf<'resonatePoint'>>(pointIds.map(pointOf), { floorId: 'resonatePointFloor' });
