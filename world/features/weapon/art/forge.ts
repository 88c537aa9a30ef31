/** The two smithies, and the fire in their furnaces. */
import {
  at,
  between,
  circle,
  clipped,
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
import { type Effect, loop, once } from '../../../art/effect';
import { burst, count, rays, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { mistBand, mountains } from '../../../art/scene';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { diamond } from '../../../art/ui';

const [WIDTH, HEIGHT] = [720, 1580];
/** The furnace's mouth, over which the fire stands. */
const MOUTH = { x: 360, y: 1040, rx: 150, ry: 30 };
const edge = `stroke="${ink[900]}" stroke-width="4" stroke-linejoin="round"`;

interface Smithy {
  wall: string[];
  stone: string;
  light: string;
  metal: string[];
}

const usual: Smithy = {
  wall: ['#2A1A1A', '#5B322B'],
  stone: '#7A4A3C',
  light: '#FFB561',
  metal: ['#8C6A4C', '#3A2620'],
};
const advanced: Smithy = {
  wall: ['#141A2C', '#34486A'],
  stone: '#5A6E92',
  light: '#FFE3A0',
  metal: [gold[300], gold[700]],
};

const bricks = (color: string) =>
  count(34, (row) =>
    count(8, (i) =>
      rect(
        i * 104 - (row % 2) * 52 - 20,
        row * 46,
        98,
        40,
        color,
        5,
        `opacity="${0.1 + ((row * 7 + i * 3) % 5) * 0.03}"`,
      ),
    ).join(''),
  ).join('');

/** A pillar with its lantern, which only tall stages have room for; the right one is its mirror. */
const pillar = ({ metal, light }: Smithy) =>
  rect(0, 0, 56, 1180, wash([0, lacquer[700]], [1, lacquer[500]]), 0, edge) +
  [130, 470, 1080].map((y) => rect(-6, y, 68, 22, wash([0, metal[0]], [1, metal[1]]), 4, edge)).join('') +
  stroked('M56 228H122V268', metal[1], 7) +
  circle(122, 320, 120, glow([0, light, 0.55], [1, light, 0])) +
  at(122, 318, objects.lantern, 1.7);

function furnace({ metal, light }: Smithy): string {
  const { x, y, rx, ry } = MOUTH;
  const body = `M${x - rx - 22} ${y}C${x - 250} ${y + 150} ${x - 190} ${y + 270} ${x - 120} ${y + 300}H${x + 120}C${x + 190} ${y + 270} ${x + 250} ${y + 150} ${x + rx + 22} ${y}Z`;
  const ear = (side: number) =>
    stroked(`M${x + side * 178} ${y + 6}q${side * 66} -50 ${side * 52} 46`, ink[900], 26) +
    stroked(`M${x + side * 178} ${y + 6}q${side * 66} -50 ${side * 52} 46`, metal[0], 17);
  return (
    oval(x, y + 306, 300, 40, ink[900], 'opacity=".5"') +
    ear(-1) +
    ear(1) +
    shape(body, wash([0, metal[0]], [1, metal[1]]), edge) +
    stroked(`M${x - 205} ${y + 92}Q${x} ${y + 132} ${x + 205} ${y + 92}`, ink[900], 5, 'opacity=".6"') +
    stroked(`M${x - 206} ${y + 172}Q${x} ${y + 212} ${x + 206} ${y + 172}`, ink[900], 5, 'opacity=".6"') +
    count(7, (i) =>
      shape(diamond(x - 156 + i * 52, y + 142 + 18 * Math.sin((i / 6) * Math.PI), 11), light, 'opacity=".85"'),
    ).join('') +
    oval(x, y, rx + 26, ry + 10, metal[0], edge) +
    oval(x, y, rx, ry, ink[900]) +
    oval(x, y + 4, rx - 12, ry - 8, glow([0, '#FFF4C8'], [0.6, '#FF9A3C'], [1, seal[700]]))
  );
}

function smithy(look: Smithy, beyond: string): Drawing {
  const { wall, stone, light } = look;
  const r = random(light);
  const sparks = count(46, () =>
    circle(
      between(r, 120, 600),
      between(r, 420, 1100),
      between(r, 1.2, 3.6),
      light,
      `opacity="${between(r, 0.25, 0.9)}"`,
    ),
  ).join('');
  // A round window: the one disc of the picture, behind the weapon in the middle.
  const window =
    circle(360, 650, 300, glow([0, light, 0.5], [0.7, light, 0.22], [1, light, 0])) +
    circle(360, 650, 232, ink[900]) +
    beyond;
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, wall[0]], [0.75, wall[1]], [1, wall[0]])) +
      bricks(stone) +
      window +
      circle(360, 650, 232, 'none', `stroke="${ink[900]}" stroke-width="20"`) +
      circle(360, 650, 232, 'none', `stroke="${look.metal[0]}" stroke-width="11"`) +
      at(14, 0, pillar(look)) +
      at(706, 0, pillar(look), '-1 1') +
      rect(0, 1220, WIDTH, 360, wash([0, lacquer[500]], [1, lacquer[900]])) +
      stroked('M0 1220H720', ink[900], 5) +
      circle(MOUTH.x, MOUTH.y - 60, 330, glow([0, '#FFB347', 0.55], [1, '#FF7A2E', 0])) +
      furnace(look) +
      sparks,
  };
}

