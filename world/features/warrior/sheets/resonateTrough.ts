import { type RowOf, sheet } from '../../../game/sheet';

const AURA = 10100151;

/** The first comes with the platform. */
export default sheet<RowOf<'resonateTrough'>>(
  [0, 500, 1000, 2000, 4000, 8000].map((num, i) => ({ id: i + 1, consumeList: num ? [{ id: AURA, num }] : [] })),
  { consumeList: 'item' },
);
