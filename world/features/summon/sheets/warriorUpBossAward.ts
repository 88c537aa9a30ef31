import { type RowOf, sheet } from '../../../game/sheet';
import { hurtAwards } from '../warriorUpThemes';

/** What the damage of a single fight brings. */
export default sheet<RowOf<'warriorUpBossAward'>>(hurtAwards, { type: 'warriorUpType', awards: 'item' });
