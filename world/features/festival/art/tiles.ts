/** The tile game: twelve tiles that nobody confuses, their table, and how a game ends. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { house, ledge, plum } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const EDGE = edge();

/** Thing, colour and outline of its ground: a round, a square, a leaf and a star take turns. */
const KINDS: [thing: ObjectName, color: string][] = [
  ['fish', '#F2B8A0'],
  ['lantern', '#F6D98C'],
  ['gourd', '#A9D08A'],
  ['flower', '#F3B6CF'],
  ['umbrella', '#9CC6EA'],
  ['drum', '#D6B08A'],
  ['orb', '#C6A8E8'],
  ['bell', '#F7E27A'],
  ['feather', '#A8E0DC'],
  ['mushroom', '#E8A06A'],
  ['seal', '#C9C6D6'],
  ['peach', '#D8E8A0'],
];
const GROUNDS = [
  'M-35 0A35 35 0 1 1 35 0A35 35 0 1 1 -35 0Z',
  'M-32 -32H32V32H-32Z',
  'M0 -38L36 0L0 38L-36 0Z',
  'M-34 34Q-38 -38 34 -34Q38 38 -34 34Z',
];

/** The picture of a kind. */
export function tilePicture(type: string): Drawing | null {
  const kind = KINDS[+type - 1];
  if (!kind) return null;
  const [thing, color] = kind;
  const ground = shape(GROUNDS[+type % GROUNDS.length], color, `stroke="${ink[500]}" stroke-width="1.6"`);
  return { width: 80, height: 80, body: at(40, 40, ground + at(0, 0, objects[thing], 0.98)) };
}

const TILE = { width: 96, height: 100 };
const face = bitten(3, 2, 90, 88, 10);
/** Baked clay under white glaze, with its thickness below. */
export const tileGround = (): Drawing => ({
  ...TILE,
  body:
    shape(bitten(3, 9, 90, 89, 10), wash([0, '#B5713A'], [1, '#6E4022']), EDGE) +
    shape(face, wash([0, '#FFFDF4'], [1, '#EADBBB']), EDGE) +
    stroked(bitten(9, 8, 78, 76, 8), '#D2B98A', 1.4),
});
export const tileMask = (): Drawing => ({
  ...TILE,
  body: shape(bitten(2, 1, 92, 98, 10), ink[900], 'opacity=".52"'),
});

/** A few of them, thrown together. */
function heap(x: number, y: number, size: number, seed: string, pieces: number): string {
  const r = random(seed);
  const all = count(pieces, (i) => {
    const kind = 1 + Math.floor(r() * KINDS.length);
    const tile = tileGround().body + at(8, 4, tilePicture(String(kind))!.body);
    const [dx, dy] = [between(r, -150, 150), between(r, -20, 20) - i * 5];
    return at(dx - 48, dy - 50, tile, 1, between(r, -16, 16));
  });
  return at(x, y, all.join(''), size);
}

const STAGE = { width: 720, height: 1580 };
/** A lacquered table with a cloth, seen from above, so that bright tiles stand out. */
export function table(): Drawing {
  const grain = count(30, (i) =>
    stroked(`M0 ${i * 54 + 12}Q360 ${i * 54 + (i % 3) * 14} 720 ${i * 54 + 8}`, '#6E4022', 2, 'opacity=".35"'),
  );
  const corner = (x: number, y: number, turned: number) =>
    at(
      x,
      y,
      stroked('M0 70V18Q0 0 18 0H70M12 58V24Q12 12 24 12H58', gold[500], 3) + circle(26, 26, 5, gold[300]),
      1,
      turned,
    );
  return {
    ...STAGE,
    body:
      rect(0, 0, 720, 1580, wash([0, '#8A5A38'], [1, '#5B3322'])) +
      grain.join('') +
      rect(
        16,
        22,
        688,
        1536,
        wash([0, '#35606A'], [0.6, '#274A58'], [1, '#1D3646']),
        12,
        `stroke="${gold[700]}" stroke-width="4"`,
      ) +
      circle(360, 560, 330, glow([0, '#5E95A0', 0.5], [1, '#5E95A0', 0])) +
      count(8, (i) => {
        const [x, y] = turn((i / 8) * 2 * Math.PI, 250);
        return stroked(`M${360 + x - 34} ${560 + y}q17 -20 34 0t34 0`, '#8FC0C4', 3, 'opacity=".25"');
      }).join('') +
      // The tools lie at the lower ones.
      corner(34, 40, 0) +
      corner(686, 40, 90),
  };
}

