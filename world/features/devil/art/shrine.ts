/** Where heroes put on their stones, and where these are forged: a ring of old stone on the edge of the night. */
import {
  at,
  between,
  circle,
  type Drawing,
  glow,
  oval,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { pine, stone } from '../../../art/scenery';
import { gold, ink } from '../../../art/tokens';
import { gems } from './gems';

const [WIDTH, HEIGHT] = [720, 1580];
const edge = `stroke="${ink[900]}" stroke-width="4" stroke-linejoin="round"`;
const SKY = ['#141225', '#3B3157', '#8A6F86'];
const HILL = '#171428';

function stars(amount: number, height: number): string {
  const r = random('devil stars');
  return count(amount, () =>
    circle(
      between(r, 0, WIDTH),
      between(r, 0, height),
      between(r, 0.8, 2.6),
      '#F4E9D2',
      `opacity="${between(r, 0.25, 0.9)}"`,
    ),
  ).join('');
}

/** Wisps over the ground: what is left of demons. */
function wisps(from: number, to: number, amount: number): string {
  const r = random('devil wisps');
  return count(amount, (i) => {
    const [x, y, size] = [between(r, 20, 700), between(r, from, to), between(r, 5, 12)];
    const color = ['#9FE0D8', '#C7A6F0', '#F4B07A'][i % 3];
    const tail = ribbon(
      [
        [x, y],
        [x + size * 0.7, y - size * 1.7],
        [x - size * 0.4, y - size * 3.2],
      ],
      [size * 1.5, size * 0.8, 0.5],
    );
    return (
      circle(x, y, size * 4.5, glow([0, color, 0.5], [1, color, 0])) +
      shape(tail, color, 'opacity=".7"') +
      circle(x, y, size * 0.8, '#FFFDF2')
    );
  }).join('');
}

/** A standing stone with a carved sign. */
const pillar = (x: number, y: number, size: number, sign: string) =>
  at(
    x,
    y,
    oval(0, 6, 66, 13, ink[900], 'opacity=".45"') +
      shape('M-42 4L-36 -190L-14 -226L22 -218L40 -176L44 4Z', wash([0, '#6E678A'], [1, '#2B2740']), edge) +
      stroked('M-34 -60L-20 -86M30 -150L18 -128M-28 -170L-10 -150', ink[900], 3, 'opacity=".45"') +
      circle(2, -118, 30, glow([0, '#F6C98A', 0.75], [1, '#F6C98A', 0])) +
      at(2, -118, sign, 0.62),
    size,
  );

const night = (horizon: number) =>
  rect(0, 0, WIDTH, HEIGHT, wash([0, SKY[0]], [0.45, SKY[1]], [0.78, SKY[2]], [1, SKY[1]])) +
  stars(150, 900) +
  mountains(WIDTH, horizon, 380, HILL, 'devil far', { alpha: 0.35, peaks: 4, steep: 0.9 }) +
  fog(WIDTH, horizon - 190, 220, '#B79AAE', 0.5) +
  mountains(WIDTH, horizon + 70, 260, HILL, 'devil near', { alpha: 0.75, peaks: 5 }) +
  fog(WIDTH, horizon - 30, 190, '#A98BA6', 0.7);

/** The picture grows upwards with the stage, so all that counts lies at its foot. */
export function shrine(): Drawing {
  const ground = 1010;
  const flags = count(24, (i) => {
    const a = (i * Math.PI) / 12;
    const [x, y] = turn(a, 1);
    const [x2, y2] = turn(a + 0.2, 1);
    return stroked(
      `M${360 + x * 236} ${ground + 82 + y * 58}L${360 + x2 * 312} ${ground + 82 + y2 * 84}`,
      ink[900],
      2.4,
      'opacity=".5"',
    );
  }).join('');
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      night(900) +
      rect(0, ground - 40, WIDTH, HEIGHT - ground + 40, wash([0, '#4A4062'], [0.3, '#2C2742'], [1, '#15121F'])) +
      mistBand(-60, ground - 110, 330, '#C9AFC0', 'devil left', 0.4) +
      mistBand(470, ground - 70, 320, '#C9AFC0', 'devil right', 0.4) +
      pillar(66, ground + 2, 0.8, objects.fire) +
      pillar(650, ground - 4, 0.86, objects.drop) +
      oval(360, ground + 90, 330, 92, ink[900], 'opacity=".5"') +
      oval(360, ground + 82, 320, 88, wash([0, '#847C9E'], [1, '#48415F']), edge) +
      flags +
      oval(360, ground + 82, 236, 60, wash([0, '#6B6388'], [1, '#3C3654']), edge) +
      oval(360, ground + 82, 222, 54, 'none', `stroke="${gold[300]}" stroke-width="2.5" opacity=".8"`) +
      stone(70, ground + 190, 1.2, 'devil1') +
      stone(664, ground + 170, 1, 'devil2') +
      wisps(560, 1140, 20),
  };
}

