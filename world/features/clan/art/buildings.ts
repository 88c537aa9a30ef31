/** The clan's houses, each on a rock that floats among the clouds. Their ground point is (0, 0). */
import {
  at,
  between,
  circle,
  edge,
  glow,
  oval,
  polygon,
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { object } from '../../../art/object';
import { alpha, d, rock, times, wood } from '../../../art/places/land';
import { bush, leaves } from '../../../art/places/plants';
import { cargo, jars } from '../../../art/places/things';
import { mistBand, moods } from '../../../art/scene';
import { bamboo, house, lamp, pine, plum } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

const mood = moods.dawn;
const TILES = wash([0, '#4A5660'], [1, '#20262F']);

export function island(half: number, deep: number, seed: string): string {
  const r = random(`island${seed}`);
  const side = (way: number) =>
    [0.98, 0.9, 0.7, 0.62, 0.36, 0.26].map((reach, i): [number, number] => [
      way * half * (reach + between(r, -0.04, 0.04)),
      8 + (i / 6) * deep + between(r, -6, 6),
    ]);
  const [left, right] = [side(-1), side(1)];
  const tip: [number, number] = [between(r, -14, 14), deep];
  const cracks = times(9, () => d`M${between(r, -0.55, 0.55) * half} ${between(r, 34, deep * 0.4)}l-4 16l7 6l-4 20`);
  const vines = times(7, (i) => d`M${(i / 3 - 1) * half * 0.84} 16q-6 20 2 ${between(r, 30, 66)}`).join('');
  return (
    shape(
      polygon([...left, tip, ...right.toReversed()]),
      wash([0, '#4F8590'], [0.5, '#5C7F86'], [1, '#B9C2B4']),
      edge(2.4),
    ) +
    shape(polygon([...right, tip, [half * 0.16, deep * 0.5], [half * 0.4, 20]]), ink[900], alpha(0.22)) +
    stroked(cracks.join(''), ink[900], 2, alpha(0.35)) +
    stroked(vines, '#4F7A52', 5, 'stroke-dasharray="6 7"') +
    oval(0, 0, half, half * 0.2, wash([0, '#B9C78E'], [1, '#6F9A62']), edge(2.4)) +
    oval(0, 4, half * 0.62, half * 0.11, mood.path, alpha(0.85)) +
    mistBand(-half * 0.9, deep * 0.56, half * 1.7, paper[50], seed, 0.85)
  );
}

/** A roof with lifted corners, its eaves at y. */
const roof = (y: number, half: number, high: number, tiles = TILES) =>
  shape(
    d`M${-half} ${y - 14}Q${-half * 0.8} ${y + 4} ${-half * 0.5} ${y + 4}H${half * 0.5}Q${half * 0.8} ${y + 4} ${half} ${y - 14}Q${half * 0.6} ${y - high * 0.4} ${half * 0.46} ${y - high}H${-half * 0.46}Q${-half * 0.6} ${y - high * 0.4} ${-half} ${y - 14}Z`,
    tiles,
    edge(),
  ) +
  stroked(
    times(9, (i) => d`M${(i - 4) * half * 0.1} ${y - high + 3}L${(i - 4) * half * 0.17} ${y}`).join(''),
    paper[50],
    1.2,
    alpha(0.35),
  ) +
  rect(-half * 0.5, y - high - 6, half, 9, gold[500], 4, edge(2));

const pillars = (xs: number[], top: number, foot = 0) =>
  xs.map((x) => rect(x - 6, top, 12, foot - top, seal[700], 0, edge(2))).join('');

export const flag = (x: number, y: number, high: number, glyph: string, color: string = seal[500]) =>
  at(
    x,
    y,
    stroked(`M0 0V${-high}`, ink[900], 7) +
      stroked(`M0 0V${-high}`, wood.plain, 3.6) +
      circle(0, -high - 4, 5, gold[300], edge(1.6)) +
      shape(`M3 ${6 - high}q24 -8 48 2q-4 30 2 62l-24 -10l-24 12Z`, color, edge(2)) +
      text(27, 34 - high, glyph, { size: 28, align: 'middle', color: gold[100] }),
  );

export const censer = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    stroked('M-4 -78q-16 -20 0 -38t-2 -40M12 -80q14 -16 2 -32', paper[50], 5, alpha(0.75)) +
      stroked('M-24 -20L-32 0M24 -20L32 0M0 -16V2', ink[900], 12) +
      stroked('M-24 -20L-32 0M24 -20L32 0M0 -16V2', gold[700], 7) +
      stroked('M-30 -62V-80H-18V-62M30 -62V-80H18V-62', ink[900], 8) +
      stroked('M-30 -62V-80H-18V-62M30 -62V-80H18V-62', gold[500], 4) +
      shape('M-38 -60Q-48 -14 0 -12Q48 -14 38 -60Z', wash([0, gold[300]], [1, gold[700]]), edge(2.4)) +
      rect(-44, -67, 88, 11, gold[300], 4, edge()) +
      text(0, -36, '盟', { size: 26, align: 'middle', color: lacquer[500] }),
    size,
  );

export const hall = () =>
  island(215, 170, 'hall') +
  pine(-168, -6, 1.1, mood, 3) +
  flag(150, -8, 190, '盟') +
  house(0, 0, 1.5, 'clanHall', { floors: 3, sign: '聚義堂' }) +
  lamp(-140, 22, 0.8) +
  censer(132, 26, 0.5);

export const welfare = () =>
  island(170, 140, 'welfare') +
  plum(-118, -4, 1.15, 7, '#E9A08C') +
  house(8, 0, 1.12, 'treasury', { floors: 2, lit: true, sign: '百寶閣' }) +
  object('chest', 122, -12, 0.8) +
  object('ingot', -104, 6, 0.55);

