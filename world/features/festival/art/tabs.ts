// The tabs of the festival hall: a lantern for each event, dark or lit, in the colours of the festival that is on.
import { at, circle, type Drawing, edge, faded, glow, rect, shape, stroked, text, wash } from '../../../art/draw';
import { type Motif, motif } from '../../../art/object';
import { gold, lacquer, paper } from '../../../art/tokens';
import { motifOf, nameOf } from '../../../assets/names';

const EDGE = edge(2.4);
const BODY = 'M40 20C18 30 12 44 12 55C12 66 18 80 40 90H88C110 80 116 66 116 55C116 44 110 30 88 20Z';
const RIBS = 'M52 20Q36 55 52 90M76 20Q92 55 76 90M64 20V90';

/** Paper by day, paper when lit, and what stands for the whole festival. */
const looks: Record<string, [dark: string, deep: string, thing: Motif]> = {
  newyear: ['#A33A2B', '#5C1A17', 'firework'],
  midautumn: ['#4B5F8C', '#232C4C', 'mooncake'],
  dragonboat: ['#4D7F63', '#20402F', 'drum'],
};
export const festivals = Object.keys(looks);
const lookOf = (festival: string) => looks[festival] ?? (['#7C4D8B', '#3A2147', 'flower'] as const);

export function tab(state: string, id: string, festival: string): Drawing {
  const [dark, deep] = lookOf(festival);
  const isOn = state === 'on';
  const fill = isOn ? wash([0, '#FFF3C8'], [0.5, '#FBD48A'], [1, '#EE9A4C']) : wash([0, dark], [1, deep]);
  const body =
    (isOn ? circle(64, 55, 63, glow([0, '#FFE39A', 0.85], [0.7, '#FFC45E', 0.35], [1, '#FFC45E', 0])) : '') +
    stroked('M64 0V14', gold[500], 3) +
    shape(BODY, fill, EDGE) +
    stroked(RIBS, isOn ? '#D98A43' : '#2A0D0D', 1.8, 'opacity=".55"') +
    at(64, 55, motif(motifOf(id)), isOn ? 1.06 : 0.94) +
    [12, 86].map((y) => rect(38, y, 52, 9, isOn ? gold[100] : gold[500], 3, EDGE)).join('') +
    rect(4, 99, 120, 28, isOn ? paper[50] : lacquer[900], 6, `stroke="${gold[isOn ? 500 : 700]}" stroke-width="1.6"`) +
    text(64, 113, nameOf('feature', id), { size: 21, align: 'middle' as const, color: isOn ? '#8E1F12' : '#EBD9AE' });
  return { width: 128, height: 128, body };
}

/** The button that leads to the hall. */
export const entry = (festival: string): Drawing => ({
  width: 88,
  height: 88,
  body: at(44, 44, motif(lookOf(festival)[2]), 1.16),
});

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
