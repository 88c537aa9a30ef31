export { floorShopPage as default } from './floorShop';
