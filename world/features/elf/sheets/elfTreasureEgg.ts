import { type RowOf, sheet } from '../../../game/sheet';
import { BLOSSOM, EXPERIENCE, kinds } from '../kinds';

const RARE_FROM = 5;
const RARE_HORN = 3801;

/** An egg for each kind of spirit, and two that hold something else. The rare ones burst early and are announced. */
export default sheet<RowOf<'elfTreasureEgg'>>(
  [
    ...kinds.map(({ id, color }, i) => ({
      id: i + 1,
      award: { id, num: 1 },
      ...(color >= RARE_FROM ? { effectType: 2, hornid: RARE_HORN } : { effectType: 1 }),
    })),
    { id: 21, award: { id: EXPERIENCE, num: 800 }, effectType: 1 },
    { id: 22, award: { id: BLOSSOM, num: 6 }, effectType: 1 },
  ],
  { award: 'item', hornid: 'horn' },
);
