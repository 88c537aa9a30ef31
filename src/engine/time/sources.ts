/** All that the game takes from outside and that differs from one run to the next. */
export interface Sources {
  now(): number;
  chance(): number;
  stopwatch(): number;
}

const real: Sources = { now: () => Date.now(), chance: () => Math.random(), stopwatch: () => performance.now() };
let sources = real;

/** The phone's own date in ms, for deadlines and durations. The time of day comes from `DateUtil`. */
export const phoneTime = (): number => sources.now();

/** From 0 up to, but without, 1. */
export const chance = (): number => sources.chance();

/** Milliseconds of work, for what spreads itself over several frames. */
export const stopwatch = (): number => sources.stopwatch();

/** A run that is to be repeated brings its own; what it leaves out stays. Null: the real ones again. */
export function setSources(own: Partial<Sources> | null): void {
  sources = own ? { ...sources, ...own } : real;
}
