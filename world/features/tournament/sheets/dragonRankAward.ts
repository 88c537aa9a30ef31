import { type RowOf, sheet } from '../../../game/sheet';
import { placeAwards } from '../finalsAwards';

/** What the places in the finals bring. */
export default sheet<RowOf<'dragonRankAward'>>(placeAwards(10100054), { awardItems: 'item' });
