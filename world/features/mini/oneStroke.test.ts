/*
 * Takes the figures of both sheets as plain geometry: no line is drawn twice, the number of lines
 * is bounded, the odd points allow one stroke, and no point crowds a line that it does not end.
 */
import { expect, it } from 'vitest';
import { rowsOf } from '../../sheets';

const figures = [...rowsOf('oneTouch'), ...rowsOf('contestOneTouch')];

it.each(figures.map(({ id, editorInfo }) => [id, editorInfo!] as const))(
  'draws figure %i in one stroke, with no point inside a line',
  (_, { pointList, lineList }) => {
    const at = (place: { x: number; y: number }) => pointList.findIndex(({ x, y }) => x === place.x && y === place.y);
    // Sorting the two indices makes 0-1 and 1-0 the same text, so a line walked back counts as a
    // repeat.
    const lines = lineList.map(({ start, end }) => [at(start), at(end)].sort((a, b) => a - b));
    expect(new Set(lines.map(String)).size).toBe(lines.length);
    expect(lines.length).toBeGreaterThanOrEqual(6);
    expect(lines.length).toBeLessThanOrEqual(18);
    // One stroke leaves an odd number of line ends only at its start and finish, hence two at
    // most.
    const odd = pointList.filter((_, port) => lines.flat().filter((end) => end === port).length % 2);
    expect(odd.length).toBeLessThanOrEqual(2);
    for (const { start, end } of lineList) {
      const way = Math.hypot(end.x - start.x, end.y - start.y);
      for (const point of pointList) {
        if ([at(start), at(end)].includes(at(point))) continue;
        // Position along the line, 0 at its start and 1 at its end. From 0 0 to 100 0, the point
        // 50 30 gives 0.5, lies 30 aside and fails.
        const along = ((point.x - start.x) * (end.x - start.x) + (point.y - start.y) * (end.y - start.y)) / way ** 2;
        const aside = Math.abs((point.x - start.x) * (end.y - start.y) - (point.y - start.y) * (end.x - start.x)) / way;
        expect(along > 0 && along < 1 && aside < 45).toBe(false);
      }
    }
  },
);
