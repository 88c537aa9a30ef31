// The hunt for the divine weapon: where the star came down, what floats over it, and the forges of its exchange.
import {
  at,
  between,
  circle,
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
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { skyIron } from '../../../art/places/things';
import { fog, landscape, mistBand, moods } from '../../../art/scene';
import { ledge, pine, shadow, stone } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';

const [WIDTH, STAGE, HEAD, GROUND] = [720, 1580, 680, 628];
const EDGE = edge(2.6);
const EMBER = '#FF9A4A';

const sparks = (seed: string, number: number, from: number, to: number) => {
  const r = random(seed);
  return count(number, () =>
    circle(between(r, 20, WIDTH - 20), between(r, from, to), between(r, 1.4, 4), EMBER, 'opacity=".8"'),
  ).join('');
};

/** A star falls from the upper right. */
const fallingStar = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    shape(ribbon(pts('0 0, 110 -120, 260 -250'), [26, 14, 1]), '#FFD98A', 'opacity=".55"') +
      shape(ribbon(pts('0 0, 90 -104, 190 -196'), [14, 8, 1]), '#FFF6DC', 'opacity=".8"') +
      circle(0, 0, 46, glow([0, '#FFF6DC', 0.9], [0.4, EMBER, 0.6], [1, EMBER, 0])) +
      circle(0, 0, 13, '#FFF6DC'),
    size,
  );

/** The crater by night, with a sword that grows out of the fallen iron. */
export function crater(hasSword: boolean, mood = moods.night): Drawing {
  const middle = 940;
  const sword =
    circle(360, middle - 170, 250, glow([0, EMBER, 0.6], [0.5, EMBER, 0.22], [1, EMBER, 0])) +
    at(360, middle - 150, object('sword', 0, 0), 5.6, 142) +
    at(360, middle + 30, skyIron(true), 1.5);
  return {
    width: WIDTH,
    height: STAGE,
    body:
      landscape(WIDTH, STAGE, mood, 'hunt-crater', 0.5, { x: 250, y: 330, r: 120 }) +
      fallingStar(560, 300, 1) +
      fallingStar(420, 470, 0.4) +
      ledge(360, middle - 40, 1500, mood, 'hunt-crater') +
      oval(360, middle + 30, 330, 84, wash([0, '#1B222C'], [1, '#4A3A34']), EDGE) +
      oval(360, middle + 44, 270, 58, glow([0, EMBER, 0.75], [1, EMBER, 0.05])) +
      (hasSword ? sword : '') +
      pine(30, middle + 20, 1.8, mood, 'hunt-crater') +
      stone(650, middle + 90, 1.6, 'hunt-crater') +
      stone(90, middle + 130, 1.2, 'hunt-left') +
      fog(WIDTH, middle + 60, 220, mood.mist, 0.35) +
      rect(0, middle + 120, WIDTH, STAGE - middle - 120, wash([0, ink[900], 0], [1, ink[900], 0.75])) +
      sparks('hunt-crater', 46, 420, 1400),
  };
}

/** Around the crater's wall, where the forges stand. */
export function terraces(mood = moods.dusk): Drawing {
  return {
    width: WIDTH,
    height: STAGE,
    body:
      landscape(WIDTH, STAGE, mood, 'hunt-forges', 0.64, { x: 230, y: 420, r: 150 }) +
      fallingStar(520, 330, 0.7) +
      ledge(640, 620, 420, mood, 'hunt-high') +
      pine(700, 624, 1, mood, 'hunt-high') +
      fog(WIDTH, 640, 160, mood.mist, 0.55) +
      ledge(300, 800, 560, mood, 'hunt-middle') +
      at(150, 800, skyIron(false), 0.8) +
      fog(WIDTH, 810, 170, mood.mist, 0.55) +
      ledge(420, 1010, 900, mood, 'hunt-forges') +
      at(676, 1010, skyIron(true), 0.7) +
      fog(WIDTH, 950, 200, mood.mist, 0.4) +
      pine(50, 960, 1.6, mood, 'hunt-forges') +
      mistBand(200, 660, 420, mood.mist, 'hunt-forges', 0.5) +
      sparks('hunt-forges', 34, 300, 1060),
  };
}

