/*
 * Publishes the boss's rank awards, with their items as references.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { bossRankAwards } from '../yamaTiers';

export default sheet<RowOf<'yamaBossAward'>>(bossRankAwards, { awards: 'item' });
