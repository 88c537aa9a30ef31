import { type RowOf, sheet } from '../../../game/sheet';
import { guessOptions } from '../finalsAwards';

/** How the champion is guessed. */
export default sheet<RowOf<'battleGuessChampion'>>(guessOptions(10100052), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
