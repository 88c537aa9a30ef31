// The heads of the revel, one a stage. The left stays free for the title, and the lowest stage shows only the lower half.
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  line,
  type Point,
  pts,
  random,
  shape,
  stroked,
} from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { landscape, type Mood, moods } from '../../../art/scene';
import { house, lamp, ledge } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';

const WIDTH = 720;
const HEIGHT = 680;
const GROUND = 628;
const EDGE = edge();

/** What each stage is about, and its time of the day. */
const themes: Record<number, [thing: ObjectName, mood: Mood]> = {
  1001: ['book', moods.dusk],
  1002: ['peach', moods.dawn],
  1003: ['gourd', moods.day],
  1004: ['swords', moods.night],
  1005: ['flag', moods.dusk],
  1006: ['bell', moods.night],
  1007: ['lantern', moods.night],
};

/** A line across the street with little flags and lanterns on it. */
function garland(from: Point, to: Point, sag: number, n: number): string {
  const place = (share: number): Point => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share + sag * 4 * share * (1 - share),
  ];
  const spine = Array.from({ length: n + 2 }, (_, i) => place(i / (n + 1)));
  const hung = spine.slice(1, -1).map(([x, y], i) => {
    if (i % 3 === 1) return object('lantern', x, y + 24, 0.72);
    return at(x, y, shape('M-9 0H9L0 24Z', i % 2 ? seal[500] : gold[300], EDGE));
  });
  return stroked(line(spine), ink[900], 2.4) + hung.join('');
}

/** Bursts in the sky, of short strokes around a glow. */
function firework([x, y]: Point, size: number, color: string, seed: string): string {
  const r = random(seed);
  const rays = Array.from({ length: 18 }, (_, i) => {
    const angle = (i / 18) * 2 * Math.PI + between(r, -0.08, 0.08);
    const [from, to] = [size * between(r, 0.35, 0.5), size * between(r, 0.8, 1)];
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    return stroked(`M${x + dx * from} ${y + dy * from}L${x + dx * to} ${y + dy * to}`, color, 3, 'opacity=".85"');
  });
  return circle(x, y, size, glow([0, color, 0.35], [1, color, 0])) + rays.join('') + circle(x, y, 4, paper[50]);
}

export function revelPainting(stage: number): Drawing {
  const [thing, mood] = themes[stage] ?? themes[1007];
  const seed = `revel${stage}`;
  const view = landscape(WIDTH, 900, mood, seed, 0.64, { x: 552, y: 430, r: 118 });
  const bursts = pts('250 150, 430 90, 660 170').map((place, i) =>
    firework(place, [58, 44, 52][i], [gold[300], seed.length % 2 ? seal[300] : '#F6D7C8', '#FFD98A'][i], `${seed}${i}`),
  );
  const body =
    view +
    bursts.join('') +
    ledge(540, GROUND - 6, 480, mood, seed) +
    house(676, GROUND + 4, 1.05, seed, { floors: 2, lit: true, sign: '狂歡' }) +
    at(556, 452, object(thing, 0, 0, 3.2)) +
    garland([220, 300], [740, 250], 62, 11) +
    lamp(430, GROUND + 6, 1, true);
  return { width: WIDTH, height: HEIGHT, body };
}

const icon = (thing: ObjectName): Drawing => ({ width: 88, height: 88, body: object(thing, 44, 44, 1.3) });

/** The tab of the stage's quests. */
export const revelIcon = (stage: number): Drawing => icon((themes[stage] ?? themes[1007])[0]);