/** Somebody has found the first piece. */
export function miner(mood = moods.dusk): Drawing {
  return {
    width: WIDTH,
    height: HEAD,
    body:
      landscape(WIDTH, 900, mood, 'hunt-miner', 0.64, { x: 560, y: 430, r: 116 }) +
      fallingStar(420, 300, 0.6) +
      ledge(500, GROUND - 6, 680, mood, 'hunt-miner') +
      pine(704, GROUND, 1.4, mood, 'hunt-miner') +
      shadow(560, GROUND + 8, 260) +
      at(624, GROUND + 8, skyIron(true), 0.9) +
      at(420, GROUND + 12, skyIron(false), 0.6) +
      at(500, GROUND + 12, hero(110113), 1.1) +
      at(556, GROUND - 96, object('pick', 0, 0), 1.9, -16),
  };
}

const PAD = 190;
const things: Record<string, [thing: ObjectName, light: string]> = {
  exchange: ['hammer', '#E8B07A'],
  quest: ['chest', '#E8705A'],
  pass: ['scroll', '#F6E3AF'],
  login: ['lantern', '#8FD0C4'],
  mine: ['ore', '#8FC4E8'],
};

/** A thing on a piece of the star that still hovers. */
export function floating(name: string): Drawing | null {
  const [thing, light] = things[name] ?? [];
  if (!thing || !light) return null;
  const body =
    circle(0, -4, 92, glow([0, light, 0.85], [0.6, light, 0.35], [1, light, 0])) +
    shape('M-80 26L-44 10H46L82 28L50 58L18 88L-12 70L-52 60Z', wash([0, '#71809A'], [1, '#232B38']), EDGE) +
    shape('M-80 26L-44 10H46L82 28L40 40L-40 40Z', '#9FB0C6', EDGE) +
    stroked('M-36 44L-14 68M40 40L18 84', light, 4) +
    at(0, -16, object(thing, 0, 0), 2);
  return { width: PAD, height: PAD, body: at(PAD / 2, PAD / 2, body, 0.98) };
}

/** Heated air around a day's award. */
export function bubble(): Drawing {
  const size = 212;
  const [light, deep] = ['#FFE2B8', '#B5573A'];
  const body =
    circle(0, 0, 100, glow([0, light, 0.42], [0.72, light, 0.6], [0.95, deep, 0.9], [1, light, 0.95])) +
    circle(0, 0, 99, 'none', `stroke="${paper[50]}" stroke-width="3" opacity=".85"`) +
    shape(ribbon(pts('-76 -30, -58 -62, -24 -80'), [3, 12, 2]), '#FFFFFF', 'opacity=".85"') +
    oval(42, 70, 22, 8, '#FFFFFF', 'opacity=".35"');
  return { width: size, height: size, body: at(size / 2, size / 2, body) };
}

const wares: ObjectName[] = ['pick', 'hammer', 'shield', 'swords', 'crown'];

/** A forge, the grander the higher, with its ware over the fire. One that is closed is cold. */
export function floor(id: string, isOpen: boolean): Drawing {
  const level = Number(id);
  const wide = 50 + level * 4;
  const fire = isOpen ? ['#FFE2A0', EMBER] : ['#5C6769', '#39434E'];
  const tiers = count(Math.ceil(level / 2), (i) =>
    rect(90 - wide + i * 10, 140 - i * 20, 2 * (wide - i * 10), 24, wash([0, '#8E9AA8'], [1, '#465060']), 3, EDGE),
  );
  const top = 140 - (tiers.length - 1) * 20;
  return {
    width: 180,
    height: 198,
    body:
      oval(90, 180, 78, 14, ink[900], 'opacity=".35"') +
      (isOpen ? circle(90, 96, 84, glow([0, EMBER, 0.6], [1, EMBER, 0])) : '') +
      rect(90 - wide - 6, 160, 2 * wide + 12, 22, wash([0, '#6E7A88'], [1, '#2F3742']), 3, EDGE) +
      tiers.join('') +
      shape(
        `M58 ${top}Q54 ${top - 34} 90 ${top - 44}Q126 ${top - 34} 122 ${top}Z`,
        wash([0, fire[0]], [1, fire[1]]),
        EDGE,
      ) +
      stroked(`M52 ${top}H128`, isOpen ? gold[300] : ink[500], 5) +
      at(90, top - 50, object(wares[level - 1] ?? 'sword', 0, 0), 1.3) +
      (isOpen ? circle(62, 171, 5, seal[500], EDGE) + circle(118, 171, 5, seal[500], EDGE) : ''),
  };
}
