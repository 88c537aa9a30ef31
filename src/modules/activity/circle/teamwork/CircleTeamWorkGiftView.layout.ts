export { giftScreen as default } from '../../shared/giftShop';
