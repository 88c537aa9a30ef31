// How the pets of a race move. The server counts with it, too.

/** From the start line to the finish. */
export const TRACK_LENGTH = 7000;

/** No skill slows a pet further. */
const SLOWEST = 45;

/** What acts on a pet for a time. The rate is added to 1, and may be below 0. */
export interface Pace {
  startTime: number;
  endTime: number;
  rate: number;
}

export interface Progress {
  moved: number;
  /** 0 until it has arrived. */
  finishTime: number;
}

/** Units a second. */
export function speedAt(speed: number, paces: readonly Pace[], time: number): number {
  const rates = paces.filter(({ startTime, endTime }) => startTime <= time && time < endTime);
  // The server may leave out a rate of 0.
  return Math.max(SLOWEST, speed * rates.reduce((sum, { rate = 0 }) => sum + rate, 1));
}

/** How far a pet has come at the time `to`, when it had come so far at the time `from`. */
export function advance(speed: number, paces: readonly Pace[], moved: number, from: number, to: number): Progress {
  const edges = paces
    .flatMap(({ startTime, endTime }) => [startTime, endTime])
    .filter((time) => time > from && time < to);
  let [place, begin] = [moved, from];
  for (const end of [...edges.sort((a, b) => a - b), to]) {
    const pace = speedAt(speed, paces, begin) / 1000;
    const arrival = begin + (TRACK_LENGTH - place) / pace;
    if (arrival <= end) return { moved: TRACK_LENGTH, finishTime: arrival };
    place += pace * Math.max(0, end - begin);
    begin = end;
  }
  return { moved: place, finishTime: 0 };
}
