import { type RowOf, sheet } from '../../../game/sheet';
import { logins } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpLogin'>>(logins, { type: 'warriorUpType', awardItems: 'item' });
