import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/racers';

export default sheet<RowOf<'role'>>(roleRows);
