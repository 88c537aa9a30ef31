/** A mutant brings so many times as much. */
const MUTANT = 2;
/** What a thief takes, and what worms and a dry soil cost, each as a share. */
const THEFT = 0.2;
const TROUBLE = 0.15;

interface Harvest {
  /** Of a plain plot, and what the plot's level makes of it. */
  num: number;
  rate: number;
  mutate: boolean;
  thefts: number;
  /** Events that nobody has seen to. */
  troubles: number;
}

/** What a ripe plot brings its owner. Client and server share it. */
export function cropYield({ num, rate, mutate, thefts, troubles }: Harvest): number {
  const left = 1 - thefts * THEFT - troubles * TROUBLE;
  return Math.max(1, Math.round(num * rate * (mutate ? MUTANT : 1) * left));
}

/** What a thief carries home from it. */
export const loot = (num: number, mutate: boolean): number =>
  Math.max(1, Math.round(num * (mutate ? MUTANT : 1) * THEFT));
