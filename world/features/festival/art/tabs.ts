// The tabs of the festival hall: a lantern for each event, dark or lit, in the colours of the festival that is on.
import { at, circle, type Drawing, faded, glow, rect, shape, stroked, text, wash } from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { gold, ink, lacquer, paper } from '../../../art/tokens';
import { nameOf } from '../../../assets/names';

const EDGE = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;
const BODY = 'M40 20C18 30 12 44 12 55C12 66 18 80 40 90H88C110 80 116 66 116 55C116 44 110 30 88 20Z';
const RIBS = 'M52 20Q36 55 52 90M76 20Q92 55 76 90M64 20V90';

/** Paper by day, paper when lit, and what stands for the whole festival. */
const looks: Record<string, [dark: string, deep: string, thing: ObjectName]> = {
  newyear: ['#A33A2B', '#5C1A17', 'firework'],
  midautumn: ['#4B5F8C', '#232C4C', 'mooncake'],
  dragonboat: ['#4D7F63', '#20402F', 'drum'],
};
const lookOf = (festival: string) => looks[festival] ?? (['#7C4D8B', '#3A2147', 'flower'] as const);

const things: Record<string, ObjectName> = {
  501801: 'lantern',
  501803: 'chest',
  501806: 'tea',
  501807: 'chess',
  501808: 'cloud',
  501809: 'bowl',
  501810: 'coin',
  501811: 'feather',
  501812: 'mooncake',
  501813: 'egg',
  501814: 'flower',
  501815: 'swords',
  501816: 'pouch',
  501817: 'letter',
  501818: 'dice',
  501819: 'horn',
  50181901: 'chest',
  50181902: 'coin',
  50181903: 'crown',
  501820: 'flag',
  501821: 'scroll',
  501823: 'map',
};

/** What no thing of the bag stands for. */
const own: Record<string, string> = {
  501822:
    shape('M-5 4H5L9 29H-9Z', '#8A4A2C', EDGE) +
    circle(-14, -3, 13, '#5E9553', EDGE) +
    circle(14, -3, 13, '#5E9553', EDGE) +
    circle(0, -14, 15, '#86B56B', EDGE) +
    circle(-7, -4, 3.4, '#E8705A') +
    circle(8, -12, 3.4, '#E8705A') +
    circle(16, 1, 3.4, '#E8705A'),
};
const thingOf = (id: string, otherwise: ObjectName) => own[id] ?? object(things[id] ?? otherwise, 0, 0);

export function tab(state: string, id: string, festival: string): Drawing {
  const [dark, deep] = lookOf(festival);
  const isOn = state === 'on';
  const fill = isOn ? wash([0, '#FFF3C8'], [0.5, '#FBD48A'], [1, '#EE9A4C']) : wash([0, dark], [1, deep]);
  const body =
    (isOn ? circle(64, 55, 63, glow([0, '#FFE39A', 0.85], [0.7, '#FFC45E', 0.35], [1, '#FFC45E', 0])) : '') +
    stroked('M64 0V14', gold[500], 3) +
    shape(BODY, fill, EDGE) +
    stroked(RIBS, isOn ? '#D98A43' : '#2A0D0D', 1.8, 'opacity=".55"') +
    at(64, 55, thingOf(id, 'lantern'), isOn ? 1.06 : 0.94) +
    [12, 86].map((y) => rect(38, y, 52, 9, isOn ? gold[100] : gold[500], 3, EDGE)).join('') +
    rect(4, 99, 120, 28, isOn ? paper[50] : lacquer[900], 6, `stroke="${gold[isOn ? 500 : 700]}" stroke-width="1.6"`) +
    text(64, 113, nameOf('feature', id), { size: 21, align: 'middle' as const, color: isOn ? '#8E1F12' : '#EBD9AE' });
  return { width: 128, height: 128, body };
}

/** The button that leads to the hall, and what stands for its events elsewhere. */
export function icon(id: string, festival: string): Drawing {
  return { width: 88, height: 88, body: at(44, 44, thingOf(id, lookOf(festival)[2]), 1.3) };
}

/** Flies over whoever has a red envelope to give. */
export const envelope = (): Drawing => ({
  width: 46,
  height: 64,
  body:
    rect(6, 8, 34, 46, wash([0, '#E2472F'], [1, '#A9220F']), 4, EDGE) +
    shape('M6 12Q23 34 40 12V10Q40 8 38 8H8Q6 8 6 10Z', '#F0694E', EDGE) +
    circle(23, 25, 7, gold[300], EDGE) +
    rect(20.5, 22.5, 5, 5, '#A9220F') +
    faded(0.5, stroked('M11 46H35', gold[300], 2)),
});

/** A flower of embers on a wick. */
export const lampFlower =
  [0, 72, 144, 216, 288]
    .map((turn) => at(0, -4, shape('M0 0C-12 -8 -10 -24 0 -26C10 -24 12 -8 0 0Z', '#E8705A', EDGE), 1, turn))
    .join('') +
  circle(0, -4, 8, '#FFD65A', EDGE) +
  circle(-2, -6, 2.6, '#FFF6D0') +
  stroked('M0 22V31M-9 20L-13 27M9 20L13 27', gold[300], 3);