const PANE = 'M360 424A226 226 0 1 1 359.9 424Z';

const inWindow = (sky: string[], disc: string, body: string) =>
  clipped(PANE, rect(120, 410, 480, 480, wash([0, sky[0]], [1, sky[1]])) + circle(360, 610, 118, disc) + body);

export const commonSmithy = (): Drawing =>
  smithy(
    usual,
    inWindow(
      ['#D9814E', '#F6D9A2'],
      '#FFF0C8',
      mountains(WIDTH, 790, 150, '#8E5A4E', 3) + mistBand(500, 790, 70, '#F6D9A2', 'forge'),
    ),
  );

export const advancedSmithy = (): Drawing =>
  smithy(
    advanced,
    inWindow(
      ['#1C2748', '#7C9CC4'],
      paper[50],
      mountains(WIDTH, 790, 150, '#40587E', 5) + mistBand(500, 790, 70, '#BFD2E8', 'forge'),
    ),
  );

/** Tongues that sway over the mouth, each with its own beat; after a round all stand as at first. */
const fire =
  ([outer, inner, core]: string[]) =>
  (t: number): string => {
    const round = 2 * Math.PI;
    const tongue = (x: number, height: number, width: number, phase: number, color: string, alpha: number) => {
      const sway = Math.sin(round * (t + phase));
      const top = -height * (1 + 0.16 * Math.sin(round * (t * 2 + phase)));
      return shape(
        ribbon(
          [
            [x, 8],
            [x + 12 * sway, top * 0.36],
            [x - 16 * sway, top * 0.7],
            [x + 20 * sway, top],
          ],
          [width * 0.8, width, width * 0.5, 1],
        ),
        color,
        `opacity="${alpha}"`,
      );
    };
    const layer = (color: string, size: number, alpha: number) =>
      [-92, -48, 0, 46, 90]
        .map((x, i) => tongue(x * size, (150 + 90 * (1 - Math.abs(x) / 92)) * size, 62 * size, i * 0.23, color, alpha))
        .join('');
    return at(0, 120, layer(outer, 1, 0.82) + layer(inner, 0.74, 0.9) + layer(core, 0.44, 0.95));
  };

const size = { width: 300, height: 300 };

/** Sparks run together, and on the key frame the new weapon flashes up. */
const birth = (light: string) => (t: number) => {
  const key = 0.66;
  const r = random('birth');
  if (t > key) return at(0, 0, rays((t - key) / (1 - key), light) + burst((t - key) / (1 - key), light, 3), 1.9);
  const near = 1 - t / key;
  return (
    circle(0, 0, 150 * (1 - near), glow([0, '#FFFFFF', 0.9], [0.4, light, 0.6], [1, light, 0])) +
    count(26, () => {
      const [x, y] = turn(between(r, 0, 7), between(r, 80, 230) * near);
      return circle(x, y, between(r, 3, 7), light);
    }).join('')
  );
};
const birthSize = { width: 480, height: 480, key: 16, scale: 0.5 };

export const forgeEffects: Record<string, Effect> = {
  weapon_forge_light: once(birth('#FFD24A'), 24, 1, birthSize),
  weapon_forge_common_light: once(birth('#C9DCFF'), 24, 1, birthSize),
  weapon_fire_1: loop(fire(['#E2562A', '#FFA23C', '#FFF0B0']), 11, 4, size),
  weapon_fire_2: loop(fire(['#4E7FE0', '#9FD4FF', '#FFFFFF']), 11, 4, size),
};
