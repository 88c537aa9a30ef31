import { type RowOf, sheet } from '../../../game/sheet';
import { roleRows } from '../art/huntFigures';

export default sheet<RowOf<'role'>>(roleRows);
