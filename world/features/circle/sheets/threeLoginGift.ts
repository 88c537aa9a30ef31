import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

export default sheet<RowOf<'threeLoginGift'>>(
  [
    { id: 1, day: 1, awards: [goods(32000002, 10), tokens(60), copper(20_000)] },
    { id: 2, day: 2, awards: [goods(32400011, 5), tokens(80), jade(60), copper(30_000)] },
    { id: 3, day: 3, awards: [goods(32000003, 5), goods(34000021, 2), tokens(120), jade(120)] },
  ],
  { awards: 'item' },
);
