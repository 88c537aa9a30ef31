// The cards, the box and the lights of summoning.
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  type Point,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
  washAcross,
} from '../../../art/draw';
import { loop, once } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { mountains } from '../../../art/scene';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const [WHITE, LIGHT, AMBER] = ['#FFFFFF', '#FFFDF0', '#FFC24A'];
const EDGE = edge(3);
const CARD = { width: 166, height: 284 };
const cardShape = bitten(1, 1, CARD.width - 2, CARD.height - 2, 13);

const around = (n: number, body: string, from = 0) => count(n, (i) => at(0, 0, body, 1, from + (360 * i) / n)).join('');
const ring = (r: number, color: string, width: number, more = '') =>
  circle(0, 0, r, 'none', `stroke="${color}" stroke-width="${width}" ${more}`);
const glint = (x: number, y: number, size: number, color = LIGHT) =>
  at(x, y, shape('M0 -10Q1 -1 10 0Q1 1 0 10Q-1 1 -10 0Q-1 -1 0 -10Z', color), (size / 10 + 0.01).toFixed(2));

export function gear(radius: number, teeth: number, color: string): string {
  const half = (radius * 1.5) / teeth;
  const tooth = shape(
    polygon(
      pts(`${-half} ${-radius * 0.84}, ${-half * 0.7} ${-radius}, ${half * 0.7} ${-radius}, ${half} ${-radius * 0.84}`),
    ),
    color,
  );
  const spoke = rect(-radius * 0.05, -radius * 0.72, radius * 0.1, radius * 0.55, color);
  return (
    around(teeth, tooth) +
    ring(radius * 0.77, color, radius * 0.18) +
    around(6, spoke) +
    ring(radius * 0.16, color, radius * 0.12)
  );
}

/** Lacquer, with hills under a gold moon that bears the seal's character. */
export function cardBack(): Drawing {
  const { width, height } = CARD;
  const moon =
    ring(56, gold[500], 1.5) +
    around(24, stroked('M0 -60v-6', gold[500], 1.5)) +
    circle(0, 0, 46, wash([0, gold[100]], [1, gold[500]])) +
    text(0, -1, '召', { size: 58, align: 'middle', color: lacquer[700] });
  const picture =
    rect(0, 0, width, height, wash([0, lacquer[500]], [1, lacquer[900]])) +
    mountains(width, 268, 84, gold[500], 'card back', { alpha: 0.55, peaks: 3 }) +
    at(width / 2, 120, moon);
  const pins = pts('21 21, 145 21, 21 263, 145 263').map(([x, y]) => circle(x, y, 3.4, gold[300]));
  const frame =
    stroked(cardShape, gold[300], 2.4) + stroked(bitten(10, 10, width - 20, height - 20, 9), gold[700], 1.5);
  return { ...CARD, body: clipped(cardShape, picture) + frame + pins.join('') };
}

/** For goods: the disc of their quality over hills, and a dark foot for the name. */
export function cardFace(grade: number): Drawing {
  const { width, height } = CARD;
  const { line, deep, pale } = quality[grade] ?? quality[0];
  const picture =
    rect(0, 0, width, height, wash([0, paper[100]], [0.7, pale])) +
    circle(width / 2, 110, 66, wash([0, line], [1, deep])) +
    mountains(width, 236, 90, deep, 'card face', { alpha: 0.7, peaks: 3 }) +
    rect(0, height - 116, width, 116, wash([0, deep, 0], [0.42, deep, 0.94], [1, ink[900]]));
  return { ...CARD, body: clipped(cardShape, picture) };
}

/** White, to be tinted: what shines out behind a good card. */
export function cardLight(): Drawing {
  const layers = count(14, (i) =>
    rect(6 + i * 4, 6 + i * 4, 278 - i * 8, 396 - i * 8, WHITE, 70 - i * 4, `opacity="${0.03 + i * 0.014}"`),
  );
  return { width: 290, height: 408, body: layers.join('') };
}

/** Darkens a pool's painting below the cards. */
export const veil = (): Drawing => ({
  width: 72,
  height: 158,
  body: rect(0, 0, 72, 158, wash([0, ink[900], 0.86], [0.45, ink[900], 0.7], [1, ink[900], 0.94])),
});

