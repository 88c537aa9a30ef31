import { ClientConfig } from '@/conf/ClientConfig';
import { Polygon } from '@/engine';

/** A cell, and the middle of the plot in it. */
export const CELL = { width: 290, height: 190, x: 145, y: 83 };

/** Half of a plot's diamond in its picture, and half of the step to the next one: between two plots there is a path. */
const [HALF, RISE] = [114, 74];
const ACROSS = 118;
const FIRST = { x: 360, y: 742 };
/** Half of the step downwards on the lowest stage, and how much more the tallest has room for. */
const [DOWN, MORE] = [91, 21];
const PATH = 4;
/** Three by three, seen from a corner: how many plots stand in each row. */
const ROWS = [1, 2, 3, 2, 1];

const down = () => DOWN + MORE * ClientConfig.heightShare;

/** How much higher than its picture a plot stands on this stage. */
export const stretch = () => (down() - PATH) / RISE;

/** The middle of each plot on the picture, by its number − 1. */
export const placePlots = () =>
  ROWS.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => ({
      x: FIRST.x + (2 * i - count + 1) * ACROSS,
      y: FIRST.y + row * down(),
    })),
  );

/** The trodden ground under all plots. */
export function placeGround() {
  const [half, high] = [3 * ACROSS + 18, 3 * down() + 14];
  return { x: FIRST.x - half, y: FIRST.y + 2 * down() - high, width: 2 * half, height: 2 * high };
}

/** What of a cell takes taps. */
export function outline(): Polygon {
  const rise = down() - PATH;
  return new Polygon([
    ...[CELL.x, CELL.y - rise, CELL.x + HALF, CELL.y],
    ...[CELL.x, CELL.y + rise, CELL.x - HALF, CELL.y],
  ]);
}
