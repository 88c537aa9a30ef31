/*
 * Sets limits and price steps for shop refreshes, challenges and giving up.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2095, name: '迷宮商店刷新', prices: [20, 40, 60, 80] },
  { id: 2130, name: '迷宮挑戰', max: 5, prices: [30, 60, 90], show: true, feature: 7002 },
  { id: 2131, name: '迷宮放棄', max: 3 },
]);
