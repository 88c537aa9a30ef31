import { type RowOf, sheet } from '../../../game/sheet';
import { placeAwards } from '../finalsAwards';

/** What the places in the finals bring. */
export default sheet<RowOf<'apexRankAward'>>(placeAwards(10100056), { awardItems: 'item' });
