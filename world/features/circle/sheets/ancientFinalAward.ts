import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';
import { goods, jade, tokens } from '../goods';

const SPIRIT = 110100003;

/** The prizes of the dig: the player sets one for each floor. */
export default sheet<RowOf<'ancientFinalAward'>>(
  [
    { floor: 1, awardItem: jade(1200) },
    { floor: 1, awardItem: goods(34000021, 5) },
    { floor: 1, awardItem: tokens(600) },
    { floor: 1, awardItem: goods(SPIRIT, 1) },
    { floor: 1, awardItem: goods(32400012, 20) },
    { floor: 1, awardItem: goods(34000020, 8) },
    { floor: 3, awardItem: goods(cardOf(227), 1) },
    { floor: 3, awardItem: goods(140100001, 1) },
    { floor: 3, awardItem: jade(4000) },
  ].map((prize, i) => ({ id: i + 1, ...prize })),
  { awardItem: 'item' },
);
