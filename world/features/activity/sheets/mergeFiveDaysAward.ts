import { type RowOf, sheet } from '../../../game/sheet';
import { dayAwards } from '../dayWares';

export default sheet<RowOf<'mergeFiveDaysAward'>>(dayAwards(1, 20), { awardItem: 'item' });