/** The empty place of the wish, in the middle of the moon. */
export function wishSlot(): Drawing {
  const plus = stroked('M-30 -16H30M0 -46V14', seal[500], 12);
  const body =
    ring(94, gold[700], 2, 'stroke-dasharray="4 9"') +
    circle(0, 0, 82, paper[50], `stroke="${gold[700]}" stroke-width="3" opacity=".8"`) +
    plus +
    text(0, 46, '心願', { size: 28, align: 'middle', color: lacquer[500] });
  return { width: 200, height: 200, body: at(100, 100, body) };
}

/** A bubble around an award of the ring. */
export const bubble = (): Drawing => ({
  width: 140,
  height: 140,
  body: at(
    70,
    70,
    circle(0, 0, 70, glow([0.55, gold[100], 0.55], [1, gold[100], 0])) + ring(60, gold[100], 1.5, 'opacity=".7"'),
  ),
});

export const star = (color: string): Drawing => ({
  width: 32,
  height: 32,
  body: circle(16, 16, 12, glow([0, color, 0.8], [1, color, 0])) + glint(16, 16, 15),
});

export const streak = (color: string): Drawing => ({
  width: 12,
  height: 150,
  body: shape('M6 0Q12 16 7 150H5Q0 16 6 0Z', wash([0, LIGHT], [0.2, color, 0.8], [1, color, 0])),
});

export const beam = (): Drawing => ({
  width: 200,
  height: 760,
  body: shape('M0 0H200L116 760H84Z', wash([0, gold[100], 0], [0.75, gold[100], 0.2], [1, gold[100], 0.05])),
});

/** The box stands ajar: cards fan out of its light, and wheels show in its front. */
export function thousandBox(): Drawing {
  const back = at(-CARD.width / 2, -CARD.height - 70, cardBack().body);
  const cards = [-40, 40, -20, 20, 0].map((lean) => at(0, 30, back, 0.66, lean));
  const corner = shape('M-190 -30h58l-16 18h-24v24l-18 16ZM-190 170h58l-16 -18h-24v-24l-18 -16Z', gold[300], EDGE);
  const works = at(-96, 70, gear(44, 10, gold[500])) + at(-52, 112, gear(24, 8, gold[700]));
  const lock =
    circle(0, 0, 50, wash([0, gold[100]], [1, gold[500]]), EDGE) +
    circle(0, 0, 38, wash([0, jade[300]], [1, jade[700]]), EDGE) +
    text(0, -1, '機', { size: 46, align: 'middle', color: paper[50] });
  const tassel =
    stroked('M0 0v60', seal[500], 5) +
    shape('M-9 60h18l7 62h-32Z', seal[500], EDGE) +
    circle(0, 58, 9, gold[300], EDGE);
  const both = (part: string) => part + at(0, 0, part, '-1 1');
  const body =
    shape('M-168 -66L-196 -190H196L168 -66Z', wash([0, lacquer[700]], [1, seal[700]]), EDGE) +
    stroked('M-152 -80L-172 -174H172L152 -80', gold[500], 3) +
    shape('M-190 -30L-168 -66H168L190 -30Z', AMBER, EDGE) +
    oval(0, -70, 250, 190, glow([0, LIGHT, 0.95], [0.45, AMBER, 0.5], [1, AMBER, 0])) +
    cards.join('') +
    both(shape('M-176 170h64l-10 26h-44Z', lacquer[700], EDGE)) +
    rect(-190, -30, 380, 200, wash([0, '#7A2E28'], [1, lacquer[700]]), 4, EDGE) +
    shape(bitten(-158, 4, 316, 136, 14), lacquer[900], `stroke="${gold[300]}" stroke-width="2.4"`) +
    both(works + corner) +
    at(0, 104, tassel) +
    at(0, 62, lock);
  return { width: 560, height: 600, body: at(280, 320, body) };
}

