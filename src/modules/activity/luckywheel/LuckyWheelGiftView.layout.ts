export { giftScreen as default } from '../giftShop';
