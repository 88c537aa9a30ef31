/** Pictures that are cut into pieces. Every corner has something of its own, so that no two pieces look alike. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
  washAcross,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { objects } from '../../../art/object';
import { stall } from '../../../art/places/things';
import { disc, fog, landscape, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, boat, fence, house, lamp, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';

/**
 * The paintings use fixed coordinates from 0 to 600, so another value here would crop them or
 * leave a margin, not scale them.
 */
const SIDE = 600;

/** Light from one corner: plain places differ by it, too. */
const tinted = (warm: string, cool: string) =>
  rect(0, 0, SIDE, SIDE, washAcross([0, warm, 0.3], [0.5, warm, 0], [1, cool, 0.34])) +
  rect(0, 0, SIDE, SIDE, wash([0, cool, 0.16], [0.45, paper[50], 0], [1, ink[900], 0.3]));

/**
 * The picture that pictures.ts falls back on when a puzzle has no row or names no painting.
 */
function gate(): string {
  const mood = moods.dusk;
  // Each step is wider and 24 lower than the one above. The last reaches y 608, past the edge, so
  // that no ground shows beneath it.
  const steps = count(7, (i) =>
    shape(
      `M${214 - i * 16} ${440 + i * 24}H${386 + i * 16}L${398 + i * 17} ${464 + i * 24}H${202 - i * 17}Z`,
      i % 2 ? '#B9A98A' : '#CFC1A2',
      `stroke="${ink[900]}" stroke-width="2"`,
    ),
  );
  // Painted from back to front: the steps must follow the house to lie before its door, and the
  // hero comes after the mist to stand clear of it.
  return (
    landscape(SIDE, 470, mood, 'gate', 0.7, { x: 128, y: 116, r: 72 }) +
    rect(0, 400, SIDE, 200, wash([0, '#B98F6A'], [1, '#5A4034'])) +
    house(300, 450, 2.2, 'gate', { floors: 2, sign: '石門', lit: true }) +
    steps.join('') +
    pine(556, 420, 2, mood, 'gate') +
    lamp(96, 520, 1.5, true) +
    stone(500, 560, 1.7, 4) +
    plum(24, 470, 1.3, 'gate') +
    mistBand(330, 70, 250, mood.mist, 'gate', 0.8) +
    at(470, 566, hero(110105), 0.9)
  );
}

function pond(): string {
  // The arc goes the long way round and leaves a wedge open, the notch of the leaf. The veins meet
  // at the origin, where the leaf is also placed.
  const leaf = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      shape('M4 2L60 -12A60 56 0 1 1 48 -34Z', '#5E9A72', `stroke="${ink[900]}" stroke-width="2"`) +
        stroked('M0 0L-44 8M0 0L-16 -42M0 0L-8 46M0 0L34 36', '#2F5A46', 2),
      size,
      turn,
    );
  // The head lies at x -60 and the tail at 74, so without a turn it swims to the left.
  const carp = (x: number, y: number, color: string, turn: number, size: number) =>
    at(
      x,
      y,
      shape(
        'M-60 0C-46 -26 -4 -28 34 -8C50 -20 66 -24 74 -18C62 -8 62 8 74 18C66 24 50 20 34 8C-4 28 -46 26 -60 0Z',
        color,
        `stroke="${ink[900]}" stroke-width="2.6"`,
      ) +
        shape('M-26 -16Q-8 -22 2 -8Q-10 4 -24 -2ZM12 -4Q24 -8 30 0Q22 8 12 4Z', paper[50], 'opacity=".9"') +
        circle(-46, -6, 3.4, ink[900]),
      size,
      turn,
    );
  // The ripples are scattered by remainders instead of chance: number 5 starts at x 5, y 355. They
  // fall in the same places each time, which the pieces need to fit together. The bank takes one
  // width for each of its five points.
  return (
    rect(0, 0, SIDE, SIDE, wash([0, '#8FC0B4'], [0.5, '#4C8F95'], [1, '#1F4A58'])) +
    count(26, (i) =>
      stroked(`M${(i * 113) % 560} ${(i * 71) % 590}q16 -9 32 0t32 0`, paper[50], 2.2, 'opacity=".45"'),
    ).join('') +
    shape(
      ribbon(pts('-30 40, 90 30, 170 90, 120 180, -30 210'), [90, 110, 80, 90, 120]),
      '#B9AE94',
      `stroke="${ink[900]}" stroke-width="3"`,
    ) +
    stone(66, 130, 1.9, 2) +
    leaf(470, 96, 1.3, 10) +
    leaf(540, 210, 0.9, 130) +
    leaf(80, 440, 1.2, 220) +
    leaf(420, 540, 1.1, 60) +
    carp(300, 120, seal[500], 30, 1.1) +
    carp(250, 320, gold[300], -50, 1.3) +
    carp(460, 350, '#E8E2D2', 190, 1.2) +
    carp(230, 520, '#E79A4A', 10, 1) +
    reeds(566, 570, 1.8, moods.dawn, 'pond')
  );
}

