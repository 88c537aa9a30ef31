import { sheet } from '../../../game/sheet';
import type { MemoryRow } from '../quests';

/** Moments that places remember, in the order of the story. */
export default sheet<MemoryRow>(
  [
    { id: 1, name: '秤桿平了', pointId: 10010002, after: 10000010, awards: [{ id: 10100011, num: 300 }] },
    { id: 2, name: '磨盤停了', pointId: 10080002, after: 10000080, awards: [{ id: 10100011, num: 300 }] },
  ],
  { pointId: 'pvePoint', after: 'quests', awards: 'item' },
);
