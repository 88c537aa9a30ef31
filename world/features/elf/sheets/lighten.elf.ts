/*
 * Ties one activity to the tracking feature by its id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'lighten'>>([{ id: 1900105, featureId: 1900105, activity: 6006 }]);
