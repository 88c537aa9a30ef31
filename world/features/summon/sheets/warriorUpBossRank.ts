import { type RowOf, sheet } from '../../../game/sheet';
import { rankAwards } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpBossRank'>>(rankAwards, { type: 'warriorUpType', awards: 'item' });
