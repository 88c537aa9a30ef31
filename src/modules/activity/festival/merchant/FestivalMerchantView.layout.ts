import { FLOOR_SHOP, floorShopParts } from '../../shared/floorShop';
import { festivalPage } from '../festivalPage';

export default festivalPage(FLOOR_SHOP, floorShopParts);