/** Sparks climb the edges of a good card, before rays. */
function cardSparks(t: number): string {
  const r = random('card sparks');
  const sparks = count(18, (i) => {
    const age = (t + r()) % 1;
    const [x, y] = [(i % 2 ? 1 : -1) * between(r, 86, 108), between(r, -100, 160) - age * 70];
    return circle(x, y, 11 * hill(age), glow([0, AMBER, 0.9], [1, AMBER, 0])) + glint(x, y, 9 * hill(age));
  });
  const halo = count(6, (i) =>
    rect(
      -104 + i * 4,
      -163 + i * 4,
      208 - i * 8,
      326 - i * 8,
      AMBER,
      34 - i * 4,
      `opacity="${(0.09 + 0.04 * hill(t)).toFixed(3)}"`,
    ),
  );
  return halo.join('') + sparks.join('');
}

/** Brush strokes wind inwards, and the light bursts where they meet. */
function swirl(t: number): string {
  const closing = Math.min(1, t * 1.8);
  const arm = ribbon(
    count(9, (i) => turn(i * 0.24, (170 - i * 12) * (1 - closing * 0.85))),
    count(9, (i) => 1 + 16 * hill(i / 8)),
  );
  const burst = Math.max(0, t * 2 - 0.8);
  const flash = hill(burst / 1.2);
  return (
    (closing < 1
      ? around(
          5,
          shape(arm, AMBER, `stroke="${seal[500]}" stroke-width="2" opacity="${hill(closing * 0.8 + 0.1).toFixed(2)}"`),
          closing * 260,
        )
      : '') +
    circle(
      0,
      0,
      30 + 160 * Math.min(1, burst * 2.5),
      glow([0, LIGHT, Math.max(flash, t < 0.5 ? t : 0)], [0.5, AMBER, 0.6 * flash], [1, AMBER, 0]),
    ) +
    glint(0, 0, 190 * flash)
  );
}

/** A circle of marks that lies on the ground. It loops after a twelfth of a turn. */
function circleOfMarks(t: number): string {
  const mark = stroked('M-16 -176h32M-16 -186h12M4 -186h12M-16 -196h32', gold[100], 5);
  const flat =
    circle(0, 0, 220, glow([0, LIGHT, 0.7], [0.5, AMBER, 0.3], [1, AMBER, 0])) +
    ring(210, gold[100], 4) +
    ring(160, gold[100], 3) +
    around(12, mark, t * 30) +
    around(3, rect(-106, -106, 212, 212, 'none', 0, `stroke="${gold[300]}" stroke-width="3"`), -t * 30);
  return at(0, 0, flat, '1 0.24');
}

/** A band of light crosses a button of 240. */
function buttonLight(t: number): string {
  const band = shape(
    polygon(pts('0 -38, 50 -38, 14 38, -36 38')),
    washAcross([0, LIGHT, 0], [0.5, LIGHT, 0.55], [1, LIGHT, 0]),
  );
  return clipped(bitten(-116, -35, 232, 70, 9), at(-170 + 350 * t, 0, band));
}

/** A fire that is mostly its own light. */
function summonFire(t: number): string {
  const tongue = (i: number) => {
    const x = -78 + i * 14;
    const sway = Math.sin((t + i * 0.27) * 2 * Math.PI);
    const high = 26 + 34 * hill((i + 0.5) / 12) + 9 * Math.sin((t + i * 0.41) * 2 * Math.PI);
    const spine: Point[] = [
      [x, 62],
      [x + 2 * sway, 62 - high * 0.5],
      [x + 7 * sway, 62 - high],
    ];
    const color = wash([0, '#FF7A3C', 0], [0.45, '#FF9A4A', 0.6], [0.75, '#FFD98A', 0.6], [1, '#FFD98A', 0]);
    return shape(ribbon(spine, [16, 12, 0.5]), color);
  };
  return oval(0, 62, 100, 44, glow([0, '#FFC46B', 0.7], [1, '#FF7A3C', 0])) + count(12, tongue).join('');
}

export const summonEffects = {
  warrior_lottery: loop(cardSparks, 12, 2, { width: 250, height: 370 }),
  ui_warrior_lottery_meet: once(swirl, 14, 2, { width: 400, height: 400 }),
  thousand_lottery_spin: loop(circleOfMarks, 16, 2, { width: 450, height: 120 }),
  up_lottery_fire: loop(summonFire, 16, 2, { width: 200, height: 210 }),
  summon_button_light: loop(buttonLight, 14, 1, { width: 240, height: 76 }),
};
