import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/farmFigures';

export default sheet<RowOf<'role'>>(roleRows);
