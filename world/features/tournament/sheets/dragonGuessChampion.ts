import { type RowOf, sheet } from '../../../game/sheet';
import { guessOptions } from '../finalsAwards';

/** How the champion is guessed. */
export default sheet<RowOf<'dragonGuessChampion'>>(guessOptions(10100054), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
