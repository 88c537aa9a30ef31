import { type RowOf, sheet } from '../../../game/sheet';

/** Copies that the next star takes. */
const copies = [1, 1, 1, 2, 2, 3, 0];

export default sheet<RowOf<'clanGuardStar'>>(
  [3, 4, 5].flatMap((color) =>
    copies.map((consumeSelfNum, i) => ({ color, star: i + 1, consumeSelfNum, factor: 1 + 0.25 * i })),
  ),
  {},
  ['color', 'star'],
);
