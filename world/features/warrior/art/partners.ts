/** The cards of heroes, and the places where they are shown. */
import { at, between, circle, clipped, type Drawing, faded, glow, oval, random, rect, wash } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { count } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { fog, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, lamp, pine, plum, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, quality } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

interface Cut {
  width: number;
  height: number;
  /** Where the feet stand, and how large the figure is. */
  figure: [x: number, y: number, scale: number];
  disc: [x: number, y: number, radius: number];
}

/** A hero before hills and the disc of his quality. The foot is dark, for his name. */
function heroCard(id: string, grade: number, { width, height, figure, disc }: Cut): Drawing {
  const { line, deep } = quality[grade] ?? quality[0];
  const body =
    rect(0, 0, width, height, wash([0, '#EFE5CB'], [0.7, '#D9CAA4'])) +
    rect(0, 0, width, height, line, 0, 'opacity=".22"') +
    circle(...disc, wash([0, line], [1, deep])) +
    mountains(width, height * 0.62, height * 0.34, deep, `far ${id}`, { alpha: 0.45, peaks: 2 }) +
    mountains(width, height * 0.82, height * 0.3, deep, `near ${id}`, { alpha: 0.8, peaks: 2 }) +
    at(figure[0], figure[1], draw(beingOf(id)), figure[2]) +
    rect(0, height - 116, width, 116, wash([0, deep, 0], [0.42, deep, 0.94], [1, ink[900]]));
  return { width, height, body: clipped(bitten(1, 1, width - 2, height - 2, 13), body) };
}

/** From head to foot, for the handbook. */
export const tallCard = (id: string, grade: number) =>
  heroCard(id, grade, { width: 160, height: 460, figure: [76, 392, 1.5], disc: [94, 104, 60] });

export const formCard = (id: string, grade: number) =>
  heroCard(id, grade, { width: 164, height: 216, figure: [74, 306, 1.36], disc: [102, 76, 52] });

/** A new partner arrives between lit lamps and blossoms of his quality. His feet stand at (360, 400). */
export function terrace(grade: number): Drawing {
  const { line, deep, pale } = quality[grade] ?? quality[0];
  const r = random('terrace');
  const step = (y: number, half: number) =>
    oval(360, y + 16, half, half * 0.2, ink[900]) +
    oval(360, y, half, half * 0.2, wash([0, deep], [1, ink[700]]), `stroke="${gold[500]}" stroke-width="2"`);
  const petals = count(22, () =>
    at(between(r, 20, 700), between(r, 20, 480), oval(0, 0, 6, 3, pale, 'opacity=".7"'), 1, between(r, 0, 180)),
  );
  const body =
    plum(10, 440, 1.3, 'left', line) +
    at(700, 430, plum(0, 0, 1.8, 'right', line), '-1 1') +
    step(428, 330) +
    step(400, 250) +
    oval(360, 400, 220, 42, glow([0, line, 0.75], [1, line, 0])) +
    lamp(78, 446, 1.5, true) +
    at(642, 446, lamp(0, 0, 1.5, true), '-1 1') +
    petals.join('');
  return { width: 720, height: 520, body };
}

/** Hills without a disc of their own, behind a large figure. It is hung from its foot. */
export function outlook(time: 'dusk' | 'night'): Drawing {
  const [w, h] = [720, 1580];
  const mood = moods[time];
  const { sky, hill, mist } = mood;
  const r = random(`outlook ${time}`);
  const stars = count(time === 'night' ? 70 : 0, () =>
    circle(between(r, 0, w), between(r, 0, 800), between(r, 0.8, 2.2), gold[100], `opacity="${between(r, 0.3, 0.9)}"`),
  );
  const body =
    rect(0, 0, w, h, wash([0, sky[0]], [0.62, sky[1]], [1, mist])) +
    stars.join('') +
    mountains(w, 1020, 420, hill, `${time} far`, { alpha: 0.35, peaks: 4, steep: 0.9 }) +
    fog(w, 820, 240, mist, 0.7) +
    mountains(w, 1120, 320, hill, `${time} near`, { alpha: 0.8, peaks: 4, steep: 1.4 }) +
    mistBand(420, 860, 300, mist, 3) +
    rect(0, 1060, w, h - 1060, wash([0, mood.ground, 0], [0.14, mood.ground], [1, hill])) +
    fog(w, 1000, 150, mist, 0.7) +
    (time === 'night' ? pine(670, 1150, 2.2, mood, 3) + lamp(128, 1170, 1.4, true) : plum(690, 1190, 2, 5)) +
    bamboo(-6, 1260, 1.1, mood, 2) +
    stone(620, 1420, 1.6, 4) +
    stone(90, 1390, 1.3, 7);
  return { width: w, height: h, body };
}

const SLOTS: Record<string, ObjectName> = {
  601: 'helm',
  602: 'robe',
  603: 'token',
  604: 'sword',
  '604_43': 'fan',
  605: 'belt',
  606: 'boots',
};

/** The shade of what belongs into a slot. */
export const emptySlot = (slot: string): Drawing | null =>
  SLOTS[slot] ? { width: 80, height: 80, body: faded(0.4, at(40, 40, objects[SLOTS[slot]], 0.95)) } : null;

const BUTTONS: Record<string, ObjectName> = {
  form: 'mask',
  look: 'robe',
  shop: 'stall',
  gas: 'pill',
  chain: 'joined',
  strengthen: 'hammer',
  self: 'person',
  story: 'letter',
  bonus: 'arrowUp',
  hide: 'eye',
  reset: 'hourglass',
  stone: 'stone',
  bag: 'pouch',
  award: 'box',
  forge: 'hammer',
  handbook: 'book',
  gu: 'beetle',
};

/** A thing on a round ground, with room below for the button's label. */
export function roundButton(name: string): Drawing | null {
  if (!BUTTONS[name]) return null;
  const ground = circle(
    40,
    38,
    35,
    wash([0, lacquer[500], 0.92], [1, ink[900], 0.92]),
    `stroke="${gold[300]}" stroke-width="2"`,
  );
  const shine = circle(40, 34, 26, glow([0, paper[50], 0.35], [1, paper[50], 0]));
  return { width: 80, height: 88, body: ground + shine + at(40, 35, objects[BUTTONS[name]], 0.7) };
}
