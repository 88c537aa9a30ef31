// The tower of cards: its painting, its table, and the cards themselves.
import {
  at,
  between,
  circle,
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
import { hero } from '../../../art/hero';
import { count } from '../../../art/marks';
import { object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { house, ledge, plum } from '../../../art/scenery';
import { gold, jade, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const EDGE = edge(2.4);
const GROUND = 628;
const [WIDTH, HEIGHT] = [106, 146];
const SHEET = bitten(2, 2, WIDTH - 4, HEIGHT - 5, 9);
const RIM = bitten(8, 8, WIDTH - 16, HEIGHT - 17, 7);
const line = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;

/** By night the tower's windows are lit, and cards whirl around it. */
export function tower(mood = moods.night): Drawing {
  const r = random('card tower');
  const card = (i: number) => {
    const [x, y] = [between(r, 130, 700), between(r, 60, 470)];
    const small =
      rect(-15, -21, 30, 42, wash([0, seal[300]], [1, seal[700]]), 4, EDGE) +
      circle(0, 0, 7, 'none', line(gold[300], 2));
    return at(x, y, small, between(r, 0.7, 1.2), i * 47);
  };
  const body =
    landscape(720, 900, mood, 'card tower', 0.62, { x: 587, y: 470, r: 128 }) +
    house(330, GROUND - 20, 1.9, 'card tower', { floors: 3, lit: true, sign: '翻' }) +
    mistBand(360, 560, 440, mood.mist, 'card tower', 0.4) +
    ledge(400, GROUND - 6, 760, mood, 'card tower') +
    plum(700, GROUND + 4, 1.4, 'card tower') +
    at(430, GROUND + 14, hero(110104), 0.84) +
    count(12, card).join('');
  return { width: 720, height: 680, body };
}

/** A table with a cloth. */
export function table(): Drawing {
  const [width, height] = [720, 596];
  const cloud = (x: number, y: number) =>
    at(
      x,
      y,
      stroked('M-40 12q-14 -24 10 -28q6 -20 30 -12q24 -6 24 16q14 12 -4 24z', gold[500], 2.4, 'opacity=".28"'),
      1.1,
    );
  const body =
    rect(0, 0, width, height, wash([0, '#7A2E28'], [1, lacquer[900]])) +
    shape(bitten(10, 18, width - 20, height - 32, 22), glow([0, '#2F6E66'], [0.7, '#1F4F4A'], [1, '#143835']), EDGE) +
    shape(bitten(18, 26, width - 36, height - 48, 18), 'none', line(gold[500], 2)) +
    [
      [110, 140],
      [600, 120],
      [360, 300],
      [120, 460],
      [610, 450],
    ]
      .map(([x, y]) => cloud(x, y))
      .join('') +
    rect(0, 0, width, 12, wash([0, gold[300]], [1, gold[700]]), 0, EDGE);
  return { width, height, body };
}

const sheet = (body: string): Drawing => ({ width: WIDTH, height: HEIGHT, body });
const paperCard = shape(SHEET, wash([0, paper[50]], [1, paper[200]]), EDGE) + shape(RIM, 'none', line(gold[500], 1.8));

export function back(): Drawing {
  const petal = (i: number) =>
    at(53, 72, shape('M0 -8C10 -18 10 -30 0 -38C-10 -30 -10 -18 0 -8Z', gold[300], EDGE), 1, i * 60);
  return sheet(
    shape(SHEET, wash([0, '#A83A2E'], [1, '#5E1A16']), EDGE) +
      shape(RIM, 'none', line(gold[300], 2.4)) +
      [20, 124].map((y) => stroked(`M22 ${y}H84`, gold[500], 2)).join('') +
      count(6, petal).join('') +
      circle(53, 72, 9, jade[300], EDGE),
  );
}

export const face = () => sheet(paperCard + oval(53, 72, 46, 52, glow([0, gold[300], 0.4], [1, gold[300], 0])));

/** Nobody has chosen yet what this one will be. */
export const unknown = () =>
  sheet(
    shape(SHEET, wash([0, '#FFE9A8'], [1, gold[500]]), EDGE) +
      shape(RIM, 'none', line(seal[500], 2.4)) +
      object('crown', 53, 46, 0.9) +
      text(53, 106, '大獎', { size: 30, align: 'middle', color: seal[500], rim: paper[50], rimWidth: 6 }),
  );

export const lightFrame = (): Drawing => ({
  width: 140,
  height: 180,
  body:
    rect(4, 4, 132, 172, 'none', 16, `stroke="${gold[100]}" stroke-width="7" opacity=".35"`) +
    rect(10, 10, 120, 160, 'none', 12, `stroke="#FFF6D2" stroke-width="5"`),
});