function market(): string {
  const mood = moods.night;
  // The lanterns hang 20 below the listed points, in three sizes by turns. Every second person in
  // front stands 14 higher, while the shadows stay on one line. A stall is a whole drawing, so
  // only its body goes in.
  return (
    rect(0, 0, SIDE, SIDE, wash([0, '#1C2740'], [0.5, '#6A4B5E'], [1, '#3A2A2C'])) +
    disc(486, 90, 50, mood, 'market') +
    house(90, 250, 1.1, 'm1', { lit: true }) +
    house(290, 236, 1.3, 'm2', { floors: 2, lit: true, sign: '酒' }) +
    house(520, 256, 1.2, 'm3', { lit: true, sign: '茶' }) +
    stroked('M-10 40Q150 130 320 40T620 120', gold[300], 2.6) +
    pts('40 66, 120 92, 214 80, 300 50, 388 50, 470 84')
      .map(([x, y], i) => at(x, y + 20, objects.lantern, 0.62 + (i % 3) * 0.12))
      .join('') +
    at(96, 420, stall(1, seal[500], 'peach', 'bowl', 'jar').body) +
    at(310, 392, stall(1, '#3F7C70', 'fan', 'umbrella', 'silk').body) +
    at(512, 426, stall(1, '#DDB973', 'mask', 'flag', 'drum').body) +
    [110103, 110109, 110117, 110122]
      .map((id, i) => shadow(70 + i * 156, 580, 70) + at(70 + i * 156, 580 - (i % 2) * 14, hero(id), 0.82))
      .join('')
  );
}

function crane(): string {
  const mood = moods.dawn;
  // Drawn for the right side; -1 as the horizontal scale mirrors it for the left. The dark tips
  // are a second shape over the white wing and repeat its outer points, so change both outlines
  // together.
  const wing = (side: 1 | -1) =>
    at(
      0,
      0,
      shape(
        'M0 0C40 -70 130 -128 232 -130C214 -106 220 -92 206 -84C214 -66 196 -54 184 -52C186 -34 160 -26 144 -26C134 -6 92 6 0 20Z',
        paper[50],
        edge(4),
      ) + shape('M232 -130C214 -106 220 -92 206 -84C214 -66 196 -54 184 -52C176 -70 200 -108 232 -130Z', ink[900]),
      `${side} 1`,
    );
  // The wings come before the body, which covers the place where they meet. The whole bird is one
  // group, so a single tilt of -8 turns wings, neck and legs together.
  return (
    rect(0, 0, SIDE, SIDE, wash([0, '#E8C9A0'], [0.55, '#F5EAD2'], [1, '#9CC2B4'])) +
    disc(310, 250, 176, mood, 'crane') +
    mountains(SIDE, 520, 190, mood.hill, 'crane', { alpha: 0.7, peaks: 4 }) +
    fog(SIDE, 420, 120, mood.mist) +
    pine(60, 600, 2.6, mood, 'crane') +
    bamboo(560, 600, 2, mood, 'crane') +
    at(
      300,
      290,
      wing(-1) +
        wing(1) +
        shape(
          'M-24 -10C-10 -34 18 -34 30 -6C38 30 20 84 4 118C-14 84 -32 24 -24 -10Z',
          paper[50],
          `stroke="${ink[900]}" stroke-width="4"`,
        ) +
        shape(
          ribbon(pts('2 -22, -6 -70, 24 -112, 14 -150'), [22, 13, 11, 13]),
          paper[50],
          `stroke="${ink[900]}" stroke-width="3.4"`,
        ) +
        circle(14, -154, 12, seal[500], `stroke="${ink[900]}" stroke-width="3"`) +
        shape('M8 -164L-30 -186L4 -152Z', gold[300], `stroke="${ink[900]}" stroke-width="2.6"`) +
        stroked('M0 112L-18 178M10 108L20 180', ink[700], 6),
      1,
      -8,
    ) +
    mistBand(-40, 60, 250, '#FFFDF2', 'crane1', 0.8) +
    mistBand(420, 470, 240, mood.mist, 'crane2', 0.9)
  );
}

