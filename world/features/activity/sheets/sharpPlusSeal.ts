import { type RowOf, sheet } from '../../../game/sheet';
import { seals } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusSeal'>>(seals);
