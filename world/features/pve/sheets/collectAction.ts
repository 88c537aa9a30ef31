import { type RowOf, sheet } from '../../../game/sheet';

/** How things are gathered. */
export default sheet<RowOf<'collectAction'>>([{ id: 1, type: 1, target: 1500, name: '割蘆芯' }]);
