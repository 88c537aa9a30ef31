// The wheel of luck and the hall in which it stands.
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { object } from '../../../art/object';
import { disc, fog, landscape, moods, mountains } from '../../../art/scene';
import { house, lamp, ledge, pine, shadow } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';

const EDGE = edge(3);
const RADIUS = 293;
const ring = (r: number, color: string, width: number) =>
  circle(0, 0, r, 'none', `stroke="${color}" stroke-width="${width}"`);

/** Clouds that wind about the middle, as on a lacquer plate. */
function clouds(color: string, alpha: number, seed: string): string {
  const r = random(seed);
  return count(16, (i) => {
    const [x, y] = turn((i / 16) * 2 * Math.PI, between(r, 120, 262));
    const size = between(r, 0.7, 1.2);
    return at(
      x,
      y,
      stroked('M-26 8q-10 -16 6 -18q4 -14 20 -8q16 -4 16 10q10 8 -2 16', color, 3.4, `opacity="${alpha}"`),
      size,
      i * 22.5,
    );
  }).join('');
}

const plate = (inner: string, outer: string, line: string, alpha: number, seed: string): Drawing => {
  const body =
    circle(0, 0, RADIUS, glow([0, inner], [0.62, inner], [1, outer])) +
    clouds(line, alpha, seed) +
    ring(RADIUS - 10, line, 2) +
    ring(150, line, 1.6);
  return { width: 2 * RADIUS, height: 2 * RADIUS, body: at(RADIUS, RADIUS, body) };
};

/** What shows through the sector under the pointer, and through those of large awards. */
export const litPlate = () => plate('#FFE9A8', '#F0B24A', paper[50], 0.7, 'lit');
export const bigPlate = () => plate('#D4523A', '#8E1F12', gold[300], 0.5, 'big');

/** The rim with its lamps, and the ground below all sectors. */
export function wheel(): Drawing {
  const lamps = count(24, (i) => {
    const [x, y] = turn((i / 24) * 2 * Math.PI, 311);
    return (
      circle(x, y, 14, glow([0, gold[300], 0.6], [1, gold[300], 0])) +
      circle(x, y, 6.5, i % 2 ? paper[50] : gold[300], EDGE)
    );
  });
  const body =
    circle(0, 8, 326, ink[900], 'opacity=".35"') +
    circle(0, 0, 326, wash([0, '#7A2E28'], [1, lacquer[700]]), EDGE) +
    ring(321, gold[500], 3) +
    ring(300, gold[300], 4) +
    circle(0, 0, RADIUS, glow([0, '#4A2A3A'], [0.7, '#3A2233'], [1, '#24141F'])) +
    clouds(gold[500], 0.28, 'dark') +
    ring(150, gold[700], 1.6) +
    lamps.join('');
  return { width: 660, height: 660, body: at(330, 330, body) };
}

/** It points upwards from its hub. */
export function pointer(): Drawing {
  const needle =
    shape(polygon(pts('0 -132, 17 -86, 10 -40, -10 -40, -17 -86')), wash([0, seal[300]], [1, seal[500]]), EDGE) +
    stroked('M0 -112V-56', gold[100], 3);
  const hub =
    circle(0, 0, 54, wash([0, gold[100]], [1, gold[500]]), EDGE) +
    circle(0, 0, 42, wash([0, '#7A2E28'], [1, lacquer[900]]), EDGE) +
    object('flower', 0, 0, 0.9);
  return { width: 120, height: 196, body: at(60, 136, needle + hub) };
}

export const dividingLine = (): Drawing => ({
  width: 6,
  height: RADIUS,
  body:
    rect(0, 0, 6, RADIUS, ink[900], 0, 'opacity=".45"') + rect(2, 0, 2, RADIUS, wash([0, gold[300]], [1, gold[700]])),
});

