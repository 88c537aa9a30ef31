import { type RowOf, sheet } from '../../../game/sheet';
import { shares } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusShare'>>(shares, { awards: 'item' });
