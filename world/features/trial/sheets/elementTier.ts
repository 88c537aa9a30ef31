/*
 * Turns the tiers of the elements into sheet rows; each weight in riot becomes an object of its
 * own under buff.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { tiers } from '../elements';

export default sheet<RowOf<'elementTier'>>(
  tiers.map(({ id, isBig, passAwards, allAwards, riot }) => ({
    id,
    bigAward: isBig,
    buff: riot.map((weight) => ({ weight })),
    passAwardItems: passAwards,
    allAwardItems: allAwards,
  })),
  { passAwardItems: 'item', allAwardItems: 'item' },
);
