import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'carrySword'>>([1, 2, 3].map((id) => ({ id, days: [3 * id - 2, 3 * id] })));
