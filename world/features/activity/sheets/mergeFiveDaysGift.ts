import { type RowOf, sheet } from '../../../game/sheet';
import { dayGifts } from '../dayWares';

export default sheet<RowOf<'mergeFiveDaysGift'>>(dayGifts(1, 5), { awardItem: 'item', consumeItem: 'item' });
