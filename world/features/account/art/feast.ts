/*
 * Paints one 570 by 820 picture by joining pieces of markup into a single string, so the order of
 * the pieces is the order of painting. The scene comes first, the heading and lines go over it,
 * and the frame goes over both. Places and sizes are fixed numbers; only the words come from the
 * caller.
 */
import { at, clipped, type Drawing, pts, rect, stroked, text } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { object } from '../../../art/object';
import { ground, landscape, mistBand, moods, water } from '../../../art/scene';
import { boat, house, shadow } from '../../../art/scenery';
import { gold, ink, paper } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { lanternString } from '../../shop/art/paintings';

const [WIDTH, HEIGHT] = [570, 820];
const SHORE = 560;

/** The night of the lanterns at the ferry: they hang between the houses, rise, and float down the river. */
export function lanternFeast(heading: string, lines: readonly string[]): Drawing {
  const mood = moods.night;
  // Back to front: the water comes after the people on the bank, and the boat and the floating
  // lanterns come after the water, or it would cover them.
  const view =
    rect(0, 0, WIDTH, HEIGHT, mood.ground) +
    landscape(WIDTH, 640, mood, 'feast', 0.66, { x: 400, y: 210, r: 92 }) +
    ground(WIDTH, 440, HEIGHT, mood, [], 'feast') +
    house(86, 520, 1.25, 'feast', { floors: 2, lit: true, sign: '燈市' }) +
    house(500, 530, 1.2, 'feast2', { floors: 2, lit: true, sign: '茶寮' }) +
    lanternString(-10, WIDTH + 10, 196, 30, 6) +
    count(5, (i) => object('lantern', 150 + i * 74, 330 - (i % 3) * 42, 0.5 + (i % 2) * 0.2)).join('') +
    [250, 336].map((x, i) => shadow(x, 540, 60) + at(x, 540, hero(i ? 5 : 2), 0.62)).join('') +
    water(
      pts(`-20 ${SHORE + 20}, 180 ${SHORE}, 400 ${SHORE + 12}, ${WIDTH + 20} ${SHORE - 6}`),
      HEIGHT,
      mood,
      'feast',
    ) +
    boat(420, 650, 0.9) +
    count(6, (i) => object('lantern', 60 + i * 62, 622 + (i % 3) * 24, 0.42)).join('') +
    mistBand(20, 590, 300, mood.mist, 'feast', 0.4);
  // The panel ends at y 792 and the lines sit at 730 and 766, so a third one, at 802, would fall
  // below it.
  const words =
    text(WIDTH / 2, 96, heading, { size: 76, align: 'middle', color: gold[100], rim: ink[900] }) +
    rect(40, 700, WIDTH - 80, 92, ink[900], 0, 'opacity=".72"') +
    lines.map((one, i) => text(WIDTH / 2, 730 + i * 36, one, { size: 24, align: 'middle', color: paper[50] })).join('');
  // Inset by 2, half of the line's width, so that the whole line stays within the picture.
  const frame = stroked(bitten(2, 2, WIDTH - 4, HEIGHT - 4, 14), gold[500], 4);
  return { width: WIDTH, height: HEIGHT, body: clipped(bitten(0, 0, WIDTH, HEIGHT, 14), view + words) + frame };
}
