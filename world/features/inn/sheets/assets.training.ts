import { type RowOf, sheet } from '../../../game/sheet';
import { assetsRows } from '../art/training';

export default sheet<RowOf<'assets'>>(assetsRows);
