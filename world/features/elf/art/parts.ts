/** The small things on the spirits' screens. */
import { at, circle, type Drawing, edge, glow, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const centred = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body: at(width / 2, height / 2, body),
});

/** A lotus of stone on which a spirit stands. */
export function pedestal(): Drawing {
  const petal = (i: number) => {
    const x = (i - 3) * 25;
    const leaf = shape('M-16 -4Q-16 18 0 26Q16 18 16 -4Z', wash([0, jade[300]], [1, jade[700]]), edge(2));
    return at(x, 14 - (x / 26) ** 2 * 1.9, leaf, 1, -x * 0.34);
  };
  return centred(
    200,
    100,
    oval(0, 24, 96, 24, ink[900], 'opacity=".4"') +
      [0, 6, 1, 5, 2, 4, 3].map(petal).join('') +
      oval(0, -10, 84, 28, wash([0, paper[200]], [1, paper[50]]), edge(2.4)) +
      oval(0, -10, 68, 20, glow([0, gold[100]], [1, gold[300], 0.5]), edge(1.6, gold[500])),
  );
}

const RING = { size: 560, radius: 260 };
const ARC = `M${-RING.radius} 0A${RING.radius} ${RING.radius} 0 0 1 ${RING.radius} 0`;

/** The way of the awakening: an arch of which only the upper half of the picture is used. */
export function ringGround(): Drawing {
  const rays = count(33, (i) => {
    const angle = Math.PI * (1 + i / 32);
    return `M${turn(angle, i % 4 ? 222 : 208).join(' ')}L${turn(angle, 230).join(' ')}`;
  });
  const inner = stroked('M-230 0A230 230 0 0 1 230 0', gold[300], 1.5, 'opacity=".5"');
  const groove = stroked(ARC, gold[500], 17) + stroked(ARC, lacquer[900], 12);
  return centred(RING.size, RING.size, inner + stroked(rays.join(''), gold[300], 1.5, 'opacity=".5"') + groove);
}

export const ringFill = () =>
  centred(
    RING.size,
    RING.size,
    stroked(ARC, '#FFB53C', 26, 'opacity=".3"') + stroked(ARC, '#FFB53C', 11) + stroked(ARC, gold[100], 4),
  );

export function node(lit: boolean): Drawing {
  const tongue = 'M0 -19C3 -10 12 -7 11 4C10 16 -10 16 -11 4C-11 -2 -7 -4 -6 -10C-2 -8 -2 -13 0 -19Z';
  return centred(
    76,
    76,
    (lit ? circle(0, 0, 38, glow([0.5, '#FFB53C', 0.9], [1, '#FFB53C', 0])) : '') +
      circle(0, 0, 25, lit ? wash([0, seal[300]], [1, seal[700]]) : ink[700], edge(3, lit ? gold[100] : gold[700])) +
      shape(tongue, lit ? gold[100] : ink[500]),
  );
}

export function roundButton(thing: ObjectName): Drawing {
  return centred(
    76,
    76,
    circle(0, 0, 34, ink[900], `fill-opacity=".7" ${edge(2, gold[300])}`) + at(0, -3, objects[thing], 0.8),
  );
}

/** Points up. */
export const upButton = () =>
  centred(
    64,
    64,
    circle(0, 0, 29, wash([0, lacquer[500]], [1, lacquer[900]]), edge(2.4, gold[300])) +
      shape('M0 -17L15 1H6V15H-6V1H-15Z', gold[100]),
  );

/** A card of the tracking, from its back or with room for what it holds. */
export function card(isBack: boolean): Drawing {
  const [w, h] = [196, 290];
  const outline = (inset: number) => bitten(inset - w / 2, inset - h / 2, w - 2 * inset, h - 2 * inset, 13);
  const ground = isBack ? wash([0, jade[500]], [1, '#16332F']) : wash([0, paper[50]], [1, paper[200]]);
  const paw =
    oval(0, 12, 22, 17, gold[100]) +
    [-26, -10, 10, 26].map((x) => oval(x, Math.abs(x) > 20 ? -8 : -22, 7.5, 10, gold[100])).join('');
  const tips = [-1, 1].map((side) => at(0, side * 102, rect(-8, -8, 16, 16, gold[300]), 1, 45)).join('');
  const back =
    circle(0, 0, 66, 'none', `${edge(1.5, gold[300])} stroke-dasharray="3 7"`) +
    circle(0, 0, 56, lacquer[700], edge(3, gold[300])) +
    paw +
    tips;
  const face = circle(0, -34, 80, glow([0.4, gold[300], 0.8], [1, gold[300], 0]));
  return centred(
    w + 4,
    h + 4,
    shape(outline(0), ground, edge(4, isBack ? gold[300] : lacquer[700])) +
      stroked(outline(10), gold[500], 1.5) +
      (isBack ? back : face),
  );
}
