/*
 * Ties moments of the story to points on the map: each row names a place, the quest after which
 * its moment belongs there, and a reward.
 */
import { sheet } from '../../../game/sheet';
import type { MemoryRow } from '../quests';

/**
 * One array shared by all three rows, so changing it in place would change every reward.
 */
const awards = [{ id: 10100011, num: 300 }];

/** Moments that places remember, in the order of the story. */
export default sheet<MemoryRow>(
  [
    {
      id: 1,
      name: '秤桿平了',
      pointId: 10010002,
      after: 10000010,
      lived: true,
      awards,
      desc: '秤了一輩子，頭一回秤到沒有份量的東西。',
    },
    { id: 2, name: '磨盤停了', pointId: 10080002, after: 10000080, awards, desc: '他放下拳頭，才聽見谷裡有風。' },
    { id: 3, name: '蓑衣織完了', pointId: 10010003, after: 20000021, awards, desc: '風往岸上吹，有人要回來了。' },
  ],
  { pointId: 'pvePoint', after: 'quests', awards: 'item' },
);
