// Where the festival's beast is driven off, and where snowman and tree grow.

import {
  at,
  between,
  blob,
  circle,
  type Drawing,
  glow,
  oval,
  pts,
  random,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { drifting, head } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { object, objects } from '../../../art/object';
import { fog, type Mood, mistBand, moods } from '../../../art/scene';
import { bamboo, fence, lamp, ledge, pine, plum } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';
import { still } from './nian';
import { stage, street } from './paintings';

const WIDTH = 720;
const STAGE = 1580;

/** Trodden snow, lighter towards the viewer. */
function snow(top: number, color: string, shade: string, seed: string): string {
  const r = random(seed);
  const ridge = `M-10 ${top + 20}Q160 ${top - 26} 360 ${top}T730 ${top - 6}V${STAGE + 4}H-10Z`;
  const prints = Array.from({ length: 46 }, () => {
    const [x, y] = [between(r, 0, WIDTH), between(r, top + 60, STAGE)];
    return oval(x, y, between(r, 12, 40), between(r, 3, 9), shade, 'opacity=".35"');
  }).join('');
  return shape(ridge, color, `stroke="${shade}" stroke-width="4"`) + prints;
}

/** Flags between two posts over the square. */
const pennants = (y: number, sag: number): string =>
  stroked(`M-6 ${y}Q360 ${y + sag * 2} 726 ${y}`, gold[700], 3) +
  Array.from({ length: 13 }, (_, i) => {
    const x = 24 + i * 56;
    const t = x / WIDTH;
    const top = y + 4 * sag * t * (1 - t);
    return shape(
      `M${x - 15} ${top}H${x + 15}L${x} ${top + 34}Z`,
      i % 2 ? gold[300] : seal[500],
      `stroke="${ink[900]}" stroke-width="2"`,
    );
  }).join('');

/** Sparks that burst in the sky. */
function burst(x: number, y: number, size: number, color: string): string {
  const rays = Array.from({ length: 14 }, (_, i) => {
    const angle = (i / 14) * 2 * Math.PI;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const far = size * (i % 2 ? 1 : 0.74);
    return (
      stroked(
        `M${x + cos * size * 0.3} ${y + sin * size * 0.3}L${x + cos * far} ${y + sin * far}`,
        color,
        3.4,
        'opacity=".8"',
      ) + circle(x + cos * (far + 9), y + sin * (far + 9), 3.4, gold[100])
    );
  });
  return circle(x, y, size * 1.3, glow([0, color, 0.34], [1, color, 0])) + rays.join('');
}

/** The square before the town on the night when the beast comes. */
export const beastGround = (mood: Mood = moods.night): Drawing =>
  stage(
    'newyear-beast',
    mood,
    { x: 376, y: 900, r: 236 },
    street(1040, 'beast-far', [
      [70, 1.15, 2],
      [640, 1.2, 2],
    ]),
    burst(146, 250, 74, '#F2A93B'),
    burst(566, 170, 92, '#E8705A'),
    burst(384, 400, 58, '#8FC7E0'),
    burst(640, 430, 50, '#F2A93B'),
    burst(66, 470, 44, '#E8705A'),
    pennants(760, 34),
    fog(WIDTH, 960, 150, mood.mist, 0.5),
    snow(1060, '#DCE6EA', '#9DB3C2', 'beast'),
    ...pts('52 1130, 672 1126').map(([x, y]) => lamp(x, y, 1.7, true)),
    oval(376, 1170, 250, 46, '#B9CAD6', 'opacity=".8"'),
    at(92, 1228, objects.firework, 1.15),
    at(642, 1224, objects.drum, 1.15),
    at(50, 1358, hero(110112), 0.78),
    at(676, 1356, hero(110104), 0.78),
    fence(-10, 1420, 740),
    plum(-6, 1180, 1.5, 'newyear-beast'),
    pine(742, 1190, 1.4, mood, 'newyear-beast'),
  );

/** Crackers of all sizes, piled up before the beast. */
export const beastGifts = (mood: Mood = moods.dusk): Drawing =>
  head(
    'newyear-crackers',
    mood,
    drifting('newyear-crackers', ['firework', 'letter', 'firework'], '236 150, 380 90, 660 130, 320 320'),
    ledge(520, 622, 560, mood, 'newyear-crackers'),
    at(570, 622, still('1'), 0.54),
    ...pts('360 604, 412 612, 388 574, 690 606').map(([x, y], i) => object(i % 2 ? 'chest' : 'firework', x, y, 1.25)),
  );

/** An old woman spins what the beast has lost into something new. */
export const beastExchange = (mood: Mood = moods.night): Drawing =>
  head(
    'newyear-mane',
    mood,
    drifting('newyear-mane', ['feather', 'flower', 'feather'], '250 160, 400 80, 690 140, 320 330'),
    ledge(520, 622, 560, mood, 'newyear-mane'),
    lamp(330, 632, 1.2, true),
    at(610, 622, still('4'), 0.42),
    at(488, 634, hero(110108), 0.9),
  );

/** Above the clouds, where the best hunters stand. */
export const beastSky = (mood: Mood = moods.dawn): Drawing =>
  stage(
    'newyear-heaven',
    mood,
    { x: 360, y: 760, r: 190 },
    ...pts('-60 560, 470 470, -40 900, 430 980, 60 1120, 520 720').map(([x, y], i) =>
      mistBand(x, y, 330, mood.mist, `heaven${i}`, 0.8),
    ),
    fog(WIDTH, 1080, 420, mood.mist, 0.95),
  );

/** Carries one person. */
export const cloudStand = (): Drawing => ({
  width: 210,
  height: 92,
  body:
    shape(
      blob(pts('8 52, 26 26, 62 20, 100 8, 146 16, 178 24, 202 48, 186 70, 140 74, 104 86, 62 76, 24 74')),
      wash([0, '#FFFDF6'], [1, '#C9D6DC']),
      `stroke="${ink[900]}" stroke-width="2.6"`,
    ) + stroked('M40 56q16 -16 34 -4q-4 14 -18 8M116 50q18 -16 38 -2q-4 16 -20 8', '#8FA7B3', 3),
});

/** Where the children of the town roll snow. */
export const snowField = (mood: Mood = moods.day): Drawing =>
  stage(
    'newyear-snow',
    mood,
    { x: 360, y: 700, r: 190 },
    pine(30, 1010, 1.7, mood, 'snow-left'),
    pine(690, 1020, 1.9, mood, 'snow-right'),
    street(1010, 'snow-far', [
      [170, 0.95, 1],
      [560, 1.05, 2],
    ]),
    fog(WIDTH, 930, 150, mood.mist, 0.6),
    snow(1030, '#F4F8FA', '#A9BFCC', 'field'),
  );

/** A garden in which only one tree grows. */
export const treeGarden = (mood: Mood = moods.dawn): Drawing =>
  stage(
    'newyear-garden',
    mood,
    { x: 360, y: 700, r: 190 },
    bamboo(36, 1040, 1.6, mood, 'garden-left'),
    bamboo(690, 1046, 1.6, mood, 'garden-right'),
    fog(WIDTH, 930, 150, mood.mist, 0.6),
    shape(
      `M-10 1050Q180 1010 360 1030T730 1024V${STAGE + 4}H-10Z`,
      wash([0, '#C9D79A'], [1, '#8FAE68']),
      'stroke="#6F8F4F" stroke-width="4"',
    ),
    at(194, 1036, hero(110104), 0.92),
    at(588, 1040, hero(110112), 0.92),
  );
