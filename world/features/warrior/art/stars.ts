/** The night sky of a hero's stars, the fires of his awakening, and the five energies. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  faded,
  glow,
  oval,
  polygon,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { loop } from '../../../art/effect';
import { count, flame, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { fog, mountains, nightGround } from '../../../art/scene';
import { element, elements, gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const LIGHT = '#FFFDF0';
const AMBER = '#FFC24A';
const NIGHT = ['#141A30', '#2B3A63'];
const BREATH = '#7FE0CF';
const NODE = 84;
const DEGREE = Math.PI / 180;

const shine = (radius: number, color: string) => circle(0, 0, radius, glow([0.3, color, 0.9], [1, color, 0]));
const centred = (size: number, body: string): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size / 2, body),
});
const starShape = (radius: number) =>
  polygon(count(10, (i) => turn((i * 36 - 90) * DEGREE, radius * (i % 2 ? 0.48 : 1))));

function specks(width: number, height: number, number: number): string {
  const r = random(`specks ${width}`);
  return count(number, () =>
    faded(between(r, 0.25, 0.8), circle(r() * width, r() * height, between(r, 0.7, 1.9), LIGHT)),
  ).join('');
}

/** A strip of sky in a gold frame. */
export function sky(kind: string): Drawing {
  const [w, h] = [644, 160];
  const [top, foot] = kind === 'night' ? NIGHT : [lacquer[900], '#6B2A1C'];
  const frame = bitten(2, 2, w - 4, h - 4, 12);
  const view =
    rect(0, 0, w, h, wash([0, top], [1, foot])) +
    oval(w * 0.45, h * 0.5, 300, 46, glow([0, LIGHT, 0.14], [1, LIGHT, 0])) +
    specks(w, h, 90) +
    mountains(w, h + 6, 62, top, `sky ${kind}`, { alpha: 0.9, peaks: 7 });
  return { width: w, height: h, body: clipped(frame, view) + stroked(frame, gold[500], 3) };
}

export const starNode = (lit: boolean): Drawing =>
  centred(
    NODE,
    lit
      ? shine(40, AMBER) + shape(starShape(25), wash([0, LIGHT], [1, AMBER]), edge(2, gold[700]))
      : shape(starShape(20), NIGHT[0], edge(2.5, '#8A9BC8')),
  );

export const fireNode = (lit: boolean): Drawing =>
  centred(
    NODE,
    lit
      ? shine(42, AMBER) +
          circle(0, 0, 29, glow([0.2, LIGHT], [1, AMBER]), edge(3, seal[700])) +
          at(0, -2, objects.fire, 0.7)
      : circle(0, 0, 26, wash([0, lacquer[500]], [1, ink[900]]), edge(3, gold[500])) +
          faded(0.22, at(0, 0, objects.fire, 0.44)),
  );

export function gasNode(lit: boolean): Drawing {
  const curl = stroked('M-13 5A13 13 0 1 1 8 11A9 9 0 0 1 -3 -3A5 5 0 0 1 5 1', lit ? LIGHT : jade[500], 3.5);
  const ball = lit
    ? shine(42, BREATH) + circle(0, 0, 28, glow([0, BREATH], [1, jade[500]]), edge(3, gold[100]))
    : circle(0, 0, 26, wash([0, jade[700]], [1, ink[900]]), edge(3, gold[500]));
  return centred(NODE, ball + curl);
}

/** Marks the node that comes next. */
export const nextMark = (): Drawing =>
  centred(NODE, circle(0, 0, 37, 'none', `${edge(3, LIGHT)} stroke-dasharray="17 12" stroke-linecap="round"`));

/** Three quarters of a circle, open at the foot. */
export function ringLine(kind: string): Drawing {
  const arc = 'M-188 188A266 266 0 1 1 188 188';
  const color = { fire: AMBER, gas: BREATH }[kind];
  return centred(
    580,
    color
      ? faded(0.35, stroked(arc, color, 22)) + stroked(arc, color, 10) + stroked(arc, LIGHT, 3)
      : faded(0.7, stroked(arc, gold[500], 11)) + stroked(arc, lacquer[700], 7),
  );
}

