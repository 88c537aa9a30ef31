/** All that the game takes from outside and that differs from one run to the next. */
export interface Sources {
  now(): number;
  date(): number;
  chance(): number;
  /** Where the dice stand, if that can be told and set. */
  dice?: { state: number };
  stopwatch(): number;
}

const opened = Date.now() - performance.now();
const real: Sources = {
  // Whole ms like a date: times go to the server, too.
  now: () => Math.floor(opened + performance.now()),
  date: () => Date.now(),
  chance: () => Math.random(),
  stopwatch: () => performance.now(),
};
let sources = real;

/**
 * The phone's date as the game was opened, and the ms since: for deadlines and durations, since nobody can set it. It may stand
 * still while the phone sleeps. The time of day comes from `DateUtil`.
 */
export const phoneTime = (): number => sources.now();

/** The phone's date now, by which a sleep can be told. The player may have set it. */
export const phoneDate = (): number => sources.date();

/** From 0 up to, but without, 1. */
export const chance = (): number => sources.chance();

/** Undefined for dice that only fall. */
export const dice = () => sources.dice;

/** Milliseconds of work, for what spreads itself over several frames. */
export const stopwatch = (): number => sources.stopwatch();

/**
 * A run that is to be repeated brings its own; what it leaves out stays, but the date goes with the time, and the dice with the
 * chance. Null: the real ones again.
 */
export function setSources(own: Partial<Sources> | null): void {
  sources = own
    ? { ...sources, date: own.now ?? sources.date, dice: own.chance ? undefined : sources.dice, ...own }
    : real;
}
