import { Polygon } from '@/engine';

/** The farm's picture is as high as the tallest stage. */
export const FIELD = { width: 720, height: 1580 };
/** A cell, and the middle of the plot in it. */
export const CELL = { width: 290, height: 190, x: 145, y: 83 };

/** Half of a plot's diamond, and of the step to the next one: between two plots there is always a path. */
const [HALF, RISE] = [114, 74];
const [ACROSS, DOWN] = [118, 78];
const FIRST = { x: 360, y: 738 };
/** Three by three, seen from a corner: how many plots stand in each row. */
const ROWS = [1, 2, 3, 2, 1];

/** The middle of each plot on the picture, by its number − 1. */
export const LAND_POS_LIST = ROWS.flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => ({
    x: FIRST.x + (2 * i - count + 1) * ACROSS,
    y: FIRST.y + row * DOWN,
  })),
);

/** What of a cell takes taps. */
export const OUTLINE = new Polygon([
  ...[CELL.x, CELL.y - RISE, CELL.x + HALF, CELL.y],
  ...[CELL.x, CELL.y + RISE, CELL.x - HALF, CELL.y],
]);
