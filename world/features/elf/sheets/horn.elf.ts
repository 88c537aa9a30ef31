/*
 * The announcement that the rare eggs point to by its id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'horn'>>([{ id: 3801, content: '<#g>{0}<#n>循圖而至，敲出了{1}！', horn: true }]);
