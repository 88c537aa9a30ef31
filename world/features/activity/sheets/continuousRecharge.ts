import { type RowOf, sheet } from '../../../game/sheet';

/** Awards for paying on days in a row. This world offers none. */
export default sheet<RowOf<'continuousRecharge'>>([], { awardItems: 'item' });
