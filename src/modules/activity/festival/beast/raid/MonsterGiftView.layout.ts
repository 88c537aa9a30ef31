export { giftPage as default } from '../../../shared/giftShop';