function river(): string {
  // Seeded anew on each call. Every piece paints the whole river again, and the tufts of grass
  // must land in the same places or the pieces won't join.
  const r = random('river');
  const mood = moods.day;
  // Begins above the picture and ends below it, so that neither end of the river shows. Both
  // ribbons need a width for each of these eight points.
  const way = pts('430 -20, 330 70, 410 170, 250 260, 170 360, 330 450, 420 540, 300 640');
  // The sand lies under the water along the same way and is 16 wider at every point, which leaves
  // a bank on both sides. The bridge comes after both to cross them.
  return (
    rect(0, 0, SIDE, SIDE, wash([0, '#DCE3C4'], [0.5, '#BCCB94'], [1, '#7F9A5E'])) +
    count(60, () =>
      stroked(
        `M${between(r, 0, 590)} ${between(r, 10, 590)}q3 -12 8 -14m-8 14q-3 -12 -9 -13`,
        mood.leaf,
        2,
        'opacity=".5"',
      ),
    ).join('') +
    shape(ribbon(way, [64, 66, 74, 80, 92, 98, 104, 116]), '#F4EBCF') +
    shape(
      ribbon(way, [48, 50, 58, 64, 76, 82, 88, 100]),
      wash([0, '#8FC0C4'], [1, '#3F7C8A']),
      `stroke="${ink[900]}" stroke-width="2"`,
    ) +
    at(90, 90, mountains(260, 90, 130, mood.hill, 'river', { alpha: 0.9, peaks: 3 }), 0.9) +
    house(536, 130, 0.9, 'r1') +
    house(84, 262, 0.8, 'r2', { floors: 2 }) +
    house(516, 424, 1, 'r3', { sign: '渡' }) +
    pine(560, 300, 1.2, mood, 1) +
    pine(40, 440, 1.3, mood, 2) +
    plum(380, 330, 0.9, 'river') +
    bamboo(90, 580, 1.2, mood, 3) +
    boat(256, 366, 0.7) +
    boat(388, 540, 0.9) +
    shape('M296 178L470 126L476 146L302 200Z', '#A5603A', `stroke="${ink[900]}" stroke-width="2.4"`) +
    fence(434, 552, 150) +
    at(212, 470, hero(110111), 0.6) +
    at(486, 232, hero(110120), 0.55)
  );
}

/**
 * The keys are the names that a puzzle's row gives in bgAssets. Each painting brings its own pair
 * of lights for the tint laid over it.
 */
const paintings: Record<string, { draw: () => string; light: [warm: string, cool: string] }> = {
  gate: { draw: gate, light: ['#F08B2E', '#4B3069'] },
  pond: { draw: pond, light: ['#DDB973', '#24504B'] },
  market: { draw: market, light: ['#E8705A', '#27486B'] },
  crane: { draw: crane, light: ['#F08B2E', '#3F7C70'] },
  river: { draw: river, light: ['#FFD65A', '#27486B'] },
};

/**
 * Without the last three values it gives the whole picture; with them, a square window into it.
 * The painting is drawn in full either way, so each draw function has to give the same result
 * every time.
 */
export const puzzle = (name: string, width = SIDE, x = 0, y = 0): Drawing | null => {
  const painting = paintings[name];
  // An unknown name gives null, and puzzlePiece passes that on.
  if (!painting) return null;
  // The renderer stumbles over a layer that lies outside of a piece, so people stand without their shadows.
  const body = painting.draw().replaceAll(/<g opacity="[^"]*">/g, '<g display="none">') + tinted(...painting.light);
  // The body keeps the coordinates of the whole picture; x, y and width only choose what part of
  // it is seen.
  return { x, y, width, height: width, body };
};

/** A piece, counted from 1 in rows; `side` of them make a row. */
export function puzzlePiece(name: string, piece: number, side: number): Drawing | null {
  // Three in a row make pieces of 200, four make pieces of 150.
  const size = SIDE / side;
  const i = piece - 1;
  // The column is the remainder, the row the quotient: piece 6 of three in a row has i 5 and
  // starts at x 400, y 200. Numbers run from 1 to side times side; others point outside the
  // painting.
  return puzzle(name, size, (i % side) * size, Math.floor(i / side) * size);
}
