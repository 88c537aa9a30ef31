/** Further looks of the furniture: each piece's gilt one, and those that are sold. */
import { at, circle, edge, glow, oval, shape, stroked, wash } from '../../../art/draw';
import { wood } from '../../../art/places/land';
import { gold, jade, lacquer, paper, seal } from '../../../art/tokens';
import { counter, type Fixture, fixtures, RED_WOOD, type Stuff, stool, table } from './fixtures';

const gilt: Stuff = {
  frame: seal[700],
  top: wash([0, '#F3D58C'], [1, '#C08A3A']),
  rim: gold[300],
  cloth: '#7A1F2B',
};
const bamboo: Stuff = {
  frame: '#6E9A55',
  top: wash([0, '#CFE0A0'], [1, '#93B567']),
  rim: '#B9D283',
  cloth: '#F1E7C8',
};
const whiteJade: Stuff = {
  frame: jade[700],
  top: wash([0, '#F4FBF3'], [1, '#A9D3C0']),
  rim: '#DDF0E4',
  cloth: '#3E6C8C',
};

const spark = (x: number, y: number, size: number) =>
  at(x, y, shape('M0 -12L2.4 -2.4L12 0L2.4 2.4L0 12L-2.4 2.4L-12 0L-2.4 -2.4Z', paper[50]), size);
const shine = (half: number, high: number) =>
  spark(-half * 0.72, -high * 0.86, 0.8) + spark(half * 0.8, -high * 0.6, 0.55) + spark(half * 0.2, -high, 0.5);

/** Rings around the legs of bamboo furniture. */
const joints = (xs: number[], y: number) =>
  stroked(xs.flatMap((x) => [`M${x - 5} ${y}h10`, `M${x - 5} ${y + 18}h10`]).join(''), '#3F5E33', 2);

/** Gold where there was plain wood, and red where there was a dull cloth. */
const GILDING: [string, string][] = [
  [wood.plain, gold[300]],
  [wood.dark, gold[700]],
  [wood.light, gold[100]],
  [RED_WOOD, seal[700]],
  [lacquer[500], '#7A1F2B'],
  ['#E8EDE6', gold[300]],
  ['#31506E', seal[500]],
  ['#D5D0BC', gold[100]],
  ['#35566F', seal[500]],
];
const gild = (body: string) => GILDING.reduce((all, [from, to]) => all.replaceAll(from, to), body);

function gilded({ actions, ...measures }: Fixture): Fixture {
  const { half, high } = measures;
  const halo = oval(0, -high * 0.45, half * 1.1, high * 0.62, glow([0, '#FFE9A8', 0.5], [1, '#FFE9A8', 0]));
  const { draw, ...motion } = actions.stand;
  return { ...measures, actions: { stand: { ...motion, draw: (t) => halo + gild(draw(t)) + shine(half, high) } } };
}

const still = (like: Fixture, body: string): Fixture => ({ ...like, actions: { stand: { draw: () => body } } });
const flower = (x: number, y: number) =>
  [0, 72, 144, 216, 288].map((turn) => at(x, y, oval(0, -6, 4, 6, '#F3B9A4', edge(1)), 1, turn)).join('') +
  circle(x, y, 2.6, gold[300]);

export const skins: Record<string, Fixture> = {
  tableGilt: still(fixtures.table, table(gilt) + shine(62, 92)),
  stoolGilt: still(fixtures.stool, stool(gilt)),
  counterGilt: still(fixtures.counter, counter({ ...gilt, frame: '#5A1020', cloth: seal[700] }) + shine(150, 110)),
  pineGilt: gilded(fixtures.pine),
  jadeTreeGilt: gilded(fixtures.jadeTree),
  kitchenGilt: gilded(fixtures.kitchen),
  wineRackGilt: gilded(fixtures.wineRack),
  screenGilt: gilded(fixtures.screen),
  tableBamboo: still(fixtures.table, table(bamboo) + joints([-50, 50], -30) + flower(30, -70) + flower(-34, -66)),
  stoolBamboo: still(fixtures.stool, stool(bamboo) + joints([-12, 12], -26)),
  tableJade: still(
    fixtures.table,
    circle(0, -50, 84, glow([0, '#E6F4EA', 0.6], [1, '#E6F4EA', 0])) + table(whiteJade) + shine(62, 92),
  ),
  stoolJade: still(fixtures.stool, stool(whiteJade)),
  counterBamboo: still(
    fixtures.counter,
    counter({ ...bamboo, frame: '#F1E7C8', cloth: '#6E9A55' }, '#3F5E33') + flower(60, -84) + flower(-20, -84),
  ),
  counterJade: still(
    fixtures.counter,
    oval(0, -50, 190, 90, glow([0, '#E6F4EA', 0.6], [1, '#E6F4EA', 0])) +
      counter({ ...whiteJade, cloth: '#7DB3A2' }) +
      shine(150, 110),
  ),
};
