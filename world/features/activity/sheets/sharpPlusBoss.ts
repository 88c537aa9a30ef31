import { type RowOf, sheet } from '../../../game/sheet';
import { bosses } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusBoss'>>(bosses, { id: 'pvePoint', assets: 'assets', skills: 'skill' });
