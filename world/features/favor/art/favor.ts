/** The friends' room: hearts, dice, and the places where one meets. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  line,
  oval,
  pts,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { count } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { fog, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, house, lamp, plum, stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';

const EDGE = edge(2.4);
/** Pale, so that the arrows before it are seen. */
const WOOD = '#E3B184';
const HEART = 'M31 54C-10 26 0 2 17 2.5C25 2.5 29 8 31 13C33 8 37 2.5 45 2.5C62 2 72 26 31 54Z';

export const heart = (full: boolean): Drawing => ({
  width: 62,
  height: 56,
  body: full
    ? shape(HEART, wash([0, seal[300]], [0.55, seal[500]], [1, seal[700]]), EDGE) +
      stroked('M11 19Q12 10 20 9', '#F7C1B2', 4)
    : shape(HEART, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[500]}" stroke-width="2.4"`),
});

const PIPS: Record<number, string> = {
  1: '0 0',
  2: '-1 -1, 1 1',
  3: '-1 -1, 0 0, 1 1',
  4: '-1 -1, 1 -1, -1 1, 1 1',
  5: '-1 -1, 1 -1, 0 0, -1 1, 1 1',
  6: '-1 -1, 1 -1, -1 0, 1 0, -1 1, 1 1',
};
const DIE = 124;

const pips = (face: number, step = 25, r = 9) =>
  pts(PIPS[face])
    .map(([x, y]) =>
      circle(x * step, y * step, face === 1 ? r * 1.7 : r, face === 1 || face === 4 ? seal[500] : ink[900]),
    )
    .join('');

const bone = (size: number) =>
  rect(-size / 2, -size / 2, size, size, wash([0, '#FFFDF4'], [1, '#E4D6B4']), size * 0.2, EDGE);

/** One of bone, that lies still. */
export const die = (face: string): Drawing | null =>
  PIPS[Number(face)]
    ? {
        width: DIE,
        height: DIE,
        body: at(DIE / 2, DIE / 2, oval(4, 46, 50, 12, ink[900], 'opacity=".35"') + bone(92) + pips(Number(face))),
      }
    : null;

/** In the air, on one of its edges. */
export const flyingDie = (frame: string): Drawing => {
  const i = Number(frame);
  const [top, left, right] = [1 + ((i * 2) % 6), 1 + ((i * 3 + 1) % 6), 1 + ((i + 4) % 6)];
  const side = (face: number, matrix: string) => `<g transform="matrix(${matrix})">${bone(60)}${pips(face, 16, 6)}</g>`;
  const body = side(top, '.87 -.5 .87 .5 0 -30') + side(left, '.87 .5 0 1 -26 15') + side(right, '.87 -.5 0 1 26 15');
  const blur = count(3, (n) => stroked(`M${-52 + n * 8} ${-34 + n * 30}q-10 12 -4 26`, gold[300], 3, 'opacity=".6"'));
  return { width: DIE, height: DIE, body: at(DIE / 2, DIE / 2, body + blur.join(''), 1, i * 24 - 30) };
};

/** A green cloth on a lacquer tray. */
export function diceCloth(): Drawing {
  const [w, h] = [592, 300];
  const body =
    rect(2, 2, w - 4, h - 4, wash([0, lacquer[500]], [1, lacquer[900]]), 26, EDGE) +
    rect(12, 12, w - 24, h - 24, 'none', 20, `stroke="${gold[500]}" stroke-width="2"`) +
    rect(20, 20, w - 40, h - 40, wash([0, jade[500]], [1, jade[700]]), 16, EDGE) +
    oval(w / 2, h / 2, 220, 96, glow([0, gold[100], 0.35], [1, gold[100], 0])) +
    stroked(`M60 ${h - 50}Q${w / 2} ${h - 20} ${w - 60} ${h - 50}`, gold[300], 1.6, 'opacity=".5"');
  return { width: w, height: h, body };
}

const ROUND: Record<string, ObjectName> = { talk: 'chat', bonus: 'arrowUp', supple: 'bowl' };

