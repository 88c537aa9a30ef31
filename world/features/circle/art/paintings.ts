// The grounds of the circle's pages. In heads the left stays free for the title, and the lowest stage shows only their foot.

import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { fog, landscape, type Mood, mistBand, moods, water } from '../../../art/scene';
import { bamboo, boat, fence, house, lamp, ledge, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';

const WIDTH = 720;
const STAGE = 1580;
const HEAD = 680;
const GROUND = 628;
const EDGE = edge(2.4);

const head = (name: string, mood: Mood, ...parts: string[]): Drawing => ({
  width: WIDTH,
  height: HEAD,
  body: landscape(WIDTH, 900, mood, name, 0.64, { x: 556, y: 440, r: 116 }) + parts.join(''),
});

/** A gate at dawn, with a lantern for each of three mornings. */
export function login(mood = moods.dawn): Drawing {
  const lantern = (x: number, i: number) =>
    stroked(`M${x} 300V${346 + (i % 2) * 26}`, seal[700], 3) +
    circle(x, 384 + (i % 2) * 26, 62, glow([0, '#FFD98A', 0.7], [1, '#FFD98A', 0])) +
    object('lantern', x, 386 + (i % 2) * 26, 1.5);
  const post = (x: number) => rect(x - 13, 306, 26, GROUND - 300, wash([0, '#8A3A2C'], [1, '#4E1F1C']), 3, EDGE);
  return head(
    'circle-gate',
    mood,
    ledge(540, GROUND - 6, 560, mood, 'circle-gate'),
    plum(712, GROUND + 4, 1.3, 'circle-gate'),
    post(396) + post(664),
    shape('M340 306Q530 262 720 306L704 278Q530 232 356 278Z', '#39434E', EDGE),
    rect(372, 304, 316, 18, lacquer[500], 3, EDGE) + stroked('M378 313H682', gold[500], 2.4),
    [456, 530, 604].map(lantern).join(''),
    at(476, GROUND + 10, hero(110112), 0.9),
    at(588, GROUND + 12, hero(110104), 0.98),
  );
}

/** Cards that come back to who has sent them out. */
export function rebate(mood = moods.dusk): Drawing {
  const card = ([x, y, turn]: number[], i: number) =>
    at(
      x,
      y,
      rect(-24, -34, 48, 68, wash([0, paper[50]], [1, paper[200]]), 6, EDGE) +
        rect(-18, -28, 36, 56, 'none', 3, `stroke="${gold[500]}" stroke-width="2"`) +
        object((['star', 'heart', 'crown', 'bolt', 'flower'] as const)[i % 5], 0, 0, 0.56),
      1 + (i % 2) * 0.16,
      turn,
    );
  return head(
    'circle-cards',
    mood,
    ledge(540, GROUND - 6, 520, mood, 'circle-cards'),
    pine(704, GROUND + 2, 1.2, mood, 'circle-cards'),
    oval(556, 440, 176, 128, 'none', `stroke="${gold[300]}" stroke-width="3" stroke-dasharray="2 12" opacity=".8"`),
    pts('390 470, 424 368, 510 316, 616 320, 696 384, 700 490')
      .map(([x, y], i) => card([x, y, -40 + i * 16], i))
      .join(''),
    at(548, GROUND + 10, hero(110108), 1.1),
  );
}

/** A boat that has come in with more boxes than it can carry. */
export function gift(mood = moods.day): Drawing {
  const box = (x: number, y: number, size: number, color: string) =>
    at(
      x,
      y,
      rect(-34, -44, 68, 44, color, 4, EDGE) +
        rect(-38, -54, 76, 16, color, 4, EDGE) +
        rect(-6, -54, 12, 54, gold[300], 0, EDGE) +
        shape('M0 -54Q-30 -86 -30 -58Q-20 -48 0 -54Q30 -86 30 -58Q20 -48 0 -54Z', seal[300], EDGE),
      size,
    );
  return head(
    'circle-boat',
    mood,
    reeds(694, 590, 1.3, mood, 'circle-boat'),
    water(pts('-20 590, 200 574, 400 572, 560 580, 740 570'), HEAD, mood, 'circle-boat'),
    boat(530, 616, 1.9),
    box(470, 566, 0.9, '#3F7C70') + box(536, 560, 1.1, seal[500]) + box(604, 570, 0.86, '#5FA3DA'),
    box(502, 512, 0.8, '#AE7FDB') + box(572, 500, 0.9, '#F08B2E'),
    at(402, 622, hero(110110), 0.92),
    drifting('circle-boat', ['feather', 'cloud'], '450 210, 540 150, 620 240, 250 450'),
  );
}

/** An old teacher under his pine, with a board of chess and too many books. */
export function question(mood = moods.dawn): Drawing {
  const books = (x: number, y: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      rect(x - 34 + (i % 2) * 6, y - 13 * (i + 1), 64, 12, ['#27486B', '#7A3226', '#35573A'][i % 3], 2, EDGE),
    ).join('');
  return head(
    'circle-school',
    mood,
    ledge(540, GROUND - 6, 560, mood, 'circle-school'),
    pine(690, GROUND, 1.9, mood, 'circle-school'),
    shadow(520, GROUND + 4, 260),
    books(408, GROUND + 4, 5) + books(640, GROUND + 6, 3),
    rect(470, GROUND - 44, 120, 12, '#8A5A38', 3, EDGE) +
      rect(482, GROUND - 34, 10, 36, '#6B3A2A', 0, EDGE) +
      rect(568, GROUND - 34, 10, 36, '#6B3A2A', 0, EDGE),
    object('chess', 536, GROUND - 62, 1),
    at(620, GROUND + 8, hero(110105), 1.06),
    at(466, GROUND + 14, hero(110112), 0.8),
    drifting('circle-school', ['question', 'feather', 'question'], '250 210, 390 300, 470 180, 330 420, 640 200'),
  );
}

/** A mountain with a way up: on each of its floors somebody trades. */
export function exchange(mood = moods.dusk): Drawing {
  const r = random('circle-mountain');
  const star = () => circle(between(r, 0, WIDTH), between(r, 30, 700), between(r, 1, 2.6), '#FFF3C8', 'opacity=".8"');
  return {
    width: WIDTH,
    height: STAGE,
    body:
      landscape(WIDTH, STAGE, mood, 'circle-mountain', 0.66, { x: 460, y: 330, r: 170 }) +
      Array.from({ length: 40 }, star).join('') +
      ledge(420, 1010, 900, mood, 'circle-mountain-foot') +
      fog(WIDTH, 930, 220, mood.mist, 0.5) +
      pine(44, 900, 1.7, mood, 'circle-mountain') +
      pine(700, 1000, 1.4, mood, 'circle-mountain-near') +
      mistBand(180, 640, 420, mood.mist, 'circle-mountain', 0.6) +
      mistBand(560, 420, 420, mood.mist, 'circle-mountain-high', 0.5),
  };
}

/** The house of a floor, the grander the higher. One that is closed lies in the dusk. */
export function floor(id: string, isOpen: boolean): Drawing {
  const level = Number(id);
  const floors = Math.ceil(level / 2);
  const body =
    oval(90, 178, 78, 15, ink[900], 'opacity=".35"') +
    (isOpen ? circle(90, 118, 86, glow([0, '#FFD98A', 0.6], [1, '#FFD98A', 0])) : '') +
    house(90, 180, 0.84 - floors * 0.08, `floor${level}`, { floors, lit: isOpen });
  return { width: 180, height: 198, body };
}

/** A packer's bench. */
export function makeGift(mood = moods.day): Drawing {
  const ware: [ObjectName, number, number, number][] = [
    ['silk', 418, 532, 1.1],
    ['vial', 472, 528, 1],
    ['jade', 524, 534, 1],
    ['scroll', 640, 530, 1],
    ['tea', 686, 534, 0.9],
  ];
  return head(
    'circle-bench',
    mood,
    ledge(540, GROUND - 46, 560, mood, 'circle-bench'),
    bamboo(706, GROUND - 36, 1.5, mood, 'circle-bench'),
    at(500, GROUND - 26, hero(110107), 1.02),
    at(604, GROUND - 24, hero(110109), 0.94),
    shadow(556, GROUND + 22, 340),
    shape(`M384 560H716V584H384Z`, '#8A5A38', EDGE) + stroked('M392 572H708', '#5B2A20', 2),
    rect(402, 584, 18, 58, '#6B3A2A', 0, EDGE) + rect(682, 584, 18, 58, '#6B3A2A', 0, EDGE),
    ware.map(([thing, x, y, size]) => object(thing, x, y, size)).join(''),
    rect(552, 500, 66, 60, seal[500], 4, EDGE) + rect(580, 500, 10, 60, gold[300], 0, EDGE),
    drifting('circle-bench', ['flower', 'star'], '260 220, 350 400, 470 220, 660 240'),
  );
}

/** Whoever pulls on one rope can ring the greatest bell. */
export function teamWork(mood = moods.dawn): Drawing {
  const heroes = [110104, 110107, 110110, 110112];
  return head(
    'circle-rope',
    mood,
    ledge(500, GROUND - 6, 720, mood, 'circle-rope'),
    shadow(668, GROUND + 8, 130),
    object('bell', 668, GROUND - 74, 3.4),
    heroes.map((id, i) => at(396 + i * 62, GROUND + 8 + (i % 2) * 6, hero(id), 0.82, 8)).join(''),
    stroked(`M366 ${GROUND - 66}Q490 ${GROUND - 52} 640 ${GROUND - 96}`, '#8A5A38', 7),
    stroked(`M366 ${GROUND - 66}Q490 ${GROUND - 52} 640 ${GROUND - 96}`, '#D8B277', 2.4, 'stroke-dasharray="8 8"'),
    drifting('circle-rope', ['flag', 'cloud'], '280 240, 420 180, 640 240'),
  );
}

/** A garden by moonlight. Whoever is favoured stands before the moon. */
export function favor(mood = moods.night): Drawing {
  const r = random('circle-garden');
  const petal = () =>
    at(
      between(r, 0, WIDTH),
      between(r, 80, 1180),
      oval(0, 0, 6, 3.4, '#F4B8B0', 'opacity=".85"'),
      1,
      between(r, 0, 180),
    );
  return {
    width: WIDTH,
    height: STAGE,
    body:
      landscape(WIDTH, STAGE, mood, 'circle-garden', 0.58, { x: 360, y: 600, r: 230 }) +
      house(80, 1080, 1.8, 'circle-garden', { floors: 1, lit: true }) +
      ledge(360, 1100, 1500, mood, 'circle-garden') +
      plum(690, 1110, 2.8, 'circle-garden', '#F4A8A0') +
      fence(0, 1130, 230) +
      lamp(250, 1128, 1.5, true) +
      stone(600, 1122, 1.4, 'circle-garden') +
      Array.from({ length: 46 }, petal).join('') +
      fog(WIDTH, 1090, 260, mood.mist, 0.6),
  };
}

/** A sun that smiles upon whoever is favoured. */
export const sun = (): Drawing => {
  const ray = (i: number) => at(28, 28, shape('M-4 -18L0 -27L4 -18Z', '#F6A04A', EDGE), 1, i * 45);
  return {
    width: 56,
    height: 56,
    body:
      [0, 1, 2, 3, 4, 5, 6, 7].map(ray).join('') +
      circle(28, 28, 16, '#FFD65A', EDGE) +
      stroked('M21 30Q28 38 35 30M22 24V26M34 24V26', ink[900], 2.4),
  };
};

/** A soap bubble with something in it. */
export const bubble = (): Drawing => ({
  width: 154,
  height: 146,
  body:
    circle(77, 73, 68, glow([0, '#FFFFFF', 0.1], [0.72, '#CFE8F7', 0.28], [1, '#FFD9F0', 0.62])) +
    circle(77, 73, 68, 'none', 'stroke="#FFFFFF" stroke-width="2.6" opacity=".75"') +
    stroked('M30 52Q42 24 70 18', '#FFFFFF', 6, 'opacity=".8"') +
    circle(112, 112, 5, '#FFFFFF', 'opacity=".7"'),
});
