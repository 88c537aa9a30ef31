import {
  at,
  between,
  blob,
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
import { rock, times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains, sky } from '../../../art/scene';
import { bamboo, stone } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { sealMark } from '../../../art/ui';

interface Glaze {
  clay: [string, string];
  light: string;
}

/** Each floor has jars of its own glaze. */
const glazes: Glaze[] = [
  { clay: ['#5E9484', '#234A45'], light: '#B8F7A0' },
  { clay: ['#C68A4A', '#6B3A1E'], light: '#FFD98A' },
  { clay: ['#8E4A66', '#3B1B33'], light: '#F0A6E0' },
];
const glazeOf = (floor: string) => glazes[(Number(floor) - 1) % glazes.length];

/** A jar in which something lives. Its foot is at the point; without light it sleeps. */
function jar(x: number, y: number, size: number, { clay, light }: Glaze, lit = true, mark = ''): string {
  const body = 'M-52 0Q-92 -48 -66 -104Q-52 -124 -34 -126H34Q52 -124 66 -104Q92 -48 52 0Z';
  const eye = (side: number) =>
    shape(
      `M${side * 12} -66Q${side * 30} -84 ${side * 46} -70Q${side * 30} -56 ${side * 12} -66Z`,
      lit ? light : ink[900],
    );
  return at(
    x,
    y,
    oval(0, 2, 74, 13, ink[900], 'opacity=".3"') +
      (lit ? circle(0, -66, 110, glow([0, light, 0.45], [1, light, 0])) : '') +
      shape(body, wash([0, clay[0]], [1, clay[1]]), edge(3)) +
      stroked('M-66 -40Q0 -22 66 -40M-72 -54Q0 -34 72 -54', clay[1], 2.4, 'opacity=".7"') +
      shape(
        'M-52 -104Q-66 -60 -48 -22',
        'none',
        `stroke="${paper[50]}" stroke-width="5" opacity=".28" stroke-linecap="round"`,
      ) +
      eye(-1) +
      eye(1) +
      rect(-40, -140, 80, 16, clay[1], 5, edge(2.4)) +
      shape('M-58 -138Q-40 -166 0 -172Q40 -166 58 -138Z', wash([0, clay[0]], [1, clay[1]]), edge(2.8)) +
      circle(0, -176, 9, gold[300], edge(2)) +
      stroked('M-44 -132q44 14 88 0', seal[500], 5) +
      (mark ? rect(-17, -122, 34, 58, '#F0D98A', 2, edge(1.8)) + sealMark(0, -94, mark, 26) : ''),
    size,
  );
}

/** A floor as a jar on its rock, in the list of floors. */
export function guFloor(floor: string, state: string): Drawing {
  const glaze = glazeOf(floor);
  const lit = state === 'on';
  const r = random(`gufloor${floor}`);
  const rim = times(10, (i): [number, number] => {
    const a = (i / 10) * 2 * Math.PI;
    return [180 + Math.cos(a) * between(r, 140, 156), 338 + Math.sin(a) * 34];
  });
  const body =
    shape(blob(rim.map(([x, y]) => [x, y + 16])), rock.dark, edge(3)) +
    shape(blob(rim), wash([0, '#7F9E74'], [1, '#4E6F56']), edge(3)) +
    jar(86, 334, 0.6, glazeOf(String(Number(floor) + 1)), false) +
    jar(282, 338, 0.5, glaze, lit) +
    jar(180, 346, 1.5, glaze, lit, '蠱');
  return { width: 360, height: 396, body: lit ? body : `<g opacity=".96">${body}</g>` };
}

/** The valley of the jars by night. */
export function guValley(): Drawing {
  const mood = { ...moods.night, hill: '#123330', mist: '#7FA89A', disc: '#D8F3B0' };
  const [w, h] = [720, 1580];
  const firefly = random('firefly');
  const body =
    sky(w, h, { ...mood, sky: ['#0E1F24', '#4E7A70'] }) +
    disc(510, 330, 132, mood, 'gu') +
    mountains(w, 900, 620, mood.hill, 'gua', { alpha: 0.4, peaks: 4, steep: 1.5 }) +
    fog(w, 560, 420, mood.mist, 0.5) +
    mountains(w, 1230, 520, mood.hill, 'gub', { alpha: 0.75, peaks: 4, steep: 1.4 }) +
    fog(w, 930, 360, mood.mist, 0.5) +
    mountains(w, 1640, 420, mood.hill, 'guc', { alpha: 0.95, peaks: 3 }) +
    bamboo(60, 1460, 2.2, mood, 'gu1') +
    bamboo(676, 1330, 1.9, mood, 'gu2') +
    stone(140, 1480, 1.6, 3) +
    times(4, (i) => mistBand(i % 2 ? 380 : -90, 640 + i * 190, 420, mood.mist, `gu${i}`, 0.45)).join('') +
    times(46, () => {
      const [x, y, size] = [between(firefly, 10, 710), between(firefly, 420, 1540), between(firefly, 1.4, 3.6)];
      return circle(x, y, size * 4, glow([0, '#D6FF8A', 0.5], [1, '#D6FF8A', 0])) + circle(x, y, size, '#EFFFC0');
    }).join('');
  return { width: w, height: h, body };
}

/** Inside a floor: a shaft that leads upwards between shelves of jars. */
export function guShaft(floor: string): Drawing {
  const { clay, light } = glazeOf(floor);
  const [w, h] = [720, 1580];
  const shelf = (y: number, i: number) =>
    [
      [-20, 74],
      [646, 74],
    ]
      .map(
        ([x, width], side) =>
          times(2, (k) => jar(x + 20 + k * 44 + side * 8, y, 0.34, glazes[(i + k + side) % 3], (i + k) % 3 === 0)).join(
            '',
          ) + rect(x, y, width + 30, 14, '#4B2D25', 0, edge(2)),
      )
      .join('');
  const body =
    rect(0, 0, w, h, wash([0, '#16201F'], [0.5, clay[1]], [1, '#141B1C'])) +
    circle(360, 620, 560, glow([0, light, 0.32], [0.6, light, 0.1], [1, light, 0])) +
    times(26, (row) =>
      stroked(
        times(7, (i) => `M${i * 118 - (row % 2) * 59} ${row * 62}v62`).join('') + `M0 ${row * 62}H${w}`,
        ink[900],
        3,
        'opacity=".28"',
      ),
    ).join('') +
    times(7, (i) => shelf(170 + i * 220, i)).join('') +
    fog(w, 1200, 420, light, 0.12);
  return { width: w, height: h, body };
}

/** The slab on which a keeper stands, with the ladder to the next one. */
export function guLedge(floor: string, state: string): Drawing {
  const { clay, light } = glazeOf(floor);
  const lit = state === 'lit';
  const body =
    stroked('M330 0V262M390 0V262', ink[900], 12) +
    stroked('M330 0V262M390 0V262', '#8A6A3E', 6) +
    times(
      9,
      (i) => stroked(`M330 ${16 + i * 30}H390`, ink[900], 9) + stroked(`M330 ${16 + i * 30}H390`, '#B58B47', 4),
    ).join('') +
    (lit ? oval(360, 268, 300, 74, light, 'opacity=".2"') : '') +
    shape('M104 262L150 322Q360 350 570 322L616 262Z', wash([0, rock.plain], [1, rock.dark]), edge(2.6)) +
    oval(360, 262, 258, 36, lit ? '#A9B7A4' : '#5C6662', edge(2.6)) +
    oval(360, 262, 196, 25, 'none', `stroke="${lit ? light : clay[1]}" stroke-width="4" stroke-dasharray="26 12"`) +
    shape(ribbon(pts('150 318, 190 338, 176 372'), [10, 8, 1]), '#3F6255', edge(1.6)) +
    shape(ribbon(pts('560 322, 536 344, 548 380'), [10, 8, 1]), '#3F6255', edge(1.6)) +
    jar(168, 268, 0.52, glazeOf(floor), lit) +
    jar(556, 268, 0.46, glazeOf(floor), lit);
  return { width: 720, height: 384, body };
}

/** Behind the title of the conditions. */
export const guBand = (): Drawing => ({
  width: 576,
  height: 92,
  body:
    rect(0, 0, 576, 92, wash([0, '#234A45'], [1, '#173230']), 12) +
    jar(70, 88, 0.48, glazes[0]) +
    jar(506, 88, 0.48, glazes[1]) +
    circle(288, 46, 130, glow([0, '#B8F7A0', 0.24], [1, '#B8F7A0', 0])),
});
