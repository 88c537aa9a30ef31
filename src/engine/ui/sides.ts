export type Sides = readonly [top: number, right: number, bottom: number, left: number];

const NONE: Sides = [0, 0, 0, 0];
const known = new Map<string, Sides>();

/** Reads "top,right,bottom,left". What is left out is 0. */
export function parseSides(text: string): Sides {
  if (!text) return NONE;
  let sides = known.get(text);
  if (!sides) {
    const n = text.split(',').map((part) => Number(part) || 0);
    sides = [n[0] ?? 0, n[1] ?? 0, n[2] ?? 0, n[3] ?? 0];
    known.set(text, sides);
  }
  return sides;
}
