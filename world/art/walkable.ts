/** Where one can walk in a painting, as the convex areas that the client finds its ways on. */
import type { Point } from './draw';

/** A part of the ground of any shape. Where patches lie on each other, the later one counts. */
export interface Patch {
  outline: Point[];
  free: boolean;
}

type Edge = [top: Point, bottom: Point];

interface Area {
  left: Edge;
  right: Edge;
  top: number;
  bottom: number;
}

export const box = (left: number, top: number, right: number, bottom: number): Point[] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

export function isInside(outline: Point[], x: number, y: number): boolean {
  let inside = false;
  for (let i = 0, a = outline.at(-1)!; i < outline.length; a = outline[i++]) {
    const b = outline[i];
    if (a[1] > y !== b[1] > y && x < xAt([a, b], y)) inside = !inside;
  }
  return inside;
}

export const isFree = (patches: Patch[], x: number, y: number): boolean =>
  patches.findLast(({ outline }) => isInside(outline, x, y))?.free ?? false;

/** Cuts the free ground into rows at every corner; what lies between the same two edges stays one area. */
export function freeAreas(patches: Patch[]): number[][] {
  const edges = patches.flatMap(({ outline }) => edgesOf(outline));
  const corners = edges.flatMap((edge, i) => [edge[0][1], edge[1][1], ...crossings(edge, edges.slice(i + 1))]);
  const cuts = [...new Set(corners)].sort((a, b) => a - b);
  const areas: Area[] = [];
  for (let i = 1; i < cuts.length; i++) {
    const [top, bottom] = [cuts[i - 1], cuts[i]];
    for (const [left, right] of freeStretches(patches, edges, (top + bottom) / 2)) {
      const above = areas.find((area) => area.left === left && area.right === right && area.bottom === top);
      if (above) above.bottom = bottom;
      else areas.push({ left, right, top, bottom });
    }
  }
  return areas.map(cornersOf).filter((area) => area.length >= 6);
}

const xAt = ([a, b]: Edge, y: number) => a[0] + ((b[0] - a[0]) * (y - a[1])) / (b[1] - a[1]);

const edgesOf = (outline: Point[]): Edge[] =>
  outline.flatMap((a, i): Edge[] => {
    const b = outline[(i + 1) % outline.length];
    return a[1] === b[1] ? [] : [a[1] < b[1] ? [a, b] : [b, a]];
  });

/** The heights at which an edge crosses others, in whole pixels: thinner rows would be no ground for anybody. */
const crossings = (edge: Edge, others: Edge[]): number[] =>
  others.flatMap((other) => {
    const [top, bottom] = [Math.max(edge[0][1], other[0][1]), Math.min(edge[1][1], other[1][1])];
    const [above, below] = [top, bottom].map((y) => xAt(edge, y) - xAt(other, y));
    return top < bottom && above * below < 0 ? Math.round(top + ((bottom - top) * above) / (above - below)) : [];
  });

/** The edges between which the ground is free at a height. */
function freeStretches(patches: Patch[], edges: Edge[], y: number): [Edge, Edge][] {
  const row = edges.filter(([a, b]) => a[1] < y && b[1] > y).sort((a, b) => xAt(a, y) - xAt(b, y));
  const stretches: [Edge, Edge][] = [];
  for (let i = 1; i < row.length; i++) {
    if (!isFree(patches, (xAt(row[i - 1], y) + xAt(row[i], y)) / 2, y)) continue;
    const before = stretches.at(-1);
    if (before?.[1] === row[i - 1]) before[1] = row[i];
    else stretches.push([row[i - 1], row[i]]);
  }
  return stretches;
}

/** Clockwise. Where its edges meet it has three corners. */
function cornersOf({ left, right, top, bottom }: Area): number[] {
  const ends = (y: number) => {
    const [from, to] = [left, right].map((edge) => Math.round(xAt(edge, y)));
    return (from < to ? [from, to] : [from]).map((x) => [x, y]);
  };
  return [...ends(top), ...ends(bottom).reverse()].flat();
}
