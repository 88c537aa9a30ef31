/** Turns the share of time that has passed into the share of the way. */
export type Ease = (t: number) => number;

const BACK = 1.70158;

const backIn: Ease = (t) => t * t * ((BACK + 1) * t - BACK);

const bounceOut: Ease = (t) => {
  const fall = (middle: number, height: number) => 7.5625 * (t - middle) ** 2 + height;
  if (t < 1 / 2.75) return fall(0, 0);
  if (t < 2 / 2.75) return fall(1.5 / 2.75, 0.75);
  if (t < 2.5 / 2.75) return fall(2.25 / 2.75, 0.9375);
  return fall(2.625 / 2.75, 0.984375);
};

export const Ease = {
  linear: (t: number) => t,
  sineIn: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  quadOut: (t: number) => 1 - (1 - t) ** 2,
  cubicIn: (t: number) => t ** 3,
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  strongInOut: (t: number) => (t < 0.5 ? 16 * t ** 5 : 1 - 16 * (1 - t) ** 5),
  circOut: (t: number) => Math.sqrt(1 - (1 - t) ** 2),
  expoOut: (t: number) => (t >= 1 ? 1 : 1 - 2 ** (-10 * t)),
  backIn,
  /** Shoots a tenth beyond the end and comes back. */
  backOut: (t: number) => 1 - backIn(1 - t),
  bounceOut,
};