/** The forge: an altar with a bowl of cold fire between two old pines. */
export function altar(): Drawing {
  const ground = 1108;
  const dark = { ...moods.night, leaf: '#1D2A3A' };
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      night(900) +
      disc(360, 728, 168, { ...moods.night, disc: '#F0C58E' }, 'altar') +
      fog(WIDTH, 800, 200, '#A98BA6', 0.6) +
      rect(0, ground - 60, WIDTH, HEIGHT - ground + 60, wash([0, '#4A4062'], [0.3, '#2C2742'], [1, '#15121F'])) +
      pine(30, ground + 60, 1.5, dark, 'altar1') +
      pine(690, ground + 50, 1.35, dark, 'altar2') +
      oval(360, ground + 96, 300, 46, ink[900], 'opacity=".5"') +
      shape(
        `M110 ${ground + 90}L146 ${ground - 6}H574L610 ${ground + 90}Z`,
        wash([0, '#6E678A'], [1, '#332E49']),
        edge,
      ) +
      shape(
        `M168 ${ground - 6}L200 ${ground - 66}H520L552 ${ground - 6}Z`,
        wash([0, '#857DA2'], [1, '#4C4566']),
        edge,
      ) +
      stroked(`M150 ${ground + 40}H570M190 ${ground - 34}H530`, gold[500], 3, 'opacity=".8"') +
      wisps(520, 1080, 16),
  };
}

/** A cave in whose walls stones glimmer, over the bag. */
export function cave(): Drawing {
  const [width, height] = [720, 300];
  const r = random('devil cave');
  const spots = count(26, (i) => ({ x: 14 + (i * 692) / 25, y: 96 + 74 * Math.sin(i * 1.9) + between(r, 0, 40) }));
  const names = ['gem_flame', 'gem_deep', 'gem_peak', 'gem_violet', 'gem_azure', 'gem_glimmer', 'gem_crimson'];
  const stalactites = count(19, (i) => {
    const [x, long, half] = [i * 40, between(r, 26, 96), between(r, 16, 30)];
    return shape(`M${x - half} -4L${x} ${long}L${x + half} -4Z`, wash([0, '#1B1730'], [1, '#4C436A']), edge);
  });
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#1B1730'], [0.6, '#4A3F66'], [1, '#2A2440'])) +
      circle(360, 170, 330, glow([0, '#F4C79A', 0.42], [1, '#F4C79A', 0])) +
      stalactites.join('') +
      spots
        .map(({ x, y }, i) => {
          const size = between(r, 0.5, 1.15);
          const light = ['#F4B07A', '#9FE0D8', '#F3DC9C', '#C7A6F0'][i % 4];
          return (
            circle(x, y, 46 * size, glow([0, light, 0.5], [1, light, 0])) +
            at(x, y, gems[names[i % names.length]], size, between(r, -24, 24))
          );
        })
        .join('') +
      rect(0, 220, width, 80, wash([0, ink[900], 0], [1, ink[900], 0.8])),
  };
}
