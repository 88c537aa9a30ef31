import type { List, Sprite } from '@/engine';

/** One of the heavy moments of the game, built from made pictures. */
export interface Scene {
  root: Sprite;
  /** Runs with each picture. */
  frame?(ms: number): void;
  /** Single calls that have a limit of their own, by what they do. Each gives the ms that it took. */
  calls?: Record<string, { limit: number; run(): number }>;
}

/** Numbers that look like chance and are the same in every run. */
export function dice(seed = 1): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (state * 48271) % 2147483647;
    return (state / 2147483647) * below;
  };
}

export function timed(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Scrolls from one end to the other in so many ms, and back. */
export function toAndFro({ vScrollBar: bar }: Pick<List, 'vScrollBar'>, oneWay: number): (ms: number) => void {
  let time = 0;
  return (ms) => {
    time += ms;
    const way = (time / oneWay) % 2;
    bar!.value = bar!.max * (way < 1 ? way : 2 - way);
  };
}
