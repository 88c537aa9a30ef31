import { type RowOf, sheet } from '../../../game/sheet';
import { lotteryInfos } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpLotteryInfo'>>(lotteryInfos, { type: 'warriorUpType', itemId: 'item' });
