import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/training';

export default sheet<RowOf<'role'>>(roleRows);
