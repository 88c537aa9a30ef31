/** Where each piece of the music collection comes from, painted on its cover. */
import {
  at,
  circle,
  column,
  type Drawing,
  edge,
  glow,
  oval,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { objects } from '../../../art/object';
import { alpha } from '../../../art/places/land';
import { landscape, type Mood, mistBand, moods, water } from '../../../art/scene';
import { bamboo, boat, house, lamp, pine, reeds, shadow } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';

const [WIDTH, HEIGHT] = [720, 660];
/**
 * Clear at its top and opaque from 14% down, so the landscape behind fades into it without a hard
 * edge. From y = 360 it is 300 high and full at 402, so the landscape must reach at least that far
 * down.
 */
const ground = (mood: Mood, y: number) =>
  rect(0, y, WIDTH, HEIGHT - y, wash([0, mood.ground, 0], [0.14, mood.ground], [1, mood.leaf]));

/**
 * The zither moves and grows with the figure, but the four sound waves keep fixed distances: the
 * first starts at x + 130, y - 150, the last at x + 208, y - 252. Their opacity falls from 0.8 to
 * 0.32, and toFixed keeps long fractions out of the markup.
 */
const player = (x: number, y: number, id: number, size = 1.15) =>
  shadow(x, y, 150 * size) +
  at(x, y, hero(id), size) +
  at(x + 84 * size, y - 30 * size, objects.zither, 1.7 * size, -8) +
  count(4, (i) =>
    stroked(
      `M${x + 130 + i * 26} ${y - 150 - i * 34}q12 -14 24 0t24 0`,
      gold[300],
      3.4,
      alpha(+(0.8 - i * 0.16).toFixed(2)),
    ),
  ).join('');

/**
 * By icon name. Each entry is a function, so a cover is painted only when it is asked for.
 */
const covers: Record<string, () => string> = {
  // The mist comes before the player, so he sits in front of it.
  1: () =>
    landscape(WIDTH, 520, moods.dawn, 'valley', 0.66, { x: 470, y: 200, r: 96 }) +
    ground(moods.dawn, 380) +
    pine(90, 560, 2.4, moods.dawn, 4) +
    mistBand(-60, 420, 420, moods.dawn.mist, 'valley', 0.8) +
    player(360, 600, 110110),
  2: () =>
    landscape(WIDTH, 500, moods.day, 'town', 0.66, { x: 300, y: 160, r: 70 }) +
    ground(moods.day, 360) +
    house(150, 480, 1.8, 'bean', { sign: '豆', lit: true }) +
    house(600, 460, 1.5, 'tea', { sign: '茶' }) +
    player(330, 610, 110104),
  3: () => {
    // The line runs from -20 to 740, past both sides of the 720 wide cover, so that no end of the
    // shore shows.
    const shore = [
      [-20, 330],
      [200, 320],
      [460, 332],
      [740, 318],
    ] as [number, number][];
    // The figure follows the boat and stands 20 higher, and the reeds come last as the foreground.
    return (
      landscape(WIDTH, 420, moods.dusk, 'sail', 0.7, { x: 470, y: 210, r: 88 }) +
      water(shore, HEIGHT, moods.dusk, 'sail') +
      boat(330, 520, 3) +
      at(330, 500, hero(110106), 0.9) +
      reeds(660, 650, 2, moods.dusk, 3) +
      reeds(60, 655, 1.8, moods.dusk, 5)
    );
  },
  // The night mood is copied with another disc, which leaves the shared one as it is. The pole is
  // stroked twice, 10 wide in ink and then 6 in wood, for a rim of 2 on each side. Rain is
  // scattered by remainders: drop 10 starts at 110, 10. As 83 and 720 share no factor, no two of
  // the 46 drops start at the same x.
  4: () =>
    landscape(WIDTH, 480, { ...moods.night, disc: '#9CC2D0' }, 'umbrella', 0.66, { x: 360, y: 200, r: 90 }) +
    ground(moods.night, 360) +
    bamboo(110, 620, 2.6, moods.night, 2) +
    bamboo(640, 600, 2.4, moods.night, 5) +
    stroked('M360 430V570', ink[900], 10) +
    stroked('M360 430V570', '#B98F5C', 6) +
    shape(
      'M220 440Q360 300 500 440Q465 420 430 440Q395 418 360 440Q325 418 290 440Q255 420 220 440Z',
      seal[500],
      `stroke="${ink[900]}" stroke-width="4"`,
    ) +
    oval(360, 590, 120, 20, '#D9C79A', alpha(0.5)) +
    count(46, (i) => stroked(`M${(i * 83) % 720} ${(i * 61) % 600}l-8 30`, paper[50], 2, alpha(0.35))).join(''),
  // Lamps alternate between y = 600 and 560. The small lights stand 78 apart from 60 to 684, and
  // the remainder varies their height: 70, 117, 164, 91 and so on.
  5: () =>
    landscape(WIDTH, 480, moods.night, 'lanterns', 0.66, { x: 520, y: 150, r: 64 }) +
    ground(moods.night, 360) +
    house(190, 500, 2, 'fair', { sign: '燈', floors: 2, lit: true }) +
    count(6, (i) => lamp(330 + i * 66, 600 - (i % 2) * 40, 1.5, true)).join('') +
    count(9, (i) => circle(60 + i * 78, 70 + ((i * 47) % 120), 22, glow([0, '#FFC266', 0.9], [1, '#FFC266', 0]))).join(
      '',
    ) +
    player(300, 630, 110111, 1.05),
};

/**
 * An icon without an entry gives null instead of a picture.
 */
export const cover = (icon: string): Drawing | null =>
  covers[icon] ? { width: WIDTH, height: HEIGHT, body: covers[icon]() } : null;

/**
 * Everything is drawn around 0, 0 and moved to the middle of the 96 square. The body comes last,
 * so the symbol lies on top of the disc, and the dark circle 3 lower serves as its shadow.
 */
const round = (body: string): Drawing => ({
  width: 96,
  height: 96,
  body: at(
    48,
    48,
    circle(0, 3, 42, ink[900], alpha(0.3)) +
      circle(0, 0, 42, wash([0, seal[300]], [1, seal[700]]), `stroke="${ink[900]}" stroke-width="3"`) +
      circle(0, 0, 35, 'none', `stroke="${gold[100]}" stroke-width="2"`) +
      body,
  ),
});
const line = edge(2);
/**
 * Reaches further right than left, which puts the triangle's centre of gravity almost at 0.
 */
export const playButton = (): Drawing => round(shape('M-11 -19L21 0L-11 19Z', paper[50], line));
/**
 * Two bars, each 11 wide, with a gap of 8 around the middle.
 */
export const pauseButton = (): Drawing => round(shape('M-15 -17H-4V17H-15ZM4 -17H15V17H4Z', paper[50], line));

/** Hangs below the list: a zither and what it is said to answer. */
export const hanging = (): Drawing => ({
  width: 200,
  height: 440,
  body:
    stroked('M40 20L100 2L160 20', ink[900], 2.4) +
    rect(6, 14, 188, 16, '#54292B', 8, `stroke="${ink[900]}" stroke-width="2.4"`) +
    rect(18, 28, 164, 384, wash([0, paper[50]], [1, paper[200]]), 0, `stroke="${ink[900]}" stroke-width="2"`) +
    rect(28, 40, 144, 360, '#F1E4C6', 0, `stroke="${gold[500]}" stroke-width="1.6"`) +
    rect(6, 408, 188, 18, '#54292B', 9, `stroke="${ink[900]}" stroke-width="2.4"`) +
    circle(124, 120, 34, seal[500], alpha(0.85)) +
    at(100, 300, objects.zither, 2.5, -62) +
    column(56, 78, '松風入弦', { size: 27, color: ink[700] }) +
    rect(44, 200, 24, 24, seal[500], 3) +
    text(56, 212, '霽', { size: 17, align: 'middle', color: paper[50] }),
});
