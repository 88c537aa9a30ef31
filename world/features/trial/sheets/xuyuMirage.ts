import { type RowOf, sheet } from '../../../game/sheet';

const GRADES = 5;
const STAGES = 3;
const FIRST_LEVEL = 20;

/** Three stages of the mirage, with five fights each. */
export default sheet<RowOf<'xuyuMirage'>>(
  Array.from({ length: STAGES * GRADES }, (_, i) => {
    const stage = Math.floor(i / GRADES) + 1;
    const isLast = i === STAGES * GRADES - 1;
    return { id: i + 1, stage, grade: (i % GRADES) + 1, level: FIRST_LEVEL + stage * 10, nextId: isLast ? 0 : i + 2 };
  }),
  { nextId: 'xuyuMirage' },
);