export function roundButton(name: string): Drawing | null {
  if (!ROUND[name]) return null;
  const ground = circle(
    40,
    38,
    35,
    wash([0, lacquer[500], 0.92], [1, ink[900], 0.92]),
    `stroke="${gold[300]}" stroke-width="2"`,
  );
  const shine = circle(40, 34, 26, glow([0, paper[50], 0.35], [1, paper[50], 0]));
  return { width: 80, height: 88, body: ground + shine + at(40, 35, objects[ROUND[name]], 0.7) };
}

const petals = (seed: string, w: number, from: number, to: number, num: number) => {
  const r = random(seed);
  return count(num, () =>
    at(
      between(r, 10, w - 10),
      between(r, from, to),
      oval(0, 0, 7, 3.4, '#F3A795', 'opacity=".85"'),
      1,
      between(r, 0, 180),
    ),
  ).join('');
};

/** A terrace among plum trees, where somebody waits with tea. It is hung from its foot. */
export function terrace(): Drawing {
  const [w, h] = [720, 1580];
  const mood = moods.dusk;
  const floor = 1000;
  const plank = (i: number) =>
    stroked(`M${i * 90 - 40} ${floor + 20}L${(i - 4) * 150 + 360} ${h}`, ink[900], 2, 'opacity=".25"');
  const rail = (x: number) => rect(x, floor - 66, 9, 78, WOOD, 0, EDGE);
  const body =
    rect(0, 0, w, h, wash([0, '#E2A88C'], [0.42, '#F6DDB4'], [1, mood.mist])) +
    mountains(w, 840, 420, mood.hill, 'friends far', { alpha: 0.3, peaks: 3, steep: 0.9 }) +
    fog(w, 640, 220, mood.mist, 0.8) +
    mountains(w, 960, 300, mood.hill, 'friends near', { alpha: 0.6, peaks: 4, steep: 1.2 }) +
    mistBand(420, 840, 320, mood.mist, 'friends') +
    house(650, 930, 0.9, 'friends', { floors: 1, lit: true, sign: '茶寮' }) +
    fog(w, 850, 130, mood.mist, 0.7) +
    count(13, (i) => rail(i * 60 - 6)).join('') +
    rect(-4, floor - 74, w + 8, 12, WOOD, 0, EDGE) +
    rect(-4, floor - 34, w + 8, 7, WOOD, 0, EDGE) +
    rect(0, floor + 6, w, h - floor, wash([0, '#B98A62'], [0.4, '#8A5D42'], [1, lacquer[700]])) +
    count(14, plank).join('') +
    plum(-16, 1080, 2.6, 'friend left') +
    at(728, 1040, plum(0, 0, 1.9, 'friend right'), '-1 1') +
    lamp(112, 1060, 1.5, true) +
    bamboo(724, 1110, 1, mood, 'friends') +
    stone(640, 1080, 1.1, 3) +
    petals('friends', w, 200, 1060, 34);
  return { width: w, height: h, body };
}

/** Behind a partner who likes the player more: blossoms before the evening sun. */
export function blossoms(): Drawing {
  const [w, h] = [648, 400];
  const mood = moods.dusk;
  const rays = count(18, (i) =>
    at(324, 230, shape('M-9 -150L9 -150L34 -460H-34Z', gold[100], 'opacity=".22"'), 1, i * 20),
  );
  const body =
    rect(0, 0, w, h, wash([0, '#D9826A'], [1, '#F8DFB4'])) +
    rays.join('') +
    circle(324, 230, 150, wash([0, seal[300]], [1, seal[500]])) +
    mountains(w, 420, 150, mood.hill, 'closer', { alpha: 0.5, peaks: 3 }) +
    plum(-10, 420, 1.7, 'closer left') +
    at(w + 10, 420, plum(0, 0, 1.7, 'closer right'), '-1 1') +
    petals('closer', w, 20, 380, 26) +
    stroked(line(pts('0 399, 648 399')), gold[500], 3);
  return { width: w, height: h, body };
}

const mark = (color: string, path: string): Drawing => ({
  width: 44,
  height: 44,
  body: circle(22, 22, 19, color, `stroke="#FFF6E2" stroke-width="3"`) + stroked(path, '#FFF6E2', 5.4),
});

export const rightMark = () => mark(jade[500], 'M13 23L19 29L31 15');
export const wrongMark = () => mark(ink[500], 'M15 15L29 29M29 15L15 29');
