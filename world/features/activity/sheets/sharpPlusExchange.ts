import { type RowOf, sheet } from '../../../game/sheet';
import { exchanges } from '../sharpPlusThemes';

export default sheet<RowOf<'sharpPlusExchange'>>(exchanges, { award: 'item', consumeList: 'item' });
