import { type RowOf, sheet } from '../game/sheet';
import elves from './elf';

/** Spirits lie in the bag under their own numbers. */
export default sheet<RowOf<'item'>>(
  elves.rows.map(({ id, name, color }) => ({ id, name, color, category: 1101, desc: '戰鬥時飛來助陣的靈物。' })),
);
