import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from './draw';
import { type ObjectName, object } from './object';
import { gold, ink, onDark, paper, quality, seal } from './tokens';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const tone = (grade: number) => quality[Math.max(0, Math.min(quality.length - 1, grade))];

/** Colour that runs down from the head of a tip or a page: for nine-slices of 250 above and 40 below. */
export function colorBand(name: string): Drawing {
  const { line: color, deep } = tone(Number(/(\d+)$/.exec(name)?.[1] ?? 1) - 1);
  if (name.startsWith('tip'))
    return picture(400, 300, rect(0, 0, 400, 250, wash([0, color, 0.6], [0.3, deep, 0.35], [1, deep, 0])));
  return picture(720, 240, rect(0, 0, 720, 240, wash([0, deep, 0.95], [0.6, color, 0.4], [1, color, 0])));
}

const BADGE_COLORS = [
  [seal[500], seal[700]],
  ['#3F7C70', '#24504B'],
  ['#4C6F8E', '#23415C'],
  ['#6A4468', '#3A2039'],
  ['#B58B47', '#6A4C1E'],
];
const BADGE_THINGS: ObjectName[] = [
  'sword',
  'crown',
  'flower',
  'fan',
  'flag',
  'feather',
  'drum',
  'fire',
  'bolt',
  'shell',
  'star',
  'fang',
];

/** A shield-shaped badge with one thing on it. No two of the first sixty are alike. */
export function badge(id: string, size = 104): Drawing {
  const i = Math.max(0, Number(id) - 1 || 0);
  const [light, deep] = BADGE_COLORS[i % BADGE_COLORS.length];
  const thing = BADGE_THINGS[i % BADGE_THINGS.length];
  const outline = 'M0 -46L40 -32V4C40 26 20 40 0 47C-20 40 -40 26 -40 4V-32Z';
  const body =
    at(0, 4, shape(outline, ink[900], 'opacity=".35"')) +
    shape(outline, wash([0, light], [1, deep]), edge(5)) +
    at(0, 0, stroked(outline, gold[300], 2.6), 0.9) +
    object(thing, 0, -2, 0.86);
  return picture(size, size, at(size / 2, size / 2, body, size / 100));
}

/** A tier of the ladder: the higher, the more wings. */
export function rankBadge(level: number, size = 120): Drawing {
  const { line: color, deep } = tone(Math.min(6, level));
  const feathers = Math.min(4, 1 + Math.floor(level / 2));
  const wing = (s: number) =>
    Array.from({ length: feathers }, (_, i) =>
      shape(
        ribbon(
          pts(`${s * 16} ${8 - i * 10}, ${s * 40} ${-4 - i * 12}, ${s * (60 - i * 5)} ${-22 - i * 9}`),
          [15, 13, 0.5],
        ),
        color,
        edge(2),
      ),
    ).join('');
  const body =
    wing(-1) +
    wing(1) +
    shape('M0 -36L30 0L0 40L-30 0Z', wash([0, color], [1, deep]), edge(4)) +
    stroked('M0 -26L21 0L0 29L-21 0Z', gold[100], 2) +
    text(0, 1, level || 1, { size: 26, align: 'middle', color: paper[50], rim: deep });
  return picture(size, size, at(size / 2, size * 0.56, body, size / 124));
}

/** Wash with a brushed rim, for places on the map. */
export function cloud(): Drawing {
  const r = random('cloud');
  const w = 420;
  const puffs = Array.from({ length: 9 }, (_, i) =>
    circle(
      (0.14 + (i / 8) * 0.72) * w,
      between(r, 50, 76),
      between(r, 26, 46),
      glow([0, '#FFFDF6', 0.95], [0.6, '#FFFDF6', 0.7], [1, '#FFFDF6', 0]),
    ),
  );
  return picture(w, 130, puffs.join(''));
}

/** Lines of writing on paper, one picture a page. */
export function page(heading: string, lines: string[], w = 570, h = 820): Drawing {
  const rows = lines.map((l, i) => text(30, 120 + i * 40, l, { size: 21, color: '#4A382C' }));
  return picture(
    w,
    h,
    rect(0, 0, w, h, paper[50]) + text(w / 2, 56, heading, { size: 32, align: 'middle' }) + rows.join(''),
  );
}

/** One column of a poem. */
export const verse = (words: string, size = 34): Drawing =>
  picture(
    size * 1.5,
    [...words].length * size * 1.16 + 10,
    [...words]
      .map((c, i) =>
        text(size * 0.75, (i + 0.55) * size * 1.16, c, { size, align: 'middle', color: onDark.text, rim: ink[900] }),
      )
      .join(''),
  );
