import { MINUTE } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';

/** How often players may do something. Without an interval all uses come back when the day or the week begins. */
export default sheet<RowOf<'cd'>>([
  { id: 2000, name: '體力', max: 120, interval: 5 * MINUTE, prices: [50, 50, 100, 100, 200] },
]);
