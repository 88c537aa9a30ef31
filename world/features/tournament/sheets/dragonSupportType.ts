import { type RowOf, sheet } from '../../../game/sheet';
import { cheerOptions } from '../finalsAwards';

/** How a finalist is cheered. */
export default sheet<RowOf<'dragonSupportType'>>(cheerOptions(10100054), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
