import { type RowOf, sheet } from '../../../game/sheet';
import { bossAwards } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusBossAward'>>(bossAwards, { boss: 'sharpPlusBoss', awards: 'item' });
