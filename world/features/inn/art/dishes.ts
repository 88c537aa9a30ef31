/** What the kitchen serves, each in a box of 64 around (0, 0). */
import { at, blob, circle, type Drawing, oval, pts, rect, shape, stroked } from '../../../art/draw';
import { objects } from '../../../art/object';
import { edge, times } from '../../../art/places/land';
import { paper, seal } from '../../../art/tokens';

const [CHINA, BLUE, GREEN] = ['#F4F1E6', '#31506E', '#6FA65A'];

const plate = oval(0, 12, 30, 12, CHINA, edge()) + oval(0, 11, 23, 8, 'none', `stroke="${BLUE}" stroke-width="1.6"`);
const bowl = (soup: string, inside: string, color = CHINA) =>
  shape('M-27 -4C-26 14 -14 19 -10 20V24H10V20C14 19 26 14 27 -4Z', color, edge()) +
  stroked('M-18 9q4.5 -5 9 0t9 0t9 0t9 0', color === CHINA ? BLUE : paper[100], 1.8) +
  oval(0, -4, 27, 9, soup, edge()) +
  inside;
const leeks = pts('-12 -6, 6 -9, 13 -3')
  .map(([x, y]) => circle(x, y, 2.2, GREEN))
  .join('');
const bun = (x: number, y: number) =>
  at(
    x,
    y,
    shape('M-11 4C-13 -6 -4 -11 0 -13C4 -11 13 -6 11 4Z', paper[50], edge(1.8)) +
      stroked('M0 -12L-4 -5M0 -12L4 -5', paper.line, 1.2),
  );

const dishes = [
  bowl('#E2B866', stroked('M-18 -4q8 -14 18 -6t16 4M-14 -1q8 -12 16 -5t12 3', '#FBF0C8', 3.4) + leeks),
  oval(0, 2, 28, 9, '#A8803E', edge()) +
    bun(0, -6) +
    bun(-13, 2) +
    bun(13, 2) +
    shape('M-28 2Q0 16 28 2V16Q0 30 -28 16Z', '#D9B66E', edge()) +
    stroked('M-27 9Q0 23 27 9', '#8A6532', 1.4),
  plate + at(0, 2, objects.fish, 0.86) + stroked('M-8 -4l10 6M-2 -7l9 6', GREEN, 2.4),
  plate +
    oval(0, 8, 21, 7, GREEN) +
    pts('-8 -14, -18 -3, 1 -3')
      .map(([x, y]) => rect(x, y, 17, 15, '#9A3A1E', 4, edge(1.8)) + stroked(`M${x + 3} ${y + 7}h11`, '#F0C08A', 2.4))
      .join(''),
  shape(blob(pts('-31 12, -14 1, 16 1, 31 12, 14 23, -14 23')), GREEN, edge()) +
    shape(blob(pts('-22 6, -14 -12, 8 -14, 20 2, 8 15, -12 15')), '#D08A34', edge()) +
    stroked('M12 -4L25 -16', paper[50], 5) +
    shape(blob(pts('-4 4, 4 -8, 16 -8, 12 6')), '#B86A22', edge(1.8)),
  bowl(
    '#F0D8A8',
    times(4, (i) => circle(i * 10 - 15, -6 - (i % 2) * 3, 6, i % 2 ? '#F3B9A4' : paper[50], edge(1.6))).join(''),
    seal[500],
  ),
];

export const dish = (type: number): Drawing | null =>
  dishes[type - 1] ? { width: 64, height: 64, body: at(32, 32, dishes[type - 1]) } : null;
