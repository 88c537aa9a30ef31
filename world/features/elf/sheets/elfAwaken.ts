import { type RowOf, sheet } from '../../../game/sheet';
import { BLOSSOM, COPPER, kinds } from '../kinds';

/** The nine stages before each awakening star. Every third one sharpens the spirit, and the last takes one of its kind. */
export default sheet<RowOf<'elfAwaken'>>(
  kinds.flatMap(({ id, awakensFrom }) =>
    Array.from({ length: awakensFrom ? 9 : 0 }, (_, i) => {
      const stage = i + 1;
      const consume = [
        { id: BLOSSOM, num: 2 + stage },
        { id: COPPER, num: 1000 * stage },
      ];
      return { elf: id, stage, att: 20 + 10 * stage, cr: stage % 3 ? 0 : 1, consume, needNum: stage === 9 ? 1 : 0 };
    }),
  ),
  { elf: 'elf', consume: 'item' },
  ['elf', 'stage'],
);
