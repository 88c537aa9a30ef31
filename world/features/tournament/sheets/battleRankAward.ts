import { type RowOf, sheet } from '../../../game/sheet';
import { placeAwards } from '../finalsAwards';

/** What the places in the finals bring. */
export default sheet<RowOf<'battleRankAward'>>(placeAwards(10100052), { awardItems: 'item' });
