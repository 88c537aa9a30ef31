import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/machines';

export default sheet<RowOf<'role'>>(roleRows);
