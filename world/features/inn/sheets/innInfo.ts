import { type RowOf, sheet } from '../../../game/sheet';

/** The inn's levels, each with the experience that leads to the next. */
export default sheet<RowOf<'innInfo'>>(
  Array.from({ length: 10 }, (_, i) => ({ level: i + 1, exp: 200 * (i + 1) ** 2, yaoheTime: 3000 })),
  { consumes: 'item' },
  ['level'],
);