/** An open hall by night: the wheel stands between its pillars, before the moon. */
export function hall(): Drawing {
  const mood = { ...moods.night, sky: ['#1B1836', '#4C3B63'] as [string, string], mist: '#8C79A6', hill: '#171430' };
  const r = random('wheel hall');
  const stars = count(70, () =>
    circle(
      between(r, 0, 720),
      between(r, 0, 620),
      between(r, 0.8, 2.2),
      gold[100],
      `opacity="${between(r, 0.3, 0.9).toFixed(2)}"`,
    ),
  );
  const pillar = (x: number) =>
    rect(x - 34, 150, 68, 1150, wash([0, '#7A2E28'], [1, lacquer[700]]), 0, EDGE) +
    rect(x - 20, 150, 10, 1150, '#C5584A', 0, 'opacity=".5"') +
    rect(x - 46, 150, 92, 40, gold[500], 6, EDGE) +
    rect(x - 48, 1290, 96, 40, '#54404A', 6, EDGE);
  const lantern = (x: number, y: number) =>
    stroked(`M${x} 96V${y - 60}`, ink[900], 3) +
    circle(x, y, 96, glow([0, '#FFB45A', 0.5], [1, '#FFB45A', 0])) +
    object('lantern', x, y, 2.3);
  const drape = shape(
    ribbon(pts('-20 120, 120 196, 250 130, 360 206, 470 130, 600 196, 740 120'), [44, 62, 40, 70, 40, 62, 44]),
    seal[500],
    EDGE,
  );
  const floor =
    rect(0, 1300, 720, 280, wash([0, '#4A3340'], [1, '#1E1215'])) +
    count(8, (i) => stroked(`M${-200 + i * 160} 1580L${160 + i * 57} 1300`, ink[900], 2.4, 'opacity=".5"')).join('') +
    stroked('M0 1376H720M0 1474H720', ink[900], 2.4, 'opacity=".5"') +
    oval(360, 1372, 300, 40, glow([0, '#FFD98A', 0.4], [1, '#FFD98A', 0]));
  const body =
    rect(0, 0, 720, 1580, wash([0, mood.sky[0]], [0.75, mood.sky[1]], [1, mood.mist])) +
    stars.join('') +
    disc(360, 680, 318, mood, 'wheel') +
    mountains(720, 1250, 300, mood.hill, 'wheel far', { alpha: 0.5, peaks: 5 }) +
    fog(720, 1100, 190, mood.mist, 0.7) +
    mountains(720, 1310, 160, mood.hill, 'wheel near', { alpha: 0.85, peaks: 6 }) +
    floor +
    pillar(22) +
    pillar(698) +
    lantern(112, 300) +
    lantern(608, 300) +
    rect(0, 0, 720, 128, wash([0, lacquer[900]], [1, lacquer[500]]), 0, EDGE) +
    drape;
  return { width: 720, height: 1580, body: clipped('M0 0H720V1580H0Z', body) };
}

/** A stall with keys, for the head of the packs. */
export function keyStall(): Drawing {
  const mood = moods.dusk;
  const r = random('keys');
  const keys = pts('230 200, 360 120, 470 230, 640 150, 270 460, 690 250, 360 410').map(([x, y]) =>
    at(x, y, object('key', 0, 0, 1), between(r, 0.7, 1.1), between(r, -30, 30)),
  );
  const body =
    landscape(720, 900, mood, 'keys', 0.64, { x: 560, y: 440, r: 118 }) +
    keys.join('') +
    pine(706, 628, 1.1, mood, 'keys') +
    ledge(530, 622, 460, mood, 'keys') +
    house(640, 632, 1.1, 'keys', { floors: 2, lit: true, sign: '鑰匙' }) +
    lamp(470, 634, 1, true) +
    object('chest', 548, 600, 1.5) +
    shadow(430, 636, 90) +
    at(430, 636, hero(110103), 0.92);
  return { width: 720, height: 680, body };
}

/** A round board for a button beside the wheel. */
export const sideButton = (thing: 'scroll' | 'pouch'): Drawing => ({
  width: 88,
  height: 88,
  body:
    circle(44, 46, 40, ink[900], 'opacity=".35"') +
    circle(44, 43, 40, wash([0, '#7A2E28'], [1, lacquer[700]]), EDGE) +
    at(44, 43, ring(34, gold[500], 2)) +
    object(thing, 44, 43, 0.92),
});
