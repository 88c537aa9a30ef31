import { type RowOf, sheet } from '../../../game/sheet';

/** What all stars together give every hero. */
export default sheet<RowOf<'guTotalStar'>>(
  [3, 6, 10, 15, 20, 26, 33, 41, 50].map((star, i) => {
    const step = i + 1;
    return { star, att: 30 * step, phyDef: 12 * step, magDef: 12 * step, hp: 400 * step };
  }),
  {},
  ['star'],
);
