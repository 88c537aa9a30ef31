import type { Point } from '@/engine';

type Place = Pick<Point, 'x' | 'y'>;

/** Where a fish has just taken the hook, the rod is pulled down within a few ticks. */
const PULLED: readonly Place[] = [
  { x: 414, y: 550 },
  { x: 470, y: 595 },
  { x: 513, y: 675 },
  { x: 514, y: 729 },
];

/**
 * Where the tip of the fisherman's rod is, in the middle 720 × 1280 of the stage, by the ticks of his action. He is drawn to these
 * places. Null while no line hangs from the rod.
 */
export const rodTip: Record<string, (tick: number) => Place> = {
  daijidonghua(tick) {
    const x = tick < 30 ? 414 - 0.8 * tick : 390 + 0.8 * (tick - 29);
    return { x, y: 263 + (16 / 23) * x };
  },
  doudongdonghua: (tick) => PULLED[Math.min(tick, 3)],
  doudongdonghua1(tick) {
    const x = tick < 7 ? 517.25 - 5.89 * tick : 440.64 + 5.89 * tick;
    return { x, y: 1.43 * x - 11 };
  },
};
