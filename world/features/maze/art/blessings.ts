/** Blessings, the cards on which an altar offers them, and the marks of both maps. */
import { at, circle, type Drawing, glow, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { roundIcon, thing } from '../../../art/named';
import type { ObjectName } from '../../../art/object';
import { alpha, d, times } from '../../../art/places/land';
import { skinAt } from '../../../art/skin';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

const [CARD, HIGH] = [208, 430];
const GROUNDS = [
  [lacquer[500], '#2A1013', seal[300]],
  ['#6E5420', '#2B1D0C', gold[300]],
  [jade[700], '#10231D', jade[300]],
];

/** A hanging scroll with the light of one of the altar's three lamps. */
export function altarCard(index: number): Drawing {
  const [top, foot, light] = GROUNDS[index % GROUNDS.length];
  const frame = 'M18 10H190L198 18V412L190 420H18L10 412V18Z';
  const rays = times(12, (i) => {
    const angle = (i / 12) * Math.PI * 2;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return d`M${104 + x * 66} ${106 + y * 66}L${104 + x * 92} ${106 + y * 92}`;
  });
  const body =
    shape(frame, wash([0, top], [1, foot]), `stroke="${ink[900]}" stroke-width="6"`) +
    shape(frame, 'none', `stroke="${gold[500]}" stroke-width="3"`) +
    rect(20, 20, 168, 390, 'none', 6, `stroke="${gold[300]}" stroke-width="1.5" stroke-opacity=".6"`) +
    circle(104, 106, 98, glow([0, light, 0.75], [1, light, 0])) +
    stroked(rays.join(''), light, 4, alpha(0.5)) +
    circle(104, 106, 60, ink[900], alpha(0.35)) +
    circle(104, 106, 60, 'none', `stroke="${gold[300]}" stroke-width="3"`) +
    stroked('M40 226H168M40 330H168', gold[500], 1.5, alpha(0.6));
  return { width: CARD, height: HIGH, body };
}

/** The thing in a round window. */
export function blessing(name: ObjectName): Drawing {
  const { body, width } = thing(name, 70);
  return {
    width: 100,
    height: 100,
    body:
      circle(50, 50, 47, wash([0, '#4B3069'], [1, '#1E1430']), `stroke="${ink[900]}" stroke-width="4"`) +
      circle(50, 50, 43, 'none', `stroke="${gold[300]}" stroke-width="2.5"`) +
      oval(50, 34, 30, 20, glow([0, paper[50], 0.35], [1, paper[50], 0])) +
      at(50 - width / 2, 50 - width / 2, body),
  };
}

/** A small disc whose colour says whether it helps or harms. */
export function mark(name: ObjectName, color: string): Drawing {
  const { body, width } = thing(name, 26);
  return {
    width: 40,
    height: 40,
    body:
      circle(20, 20, 18, color, `stroke="${ink[900]}" stroke-width="3"`) +
      circle(20, 20, 15, 'none', `stroke="${paper[50]}" stroke-width="1.5" stroke-opacity=".7"`) +
      at(20 - width / 2, 20 - width / 2, body),
  };
}

const [HELP, HARM, GOODS] = [jade[700], seal[700], '#7A5410'];

/** What stands there → its thing, and the colour of its ground. */
export const marks: Record<string, [ObjectName, string]> = {
  exit: ['cloud', jade[500]],
  boss: ['crown', HARM],
  monster: ['mask', HARM],
  box: ['chest', GOODS],
  trader: ['pouch', GOODS],
  task: ['scroll', HELP],
  altar: ['candle', HELP],
  spring: ['drop', HELP],
  switch: ['gear', ink[500]],
  gate: ['key', ink[500]],
  platform: ['arrowUp', ink[500]],
};

/** An open door with the way out of it. */
const door =
  rect(-24, -32, 40, 62, lacquer[500], 3, `stroke="${ink[900]}" stroke-width="3"`) +
  rect(-18, -26, 28, 56, '#FFE3A0', 1) +
  shape('M-18 -26L2 -18V36L-18 30Z', '#9A6A42', `stroke="${ink[900]}" stroke-width="2.4"`) +
  circle(-3, 8, 2.6, gold[300]) +
  shape('M12 -5H24V-14L38 2L24 18V9H12Z', jade[300], `stroke="${ink[900]}" stroke-width="2.6"`);

/** The buttons at the foot of a level. */
export const buttons: Record<string, () => Drawing> = {
  exit: () => ({ width: 68, height: 68, body: skinAt('featureRound', 68, 68) + at(31, 34, door, 0.64) }),
  map: () => roundIcon('map', 68),
  bag: () => roundIcon('pouch', 68),
  collection: () => roundIcon('book', 68),
  achieve: () => roundIcon('medal', 68),
  rule: () => roundIcon('question', 68),
  finish: () => roundIcon('chest', 68),
};
