import { type RowOf, sheet } from '../../../game/sheet';
import { dayAwards } from '../dayWares';

export default sheet<RowOf<'sevenDaysAward'>>([...dayAwards(1, 30), ...dayAwards(2, 30)], { awardItem: 'item' });
