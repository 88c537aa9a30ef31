import { sheet } from '../game/sheet';

interface CounterRow {
  id: number;
  name: string;
  max: number;
  /** ms until one use comes back; 0: all come back when the cycle begins. */
  interval: number;
  /** 1: a day, 2: a week. */
  cycle: number;
  /** In jade, for one use more each; the last one repeats. */
  prices: number[];
}

export default sheet<CounterRow>([
  { id: 2000, name: '體力', max: 120, interval: 360_000, cycle: 1, prices: [50, 50, 100, 100, 200] },
  { id: 2001, name: '競技場', max: 10, interval: 0, cycle: 1, prices: [20, 30, 40, 50] },
  { id: 2002, name: '活力', max: 100, interval: 0, cycle: 1, prices: [] },
  { id: 2144, name: '每日分享寶箱', max: 1, interval: 0, cycle: 1, prices: [] },
  { id: 2145, name: '每週分享寶箱', max: 1, interval: 0, cycle: 2, prices: [] },
]);
