export { giftPage as default } from './giftShop';
