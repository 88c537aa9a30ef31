import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/flyers';

export default sheet<RowOf<'role'>>(roleRows);
