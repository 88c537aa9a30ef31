import { type RowOf, sheet } from '../../../game/sheet';
import { prayers } from '../swopWares';

export default sheet<RowOf<'openSwopWish'>>(prayers);
