/** From `from` by `change` after `step` of `count` steps: slow, fast, slow. */
export const sineInOut = (step: number, from: number, change: number, count: number) =>
  from + (change * (1 - Math.cos((Math.PI * step) / count))) / 2;

/** The same: fast, then slow. */
export const sineOut = (step: number, from: number, change: number, count: number) =>
  from + change * Math.sin(((Math.PI / 2) * step) / count);
