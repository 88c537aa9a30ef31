import { type RowOf, sheet } from '../../../game/sheet';
import { dayGifts } from '../dayWares';

export default sheet<RowOf<'sevenDaysGift'>>([...dayGifts(1, 7), ...dayGifts(2, 7)], {
  awardItem: 'item',
  consumeItem: 'item',
});
