import { type RowOf, sheet } from '../../../game/sheet';

const [HUNT_COIN, FARM_COIN, FISH_COIN] = [10100025, 10100028, 10100029];

/** The careers' traders. */
export default sheet<RowOf<'shopGroup'>>([
  { id: 15, name: '漁家', featureId: 10030601, resId: FISH_COIN },
  { id: 16, name: '獵戶', featureId: 10030602, resId: HUNT_COIN },
  { id: 18, name: '種子鋪', featureId: 10030603, resId: FARM_COIN },
  { id: 19, name: '農家', featureId: 10030603, resId: FARM_COIN },
]);
