import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlus'>>(themes, { shareAwards: 'item' });
