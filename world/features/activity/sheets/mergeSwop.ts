import { type RowOf, sheet } from '../../../game/sheet';
import { auraWares } from '../swopWares';

export default sheet<RowOf<'mergeSwop'>>(auraWares(10100143), { consumeItem: 'item', awards: 'item' });
