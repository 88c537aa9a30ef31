// The heads of events that come with a new or a merged server: each shows what it is about.

import { at, circle, type Drawing, glow, oval, pts, rect, shape, stroked, text, wash } from '../../../art/draw';
import { drifting, head } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { noticeBoard } from '../../../art/noticeBoard';
import { object } from '../../../art/object';
import { banner, cargo, jars, shrine, signpost, steelyard } from '../../../art/places/things';
import { fog, type Mood, moods } from '../../../art/scene';
import { bamboo, boat, house, lamp, ledge, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { EDGE, GROUND, heap } from './welfarePaintings';

const STONE = wash([0, '#C9C6B2'], [1, '#8C938F']);
const WOOD = '#8F6540';
/** Clear of the time and the rule, which lie over the picture. */
const SKY = '450 190, 540 165, 620 180, 300 440';

const figure = (x: number, id: number, y = GROUND + 8) => at(x, y, hero(id), 0.92);
const light = (x: number, y: number, reach: number) =>
  circle(x, y, reach, glow([0, '#FFD98A', 0.8], [0.5, '#FFD98A', 0.35], [1, '#FFD98A', 0]));

/** Water from a shore to the picture's foot, with its ripples. */
const river = (name: string, mood: Mood, top: number) =>
  rect(0, top, 720, 680 - top, mood.hill, 0, 'opacity=".85"') +
  fog(720, top - 30, 60, mood.mist, 0.6) +
  pts('150 636, 260 612, 350 656, 600 660, 680 622')
    .map(([x, y]) => stroked(`M${x} ${y}q12 -8 24 0t24 0`, mood.mist, 2, 'opacity=".6"'))
    .join('') +
  reeds(706, 676, 1, mood, name);

/** The bank weighs what it keeps. */
const bank = (mood = moods.day) =>
  head(
    'bank',
    mood,
    drifting('bank', ['coin', 'coin', 'ingot'], SKY),
    ledge(530, GROUND - 6, 460, mood, 'bank'),
    house(632, GROUND - 6, 1.1, 'bank', { sign: '錢莊' }),
    at(540, GROUND + 10, steelyard().body, 0.86),
    heap('ingot', 652, GROUND + 4, 3, 0.8),
    heap('coin', 486, GROUND + 8, 2, 0.62),
    figure(424, 110108),
  );

/** A round gate in a white wall. Seven lanterns hang over whoever comes through it. */
const sevenDays = (mood = moods.dawn) => {
  const wall =
    shape('M-170 0V-214H170V0H84V-20A98 98 0 1 0 -84 -20V0Z', paper[100], `${EDGE} fill-rule="evenodd"`) +
    stroked('M-84 -20A98 98 0 1 1 84 -20', '#8C938F', 9) +
    shape('M-190 -206Q-176 -232 -164 -238H164Q176 -232 190 -206Z', wash([0, '#4A5660'], [1, '#20262F']), EDGE) +
    stroked('M-160 -238H160', gold[500], 4);
  const lanterns = Array.from({ length: 7 }, (_, i) =>
    object('lantern', 376 + i * 54, 366 + Math.abs(3 - i) * -9, 0.66),
  );
  return head(
    'seven_days',
    mood,
    drifting('seven_days', ['flower', 'feather'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'seven_days'),
    plum(704, GROUND, 1.3, 'seven_days'),
    at(560, GROUND, wall, 0.94),
    stroked('M350 322Q538 380 720 322', ink[900], 2.4),
    ...lanterns,
    figure(560, 110109),
    object('box', 452, GROUND - 14, 1.1),
    object('box', 660, GROUND - 10, 1),
  );
};

/** What is found in the tower buys something at its foot. */
const towerExchange = (mood = moods.dusk) =>
  head(
    'tower_exchange',
    mood,
    drifting('tower_exchange', ['ticket'], SKY),
    pine(706, GROUND, 1.1, mood, 'tower_exchange'),
    house(600, GROUND - 10, 1.22, 'tower_exchange', { floors: 3, lit: true, sign: '塔市' }),
    ledge(530, GROUND, 460, mood, 'tower_exchange'),
    at(500, GROUND + 12, banner('塔券').body, 0.72),
    at(676, GROUND + 12, cargo().body, 0.72),
    figure(432, 110105),
  );

/** Steps lead up to a shrine, past a flag for each trial. */
const permit = (mood = moods.dawn) => {
  const steps = Array.from({ length: 9 }, (_, i) => {
    const [x, y, width] = [488 + i * 15, GROUND - i * 19, 190 - i * 11];
    return rect(x, y - 14, width, 34, STONE, 2, `stroke="${ink[900]}" stroke-width="1.8"`);
  });
  const flags = [0, 2, 4, 6].map((i) => object('flag', 482 + i * 16, GROUND - 44 - i * 20, 0.9 - i * 0.05));
  return head(
    'permit',
    mood,
    drifting('permit', ['scroll', 'feather'], SKY),
    shape('M430 690L560 560L640 452L700 440L760 690Z', wash([0, mood.hill], [1, mood.leaf]), EDGE),
    ...steps.reverse(),
    at(662, GROUND - 160, shrine().body, 0.82),
    pine(464, GROUND - 4, 0.7, mood, 'permit'),
    ...flags,
    figure(412, 110111),
  );
};

const foreshow = (mood = moods.day) =>
  head(
    'foreshow',
    mood,
    drifting('foreshow', ['scroll', 'feather'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'foreshow'),
    bamboo(716, GROUND, 1.1, mood, 'foreshow'),
    noticeBoard(574, GROUND, 1, { things: ['map', 'person', 'gear'], title: '告示' }),
    figure(420, 110103),
  );

/** Lamps along a pier, one for each day. */
const continuousLantern = (mood = moods.night) =>
  head(
    'continuous_lantern',
    mood,
    drifting('continuous_lantern', ['lantern'], '470 220, 560 290, 640 210'),
    river('continuous_lantern', mood, 590),
    house(654, 596, 0.86, 'continuous_lantern', { floors: 2, lit: true, sign: '燈市' }),
    shape('M380 640L720 588V612L430 668Z', WOOD, EDGE),
    stroked('M428 634l30 26M496 624l30 22M564 612l28 20M630 602l24 16', ink[900], 2, 'opacity=".5"'),
    ...[0, 1, 2, 3].map((i) => lamp(486 + i * 58, 634 - i * 11, 1.12 - i * 0.13, true)),
    ...pts('250 622, 320 660, 210 664').map(([x, y]) => light(x, y, 30) + object('lantern', x, y - 10, 0.5)),
    figure(428, 110112),
  );

/** Who was there early shakes a tree that bears money. */
const rebateCoin = (mood = moods.dusk) => {
  const fruits = pts('520 400, 556 352, 600 386, 640 336, 668 398, 706 362, 580 440, 634 436, 690 440, 536 458');
  return head(
    'rebate_coin',
    mood,
    drifting('rebate_coin', ['coin', 'flower'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'rebate_coin'),
    plum(612, GROUND + 2, 2.3, 'rebate_coin', gold[300]),
    ...fruits.map(
      ([x, y], i) => stroked(`M${x} ${y - 30}V${y - 14}`, seal[500], 2) + object(i % 4 ? 'coin' : 'ingot', x, y, 0.56),
    ),
    heap('coin', 672, GROUND + 10, 3, 0.62),
    heap('ingot', 534, GROUND + 12, 2, 0.6),
    figure(444, 110110),
  );
};

/** Posts to train on, each higher than the one before. */
const fiveDays = (mood = moods.dawn) => {
  const posts = [0, 1, 2, 3, 4].map((i) => {
    const [x, high] = [482 + i * 54, 34 + i * 30];
    return (
      oval(x, GROUND + 4, 24, 6, ink[900], 'opacity=".25"') +
      rect(x - 15, GROUND - high, 30, high + 4, WOOD, 2, EDGE) +
      oval(x, GROUND - high, 15, 5, '#D9B88A', `stroke="${ink[900]}" stroke-width="2"`) +
      stroked(`M${x - 15} ${GROUND - high + 18}h30`, seal[500], 6)
    );
  });
  return head(
    'five_days',
    mood,
    drifting('five_days', ['scroll', 'feather'], SKY),
    ledge(560, GROUND - 2, 500, mood, 'five_days'),
    pine(470, GROUND - 2, 0.8, mood, 'five_days'),
    ...posts,
    object('flag', 712, GROUND - 184, 1.1),
    at(590, GROUND - 92, hero(110104), 0.84),
    figure(424, 110107),
  );
};

/** Somebody sets out, and the signpost knows how far. */
const sevenGoals = (mood = moods.day) =>
  head(
    'seven_goals',
    mood,
    drifting('seven_goals', ['book', 'feather'], SKY),
    shape(
      'M470 690Q560 640 540 610T640 548Q664 532 650 512L668 512Q694 540 650 574T640 640L720 690Z',
      '#E6D3A8',
      'opacity=".85"',
    ),
    house(664, 520, 0.66, 'seven_goals', { floors: 2, sign: '初程' }),
    plum(704, GROUND + 6, 1.2, 'seven_goals'),
    at(588, GROUND + 8, signpost('江湖').body, 1.16),
    stone(650, GROUND + 20, 0.8, 'seven_goals'),
    object('pouch', 508, GROUND - 6, 0.9),
    figure(446, 110101),
  );

/** Two boats meet on the river. */
const mergeLogin = (mood = moods.dusk) =>
  head(
    'merge_login',
    mood,
    drifting('merge_login', ['letter', 'feather'], SKY),
    river('merge_login', mood, 576),
    at(452, 606, hero(110102), 0.8),
    at(640, 598, hero(110109), 0.8),
    boat(520, 628, 1),
    at(624, 618, at(0, 0, boat(0, 0), '-1 1')),
    light(560, 470, 46),
    object('lantern', 560, 474, 0.9),
  );

/** A basin that is never empty. */
const mergeRecharge = (mood = moods.night) =>
  head(
    'merge_recharge',
    mood,
    drifting('merge_recharge', ['ingot', 'coin'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'merge_recharge'),
    light(598, 500, 170),
    heap('ingot', 598, 528, 4, 0.96),
    shape('M478 520H718Q712 604 650 618H546Q484 604 478 520Z', wash([0, gold[300]], [1, gold[700]]), EDGE),
    rect(466, 508, 264, 18, gold[300], 8, EDGE),
    text(598, 566, '聚寶', { size: 40, align: 'middle', color: lacquer[700], gap: 6 }),
    shape('M540 616L524 636H548L562 618ZM656 616L672 636H648L634 618Z', gold[700], EDGE),
    figure(424, 110106),
  );

/** A trader under his umbrella, with all that he takes and gives. */
const swopBuy = (mood = moods.day) =>
  head(
    'swop_buy',
    mood,
    drifting('swop_buy', ['cloud', 'feather'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'swop_buy'),
    bamboo(716, GROUND, 1.1, mood, 'swop_buy'),
    at(692, GROUND + 2, jars().body, 0.86),
    at(514, GROUND + 2, banner('易寶').body, 0.78),
    at(618, GROUND - 8, hero(110111), 0.88),
    rect(528, GROUND - 52, 150, 56, lacquer[500], 0, EDGE),
    rect(518, GROUND - 60, 170, 12, gold[500], 3, EDGE),
    ...(['seal', 'orb', 'pill', 'silk'] as const).map((ware, i) => object(ware, 544 + i * 40, GROUND - 78, 0.66)),
    figure(432, 110105),
  );

/** The forge in which the sword gets its edge. */
const forge = (x: number, y: number) =>
  at(
    x,
    y,
    shadow(0, 0, 210) +
      light(0, -70, 130) +
      shape(
        'M-84 0V-110Q-84 -150 -40 -156V-210H40V-156Q84 -150 84 -110V0Z',
        wash([0, '#8E5A44'], [1, '#55301F']),
        EDGE,
      ) +
      stroked(
        'M-82 -40H-46M46 -40H82M-82 -80H-50M50 -80H82M-60 -122H60M-20 -156V-122M24 -156V-122',
        ink[900],
        2,
        'opacity=".45"',
      ) +
      shape('M-42 0V-54A42 42 0 0 1 42 -54V0Z', '#2A1410', EDGE) +
      object('fire', 0, -34, 1.1),
  );

const openWeaponGift = (mood = moods.dusk) =>
  head(
    'open_weapon_gift',
    mood,
    drifting('open_weapon_gift', ['box', 'star'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'open_weapon_gift'),
    forge(646, GROUND),
    shape('M492 586H580Q574 600 552 604V620L572 634H504L520 620V604Q496 602 492 586Z', '#565E6C', EDGE),
    at(538, 574, object('sword', 0, 0, 1.3), 1, 52),
    object('hammer', 508, 552, 0.8),
    figure(432, 110108),
  );

const openWeaponPass = (mood = moods.dawn) =>
  head(
    'open_weapon_pass',
    mood,
    drifting('open_weapon_pass', ['token', 'feather'], SKY),
    ledge(540, GROUND - 6, 460, mood, 'open_weapon_pass'),
    pine(710, GROUND, 1, mood, 'open_weapon_pass'),
    noticeBoard(580, GROUND, 1, { things: ['mask', 'swords', 'beetle'], title: '懸賞' }),
    figure(420, 110112),
  );

export const eventPaintings: Record<string, () => Drawing> = {
  bank,
  seven_days: sevenDays,
  tower_exchange: towerExchange,
  permit,
  foreshow,
  continuous_lantern: continuousLantern,
  rebate_coin: rebateCoin,
  five_days: fiveDays,
  seven_goals: sevenGoals,
  merge_login: mergeLogin,
  merge_recharge: mergeRecharge,
  swop_buy: swopBuy,
  open_weapon_gift: openWeaponGift,
  open_weapon_pass: openWeaponPass,
};