/** A stage of the awakening, as a seal. */
export function stageSeal(stage: number, reached: boolean): Drawing {
  const petals = polygon(count(16, (i) => turn(i * 22.5 * DEGREE, i % 2 ? 33 : 41)));
  const [ground, line] = reached ? [seal[500], gold[100]] : [lacquer[700], gold[700]];
  return centred(
    96,
    (reached ? shine(48, AMBER) : '') +
      shape(petals, ground, edge(2.5, line)) +
      circle(0, 0, 27, 'none', edge(1.5, line)) +
      text(0, 0, '人地天'[stage - 1], { size: 34, color: reached ? LIGHT : gold[500], align: 'middle' }),
  );
}

/** So many of the five are lit, and the next has a ring. */
export function pentagon(lit: number): Drawing {
  const points = count(5, (i) => turn((i * 72 - 90) * DEGREE, 54));
  const orbs = points.map(([x, y], i) => {
    const { name, color, deep } = element[elements[i]];
    const isLit = i < lit;
    return at(
      x,
      y,
      (isLit ? shine(28, color) : '') +
        circle(0, 0, 18, isLit ? deep : ink[900], edge(2.5, isLit ? color : ink[500])) +
        (i === lit ? circle(0, 0, 23, 'none', edge(2, gold[100])) : '') +
        text(0, 0, name, { size: 20, color: isLit ? LIGHT : ink[300], align: 'middle' }),
    );
  });
  const lines = stroked(polygon([0, 2, 4, 1, 3].map((i) => points[i])), gold[700], 1.5);
  return centred(168, shape(polygon(points), NIGHT[0], edge(2.5, gold[300])) + lines + orbs.join(''));
}

export function summit(): Drawing {
  const [w, h] = [720, 1580];
  const body =
    rect(0, 0, w, h, wash([0, NIGHT[0]], [0.55, '#1F3F52'], [0.8, jade[700]])) +
    specks(w, 900, 170) +
    mountains(w, 960, 300, jade[500], 'summit far', { alpha: 0.45, peaks: 4 }) +
    fog(w, 780, 200, jade[300], 0.4) +
    mountains(w, 940, 200, NIGHT[0], 'summit near', { alpha: 0.9, peaks: 5, steep: 1.4 }) +
    nightGround(w, 880, h, jade[700], NIGHT[0], 1010);
  return { width: w, height: h, body };
}

/** A hero's experience goes back into pills. */
export function rebirthLesson(): Drawing {
  const [w, h] = [576, 220];
  const medal = (x: number, picture: string, words: string) =>
    at(x, 92, shine(76, AMBER) + circle(0, 0, 52, paper[100], edge(3, gold[500])) + picture) +
    text(x, 182, words, { size: 24, color: gold[100], align: 'middle', rim: ink[900] });
  const arrow = (x: number) => at(x, 92, shape('M-20 -7H2V-18L22 0L2 18V7H-20Z', gold[300]));
  const frame = bitten(2, 2, w - 4, h - 4, 12);
  const body =
    clipped(frame, rect(0, 0, w, h, wash([0, NIGHT[0]], [1, NIGHT[1]])) + specks(w, h, 80)) +
    stroked(frame, gold[500], 3) +
    medal(98, objects.person, '練過的夥伴') +
    medal(288, objects.fire, '重生') +
    medal(478, objects.gourd, '取回經驗丹') +
    arrow(193) +
    arrow(383);
  return { width: w, height: h, body };
}

export const starEffects = {
  gas_flame: loop(
    (t) => at(0, 0, flame(t, jade[500]).replaceAll(AMBER, BREATH).replaceAll(gold[100], BREATH), 2.2),
    11,
    2,
    {
      width: 320,
      height: 320,
    },
  ),
};
