import { type RowOf, sheet } from '../../../game/sheet';

/** Awards for what is paid on one day. This world offers none. */
export default sheet<RowOf<'todayFirstRecharge'>>([], { awards: 'item' });
