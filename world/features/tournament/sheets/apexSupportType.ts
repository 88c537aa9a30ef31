import { type RowOf, sheet } from '../../../game/sheet';
import { cheerOptions } from '../finalsAwards';

/** How a finalist is cheered. */
export default sheet<RowOf<'apexSupportType'>>(cheerOptions(10100056), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
