// The heads of the four milestones. The left stays free for the title, and the lowest stage shows only the lower half.

import { at, edge, pts, rect, shape, stroked } from '../../../art/draw';
import { drifting, head } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { fog, moods } from '../../../art/scene';
import { bamboo, house, lamp, ledge, pine, plum, reeds, shadow } from '../../../art/scenery';
import { gold, lacquer, paper, seal } from '../../../art/tokens';

const WIDTH = 720;
export const GROUND = 628;
export const EDGE = edge(2.4);

/** Rows of things that lie on each other, each row one shorter. */
export function heap(thing: ObjectName, x: number, y: number, rows: number, size: number): string {
  const row = (level: number) =>
    Array.from({ length: rows - level }, (_, i) =>
      object(thing, x + (i - (rows - level - 1) / 2) * 46 * size, y - level * 25 * size, size),
    );
  return Array.from({ length: rows }, (_, level) => row(level).join('')).join('');
}

/** A treasure on a cliff at dusk. */
export const totalRecharge = (mood = moods.dusk) =>
  head(
    'hoard',
    mood,
    drifting('hoard', ['coin', 'ingot', 'coin'], '450 250, 540 200, 630 270, 240 450, 340 500'),
    pine(706, GROUND, 1.1, mood, 'hoard'),
    ledge(530, GROUND - 6, 440, mood, 'hoard'),
    shadow(590, GROUND, 220),
    object('chest', 592, GROUND - 68, 3.1),
    heap('ingot', 672, GROUND - 8, 3, 0.8),
    heap('coin', 530, GROUND - 6, 2, 0.7),
    at(460, GROUND + 8, hero(110104), 0.92),
  );

/** A market stall under a striped awning, hung with jade. */
function stall(x: number, y: number): string {
  const stripe = (i: number) =>
    shape(
      `M${-110 + i * 36.7} -206h36.7L${-93 + (i + 0.02) * 46.6} -150q-23 22 -46.6 0Z`,
      i % 2 ? paper[50] : seal[500],
      EDGE,
    );
  const pendant = (left: number, i: number) =>
    stroked(`M${left} -146v${20 + (i % 2) * 12}`, seal[700], 2.4) + object('jade', left, -112 + (i % 2) * 12, 0.66);
  const body =
    shadow(0, 0, 280) +
    [-118, 110].map((left) => rect(left, -160, 8, 160, lacquer[500], 0, EDGE)).join('') +
    [-76, -26, 26, 76].map(pendant).join('') +
    [0, 1, 2, 3, 4, 5].map(stripe).join('') +
    (['silk', 'gourd', 'jar', 'scroll'] as const).map((ware, i) => object(ware, -80 + i * 54, -66, 0.78)).join('') +
    rect(-126, -48, 252, 48, lacquer[500], 0, EDGE) +
    rect(-134, -52, 268, 10, gold[500], 3, EDGE) +
    stroked('M-108 -30H108V-12H-108Z', gold[500], 1.6);
  return at(x, y, body, 0.86);
}

export const totalConsume = (mood = moods.day) =>
  head(
    'market',
    mood,
    drifting('market', ['jade', 'cloud'], '450 250, 540 200, 630 270, 300 460'),
    ledge(530, GROUND - 6, 460, mood, 'market'),
    bamboo(712, GROUND, 1.1, mood, 'market'),
    stall(602, GROUND + 4),
    at(452, GROUND + 8, hero(110107), 0.92),
  );

/** One ingot, as much as a boat can carry, crosses the river by night. */
export const singleRecharge = (mood = moods.night) =>
  head(
    'ferry',
    mood,
    drifting('ferry', ['lantern'], '450 250, 540 200, 630 270, 300 450'),
    rect(0, 590, WIDTH, 90, mood.hill, 0, 'opacity=".85"'),
    fog(WIDTH, 560, 60, mood.mist, 0.6),
    ...pts('150 626, 250 604, 330 652, 660 606').map(([x, y]) =>
      stroked(`M${x} ${y}q12 -8 24 0t24 0`, gold[300], 2, 'opacity=".5"'),
    ),
    at(424, 604, hero(110110), 0.8),
    object('ingot', 556, 540, 3.6),
    shape('M366 584Q530 622 706 580Q684 640 630 644H446Q392 640 366 584Z', '#6E3B26', EDGE),
    stroked('M390 604Q530 634 684 602', gold[700], 2.4),
    reeds(704, 676, 1.1, mood, 'ferry'),
  );

/** Each morning somebody comes along the lamps to the tea house. */
export const totalLogin = (mood = moods.dawn) =>
  head(
    'morning',
    mood,
    drifting('morning', ['flower', 'feather'], '450 250, 540 200, 630 270, 300 450'),
    ledge(520, GROUND - 6, 480, mood, 'morning'),
    plum(700, GROUND, 1.25, 'morning'),
    house(604, GROUND + 4, 1.15, 'morning', { floors: 2, lit: true, sign: '茶寮' }),
    lamp(490, GROUND + 6, 1, true),
    at(432, GROUND + 8, hero(110102), 0.92),
  );
