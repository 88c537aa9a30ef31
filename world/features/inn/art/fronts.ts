/** The inn from the street, for the heads of its popups, and the small signs of its room. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { alpha, d, times } from '../../../art/places/land';
import { plum } from '../../../art/places/plants';
import { house } from '../../../art/places/things';
import { mountains } from '../../../art/scene';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { lantern } from './fixtures';
import { beater, dozing, gong } from './people';

const SKIES = {
  day: { sky: ['#E5A983', '#F8E4BA'], hill: '#3F5664', ground: '#E2CFA0', veil: 0 },
  dull: { sky: ['#9DAFB4', '#E3E2D2'], hill: '#566A72', ground: '#CFC8AC', veil: 0 },
  night: { sky: ['#16203A', '#4A5F78'], hill: '#101A28', ground: '#55606A', veil: 0.25 },
};

/** A street between hills, with the house at `houseAt` and whatever stands before it. */
export function street(width: number, height: number, time: keyof typeof SKIES, houseAt: number, before = ''): string {
  const { sky, hill, ground, veil } = SKIES[time];
  const foot = height - 70;
  const r = random(`street${time}`);
  const stars = veil
    ? times(30, () => circle(r() * width, r() * foot * 0.6, 0.8 + r() * 1.4, paper[50], alpha(0.8)))
    : [];
  const cobbles = times(26, () => oval(r() * width, foot + 12 + r() * 54, 10 + r() * 12, 3.4, ink[900], alpha(0.1)));
  return (
    rect(0, 0, width, height, wash([0, sky[0]], [0.75, sky[1]])) +
    stars.join('') +
    mountains(width, foot, 170, hill, `hills${time}`, { alpha: 0.55, peaks: 4 }) +
    rect(0, foot - 6, width, 80, ground) +
    cobbles.join('') +
    at(width - houseAt, foot + 6, plum(r, '#EE9C9A', 1.25).body) +
    at(houseAt, foot + 14, house(1.3, 3, { floors: 2, sign: '客棧', lit: time !== 'dull' }).body) +
    rect(0, 0, width, height, '#06184A', 0, alpha(veil)) +
    before
  );
}

function framed(width: number, height: number, ...view: [keyof typeof SKIES, houseAt: number, before?: string]) {
  const frame = d`M12 1H${width - 12}Q${width - 12} 12 ${width - 1} 12V${height - 12}Q${width - 12} ${height - 12} ${width - 12} ${height - 1}H12Q12 ${height - 12} 1 ${height - 12}V12Q12 12 12 1Z`;
  return { width, height, body: clipped(frame, street(width, height, ...view)) + stroked(frame, paper.line, 2.4) };
}

const HAWKING = { width: 552, height: 380 };
const halo = (color: string) => circle(HAWKING.width / 2, 176, 138, color, alpha(0.92));

export const hawking = () => framed(HAWKING.width, HAWKING.height, 'day', 40, halo('#C9573A'));

export const notHawking = () => {
  const snores = times(3, (i) => text(312 + i * 18, 132 - i * 20, 'z', { size: 20 + i * 6, color: ink[500] }));
  return framed(HAWKING.width, HAWKING.height, 'dull', 40, halo(paper[100]) + at(258, 276, dozing()) + snores.join(''));
};

export const nightStreet = () =>
  framed(
    600,
    330,
    'night',
    440,
    circle(160, 140, 96, '#F6E3AF') + oval(440, 290, 170, 40, glow([0, '#FFDF9A', 0.5], [1, '#FFDF9A', 0])),
  );

/** Warm dark from the top of the stage, with a string of lanterns. */
export function hawkingVeil(): Drawing {
  const lanterns = times(7, (i) => at(60 + i * 100, 250 + Math.sin((i / 6) * Math.PI) * 44 - 44, lantern('', 0.8)));
  const dark = rect(0, 0, 720, 766, wash([0, '#3A140E', 0.8], [0.78, '#5A1E12', 0.72], [1, '#5A1E12', 0]));
  return { width: 720, height: 766, body: dark + stroked('M-20 180Q360 322 740 180', ink[900], 3) + lanterns.join('') };
}

const sign = (width: number, height: number, body: string): Drawing => ({ width, height, body });

const ring = (color: string, width: number) =>
  circle(168, 168, 150, 'none', `stroke="${color}" stroke-width="${width}"`);
/** One for each hour. */
const marks = times(4, (i) => at(168, 168, circle(0, -150, 5, gold[300]), 1, i * 90)).join('');

export const signs = {
  /** What somebody thinks of, or a thing holds. */
  thought: sign(64, 72, shape('M24 56A28 28 0 1 1 40 56L32 69Z', paper[50], edge(2.6))),
  order: sign(40, 40, text(20, 19, '點', { size: 30, color: seal[500], align: 'middle' })),
  ordering: sign(40, 40, [8, 20, 32].map((x) => circle(x, 20, 4, ink[500])).join('')),
  angry: sign(40, 40, times(4, (i) => at(20, 20, stroked('M4 -15Q4 -4 15 -4', seal[500], 5), 1, i * 90)).join('')),
  trouble: sign(
    48,
    56,
    shape('M24 3L46 44Q47 50 41 50H7Q1 50 2 44Z', '#FFD65A', edge(3)) + stroked('M24 19V32M24 41V41.5', seal[700], 6),
  ),
  arrow: sign(56, 56, shape('M4 18H26V5L53 28L26 51V38H4Z', wash([0, gold[100]], [1, gold[500]]), edge(3))),
  yaohe_groove: sign(336, 336, ring(ink[900], 28) + ring(lacquer[500], 22) + marks),
  yaohe_bar: sign(336, 336, ring(gold[500], 20) + ring(gold[100], 10)),
  gong: sign(88, 88, stroked('M30 18L42 4L54 18', seal[500], 4) + at(42, 46, gong, 0.7) + at(78, 80, beater, 0.8, -38)),
};

const copper = (x: number, y: number) =>
  circle(x, y, 15, '#D08A4A', edge(2.4)) + rect(x - 4, y - 4, 8, 8, '#5B3A18', 0, edge(1.6));

/** For the inn's items. */
export const things = {
  coinString:
    stroked('M-16 12Q-14 -30 0 -27Q14 -30 16 12', seal[500], 4) + copper(-14, 4) + copper(14, 4) + copper(0, 13),
  gong: at(-32, -34, signs.gong.body, 0.74),
};
