import type { SheetFile } from '../../../game/sheet';
import { FRAMES, HEADS } from '../goods';

/** Heads and frames lead to 節慶兌換, which has them all. */
export default (() => ({
  rows: [],
  refs: {},
  more: [...HEADS, ...FRAMES].map((id) => ({ id, path: ['1#festivalExchange'] })),
})) satisfies SheetFile;
