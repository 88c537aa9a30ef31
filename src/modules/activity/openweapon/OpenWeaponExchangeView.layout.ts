import { activityScreen } from '@/component/layout';
import { FLOOR_SHOP, floorShopParts } from '../shared/floorShop';

export default activityScreen({ height: FLOOR_SHOP }, floorShopParts);
