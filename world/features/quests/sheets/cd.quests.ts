/*
 * Sets the counter with id 2131, for giving up quests, to a maximum of 3.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([{ id: 2131, name: '任務放棄', max: 3 }]);
