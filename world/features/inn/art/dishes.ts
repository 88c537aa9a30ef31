/** What the kitchen serves, each in a box of 64 around (0, 0). */
import { at, blob, circle, type Drawing, edge, oval, pts, rect, shape, stroked } from '../../../art/draw';
import { objects } from '../../../art/object';
import { times } from '../../../art/places/land';
import { gold, paper, seal } from '../../../art/tokens';

const [CHINA, BLUE, GREEN] = ['#F4F1E6', '#31506E', '#6FA65A'];

/**
 * Lies 12 below the middle, so that food has room to stand on it; its lower edge at 24 stays
 * inside the box, which ends at 32.
 */
const plate = oval(0, 12, 30, 12, CHINA, edge()) + oval(0, 11, 23, 8, 'none', `stroke="${BLUE}" stroke-width="1.6"`);
/**
 * Later parts cover earlier ones: the soup hides the straight top of the bowl, and what is inside
 * floats on the soup. The wave is blue on china and pale on another colour, as in the sixth dish,
 * which passes seal[500].
 */
const bowl = (soup: string, inside: string, color = CHINA) =>
  shape('M-27 -4C-26 14 -14 19 -10 20V24H10V20C14 19 26 14 27 -4Z', color, edge()) +
  stroked('M-18 9q4.5 -5 9 0t9 0t9 0t9 0', color === CHINA ? BLUE : paper[100], 1.8) +
  oval(0, -4, 27, 9, soup, edge()) +
  inside;
const leeks = pts('-12 -6, 6 -9, 13 -3')
  .map(([x, y]) => circle(x, y, 2.2, GREEN))
  .join('');
/**
 * The point (x, y) is near the foot of the bun: it rises 13 above and reaches only 4 below, so a
 * row of buns is set by where they rest.
 */
const bun = (x: number, y: number) =>
  at(
    x,
    y,
    shape('M-11 4C-13 -6 -4 -11 0 -13C4 -11 13 -6 11 4Z', paper[50], edge(1.8)) +
      stroked('M0 -12L-4 -5M0 -12L4 -5', paper.line, 1.2),
  );

/**
 * A dish's type is its place here counted from 1, so a new one goes at the end or the others
 * change their types. dish(2) takes dishes[1], while 0 or 9 finds nothing and gives null. Each is
 * joined from back to front: in the second the buns come after the open rim and before the front
 * wall, which hides their feet.
 */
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
  plate +
    pts('-22 8, -12 10, 12 10, 22 8')
      .map(([x, y]) => circle(x, y, 4, GREEN, edge(1.2)))
      .join('') +
    shape(blob(pts('-24 4, -16 -10, 6 -12, 20 -4, 18 8, -14 11')), '#B5602A', edge()) +
    shape('M16 -6Q20 -22 26 -20Q32 -18 24 -4Z', '#B5602A', edge(1.8)) +
    stroked('M-14 -2q8 -8 18 -3M-10 5q10 -4 20 0', '#F0B070', 2.4),
  shape('M-24 -2C-30 14 -14 24 0 24S30 14 24 -2Z', '#6B4A34', edge()) +
    stroked('M-25 8q6 -5 12.5 0t12.5 0t12.5 0t12.5 0', gold[300], 2) +
    oval(0, -3, 24, 8, '#D9A04E', edge()) +
    [-11, 0, 11].map((x, i) => circle(x, -5 - (i % 2) * 2, 5, ['#F4E3C0', '#9A3A1E', GREEN][i], edge(1.4))).join('') +
    stroked('M-10 -14q4 -6 0 -12M4 -16q4 -6 0 -12', CHINA, 2.4),
];

/** `size`: 1 for a box of 64. */
export const dish = (type: number, size = 1): Drawing | null =>
  dishes[type - 1]
    ? { width: 64 * size, height: 64 * size, body: at(32 * size, 32 * size, dishes[type - 1], size) }
    : null;