export function shop(): string {
  const stripes = times(8, (i) =>
    shape(d`M${i * 24 - 96} -112h24l${(i - 3) * 4} 40q-14 16 -28 0Z`, i % 2 ? paper[50] : jade[500], edge(1.8)),
  );
  const wares = (['gourd', 'scroll', 'jade', 'vial'] as const).map((name, i) => object(name, i * 42 - 63, -50, 0.52));
  return (
    island(175, 130, 'shop') +
    bamboo(128, -8, 0.95, mood, 2) +
    rect(-88, -120, 176, 118, '#4B2D25', 0, edge()) +
    pillars([-88, 88], -124) +
    roof(-122, 132, 56) +
    flag(-146, 0, 170, '市', jade[700]) +
    wares.join('') +
    stripes.join('') +
    rect(-100, -36, 200, 38, wood.light, 3, edge()) +
    stroked('M-90 -26H90M-50 -26V-4M0 -26V-4M50 -26V-4', wood.dark, 2) +
    at(-118, 20, jars().body, 0.62) +
    at(126, 20, cargo().body, 0.55)
  );
}

/** A gate tower with the war drum in it. */
export function battle(): string {
  const merlons = times(7, (i) => rect(i * 30 - 101, -92, 22, 18, rock.light, 0, edge(2)));
  return (
    island(145, 120, 'battle') +
    flag(-128, -4, 170, '戰') +
    flag(92, -10, 180, '戰', lacquer[500]) +
    pillars([-50, 50], -158, -76) +
    object('drum', 0, -120, 0.95) +
    roof(-156, 92, 44) +
    merlons.join('') +
    shape('M-112 4L-102 -76H102L112 4Z', wash([0, rock.light], [1, rock.plain]), edge()) +
    stroked(
      'M-104 -50H104M-108 -24H108M-70 -76v26M60 -76v26M-50 -50v26M80 -50v26M-80 -24v26M56 -24v26',
      rock.dark,
      1.6,
    ) +
    shape('M-28 4V-32A28 28 0 0 1 28 -32V4Z', seal[700], edge()) +
    stroked('M0 -60V4', ink[900], 2) +
    [-10, 10].map((x) => circle(x, -22, 3.4, gold[300])).join('')
  );
}

/** A gate before the cave in which the beasts sleep. */
export function guard(): string {
  const r = random('lair');
  return (
    island(175, 140, 'guard') +
    shape(
      polygon(pts('-140 0, -124 -110, -70 -170, -30 -236, 26 -214, 70 -160, 118 -120, 140 0')),
      wash([0, '#5FA596'], [1, '#4F7078']),
      edge(2.4),
    ) +
    shape(polygon(pts('26 -214, 70 -160, 118 -120, 140 0, 70 0, 56 -120')), ink[900], alpha(0.22)) +
    pine(98, -132, 0.7, mood, 9) +
    shape('M-52 0V-62Q0 -140 52 -62V0Z', ink[900]) +
    circle(0, -52, 50, glow([0, jade[300], 0.5], [1, jade[300], 0])) +
    shape('M-30 -64L-8 -54Q-24 -46 -30 -64ZM30 -64L8 -54Q24 -46 30 -64Z', '#FFD65A') +
    pillars([-70, 70], -126, 6) +
    rect(-86, -116, 172, 12, seal[700], 0, edge(2)) +
    roof(-128, 112, 30, wash([0, jade[500]], [1, jade[700]])) +
    rect(-30, -126, 60, 26, lacquer[900], 2, `stroke="${gold[300]}" stroke-width="2"`) +
    text(0, -113, '靈苑', { size: 20, align: 'middle', color: gold[100] }) +
    at(-132, 14, bush(r, leaves.fresh, paper[50]).body, 0.6) +
    at(134, 14, bush(r, leaves.autumn).body, 0.6)
  );
}

/** In flight to the left; `beat` runs from 0 to 1 with each stroke of its wings. */
export function crane(beat: number): string {
  const lift = Math.cos(beat * 2 * Math.PI);
  const feather = (long: number, fill: string) =>
    shape(d`M-5 0Q-11 ${-long * 0.6} 0 ${-long}Q11 ${-long * 0.6} 5 0Z`, fill, edge(1.3));
  /** A fan of feathers with black tips, which folds flat as it passes the body. */
  const wing = (lean: number, fill: string) => {
    const fan = (share: number, color: string) =>
      times(6, (i) => at(12 - i * 4, 0, feather((42 + i * 6) * share, color), 1, lean + 55 - i * 11)).join('');
    return at(-2, -2, fan(1, ink[700]) + fan(0.76, fill), `1 ${(lift * 0.85 + 0.2).toFixed(2)}`);
  };
  const neck = 'M-20 2Q-44 8 -62 -8';
  return at(
    0,
    lift * 4,
    wing(-44, paper[200]) +
      stroked('M30 6L92 18M30 4L90 9', '#8A6A48', 2.4) +
      shape('M24 -6L58 2L26 12Z', ink[700], edge(1.3)) +
      stroked(neck, ink[900], 9) +
      oval(4, 2, 32, 12, paper[50], edge(1.6)) +
      stroked(neck, paper[50], 6) +
      shape('M-68 -12L-94 -5L-68 -5Z', '#E0A53C', edge(1)) +
      circle(-65, -9, 6.4, paper[50], edge(1.4)) +
      circle(-65, -14, 3.2, seal[500]) +
      wing(6, paper[50]),
  );
}
