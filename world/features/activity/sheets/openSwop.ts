import { type RowOf, sheet } from '../../../game/sheet';
import { auraWares } from '../swopWares';

export default sheet<RowOf<'openSwop'>>(auraWares(10100142), { consumeItem: 'item', awards: 'item' });