/** The roof from which they came. */
export function tileHead(mood: Mood = moods.dawn): Drawing {
  const [width, height] = [720, 680];
  return {
    width,
    height,
    body:
      landscape(width, 900, mood, 'tileHead', 0.64, { x: 540, y: 400, r: 118 }) +
      mistBand(260, 520, 420, mood.mist, 'tileHead', 0.7) +
      ledge(500, 628, 520, mood, 'tileHead') +
      house(640, 628, 1.5, 'tileHead', { floors: 2, lit: true, sign: '瓦窯' }) +
      plum(330, 634, 1.1, 'tileHead') +
      at(410, 636, hero(110104), 0.95) +
      heap(530, 606, 0.62, 'tileHead', 9),
  };
}

/** What is told after a game. */
function ending(mood: Mood, name: string, body: string): Drawing {
  const [width, height] = [532, 280];
  const view =
    landscape(width, 320, mood, name, 0.62, { x: 266, y: 124, r: 82 }) +
    body +
    mistBand(120, 244, 300, mood.mist, name, 0.7);
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) };
}
export const won = () =>
  ending(
    moods.dusk,
    'tilesWon',
    at(266, 232, hero(110101), 0.98) +
      heap(110, 226, 0.5, 'tilesWon', 5) +
      heap(420, 226, 0.5, 'tilesWonB', 5) +
      count(18, (i) => {
        const r = random(`confetti${i}`);
        return at(
          between(r, 10, 520),
          between(r, 6, 150),
          rect(-4, -7, 8, 14, [seal[500], gold[300], '#5FBF9F'][i % 3], 2),
          1,
          between(r, 0, 180),
        );
      }).join(''),
  );
export const lost = () =>
  ending(moods.night, 'tilesLost', heap(266, 232, 0.8, 'tilesLost', 12) + at(266, 176, objects.question, 1.3));

export const harder = (): Drawing => ({
  width: 480,
  height: 230,
  body: at(
    240,
    115,
    oval(0, 0, 230, 90, glow([0, gold[300], 0.7], [1, gold[300], 0])) +
      shape(ribbon(pts('-226 20, -110 -10, 40 8, 226 -18'), [1, 92, 100, 1]), lacquer[500]) +
      text(0, 0, '難度提升', { size: 84, align: 'middle', color: gold[100], rim: ink[900], rimWidth: 13 }),
  ),
});

const TOOLS: Record<string, string> = {
  disrupt: stroked('M-20 -12H-8L10 14H20M-20 14H-8L10 -12H20M14 -19L21 -12L14 -5M14 7L21 14L14 21', paper[50], 5),
  return: stroked('M-16 -4H8Q20 -4 20 8Q20 18 8 18H-6M-8 -13L-17 -4L-8 5', paper[50], 5),
  out: stroked('M-20 8V18H20V8M0 10V-18M-9 -9L0 -18L9 -9', paper[50], 5),
};
export function tool(name: string): Drawing | null {
  const mark = TOOLS[name];
  if (!mark) return null;
  return {
    width: 96,
    height: 104,
    body: at(
      48,
      40,
      circle(0, 3, 37, ink[900], 'opacity=".35"') +
        circle(0, 0, 37, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[500]}" stroke-width="3"`) +
        mark,
    ),
  };
}
