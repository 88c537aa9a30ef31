import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/figures';

export default sheet<RowOf<'role'>>(roleRows);
