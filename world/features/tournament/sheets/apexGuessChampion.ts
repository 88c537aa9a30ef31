import { type RowOf, sheet } from '../../../game/sheet';
import { guessOptions } from '../finalsAwards';

/** How the champion is guessed. */
export default sheet<RowOf<'apexGuessChampion'>>(guessOptions(10100056), {
  consumeItem: 'item',
  winAward: 'item',
  loseAward: 'item',
});
