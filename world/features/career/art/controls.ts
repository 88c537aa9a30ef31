/** What the fisher's thumb rests on, and what tells him how the catch goes. */
import { at, circle, type Drawing, edge, glow, rect, shape, stroked, text, wash } from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { fish } from './fish';

const centred = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body: at(width / 2, height / 2, body),
});

const BUTTON = 184;
/** A large round seal with what it does written on it. */
function thumbButton(words: string, colors: [light: string, dark: string], more: string): Drawing {
  const knots = count(12, (i) => circle(...turn((i * Math.PI) / 6, 74), 2.6, gold[100]));
  const style = { size: 44, align: 'middle', color: paper[50], rim: ink[900], rimWidth: 7, gap: 4 } as const;
  return centred(
    BUTTON,
    BUTTON,
    circle(0, 5, 86, ink[900], 'opacity=".35"') +
      circle(0, 0, 85, wash([0, gold[100]], [1, gold[500]]), edge(2.4)) +
      circle(0, 0, 78, wash([0, colors[0]], [1, colors[1]]), edge(2, lacquer[900])) +
      circle(0, 0, 66, 'none', `${edge(1.6, gold[300])} opacity=".7"`) +
      knots.join('') +
      more +
      text(2, 26, words, style),
  );
}

const red: [string, string] = [seal[300], seal[700]];
const rod = stroked('M-34 14Q-6 -34 36 -52', ink[900], 8) + stroked('M-34 14Q-6 -34 36 -52', gold[100], 4.4);
const hook = 'M0 -22V2C0 18 -20 18 -20 3L-12 9';

export const castButton = () =>
  thumbButton('拋竿', ['#5FA3A0', jade[700]], rod + stroked('M36 -52Q46 -24 40 -8', paper[50], 2));
export const pullButton = () =>
  thumbButton(
    '提竿',
    red,
    count(10, (i) =>
      shape(
        `M${turn(i * 0.63, 40).join(' ')}L${turn(i * 0.63 + 0.1, 62).join(' ')}L${turn(i * 0.63 + 0.2, 40).join(' ')}Z`,
        gold[100],
        'opacity=".55"',
      ),
    ).join('') + at(0, -26, stroked(hook, paper[50], 6), 1.1),
  );
export const reelButton = () =>
  thumbButton(
    '收線',
    ['#E79A4A', '#9A4A17'],
    at(
      0,
      -26,
      circle(0, 0, 26, wood, edge(2.4)) +
        circle(0, 0, 15, gold[100], edge(2)) +
        count(5, (i) => stroked(`M0 0L${turn(i * 1.257, 24).join(' ')}`, ink[900], 2)).join(''),
    ),
  );
const wood = '#8F6540';

const RING = 236;
export const ringGround = () =>
  centred(
    RING,
    RING,
    circle(0, 0, 106, 'none', edge(22)) +
      circle(0, 0, 106, 'none', edge(15, '#3A4450')) +
      circle(0, 0, 106, 'none', `${edge(1.6, '#6E7A86')} stroke-dasharray="3 9"`),
  );
export const ringFill = () =>
  centred(
    RING,
    RING,
    circle(0, 0, 106, 'none', edge(15, '#8BD450')) + circle(0, 0, 110, 'none', `${edge(3, '#E4FFC9')} opacity=".8"`),
  );

const BAR = { width: 640, height: 64 };
/** The groove in which the hook runs. */
export const forceGround = (): Drawing => ({
  ...BAR,
  body:
    rect(2, 10, 636, 46, lacquer[900], 23, edge(2.4, gold[500])) +
    rect(10, 18, 620, 30, wash([0, '#0F1C24'], [1, '#24414C']), 15) +
    count(30, (i) => rect(24 + i * 20.4, 30, 2, 6, '#8FB7B0', 1, 'opacity=".45"')).join(''),
});
/** The zone; its middle is stretched. */
export const forceZone = (): Drawing => ({
  width: 60,
  height: 42,
  body:
    rect(1, 1, 58, 40, wash([0, '#C6FF8A'], [1, '#3F9A3A']), 12, edge(2, '#EFFFD0')) +
    rect(6, 5, 48, 9, '#FFFFFF', 5, 'opacity=".5"'),
});
export const forceHook = (): Drawing => ({
  width: 56,
  height: 76,
  body: at(
    30,
    34,
    circle(-4, 6, 24, glow([0, '#FFF6C9', 0.9], [1, '#FFE27A', 0])) +
      at(
        2,
        2,
        stroked(hook, ink[900], 10) + stroked(hook, '#F4F1E6', 5.4) + circle(0, -25, 5, gold[100], edge(2)),
        1.06,
      ),
  ),
});

/** "!" on a burst, and the call beside it. */
export const biteMark = (): Drawing =>
  centred(
    150,
    150,
    shape(
      `${count(
        24,
        (i) =>
          `${i ? 'L' : 'M'}${turn((i * Math.PI) / 12, i % 2 ? 46 : 68)
            .map(Math.round)
            .join(' ')}`,
      ).join('')}Z`,
      wash([0, '#FFE27A'], [1, '#F08B2E']),
      edge(3),
    ) + at(-5, -2, text(5, 0, '！', { size: 74, align: 'middle', color: seal[700], rim: paper[50], rimWidth: 8 })),
  );
export const biteWords = (): Drawing =>
  centred(
    210,
    80,
    text(2, 0, '咬鉤了', { size: 54, align: 'middle', color: paper[50], rim: seal[700], rimWidth: 11, gap: 6 }),
  );

const WAITING = [...'魚兒上鉤中', '．'];
export const waitingGlyph = (index: string): Drawing =>
  centred(
    34,
    46,
    text(0, 0, WAITING[Number(index)] ?? '．', {
      size: 34,
      align: 'middle',
      color: paper[50],
      rim: '#24414C',
      rimWidth: 7,
    }),
  );

export const sceneButton = (thing: ObjectName | 'fish') =>
  centred(
    76,
    76,
    circle(0, 0, 34, ink[900], `fill-opacity=".72" ${edge(2, gold[300])}`) +
      at(0, -4, thing === 'fish' ? fish(3) : objects[thing], 0.8),
  );

/** Beside the fisherman: what he is in his team. */
export const teamMark = (words: string, color: string) =>
  centred(
    110,
    66,
    shape('M-48 -24H48L40 0L48 24H-48L-40 0Z', color, edge(2.6, gold[100])) +
      text(1, 0, words, { size: 28, align: 'middle', color: paper[50], rim: ink[900], rimWidth: 5, gap: 3 }),
  );
