import { type RowOf, sheet } from '../../../game/sheet';
import { cheerOptions } from '../finalsAwards';

/** How a finalist is cheered. */
export default sheet<RowOf<'supportType'>>(cheerOptions(10100052), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
