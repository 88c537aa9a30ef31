/** What a buyer who calls at the water pays, beside the one who waits for the player. */
const CALLER_PAYS = 2;

/** What a fish brings, in fishing coins. Client and server share it. `each`: for one 斤. */
export function fishPrice(each: number, weight: number, isCaller = false): number {
  return Math.max(1, Math.round(each * weight)) * (isCaller ? CALLER_PAYS : 1);
}

/** What a fish is worth in the contest. */
export const fishScore = (color: number, weight: number): number => color * 10 + Math.round(weight * 2);
