// The grounds of the festival's pages. Those of a whole stage are cut at the top on lower phones.

import { at, circle, type Drawing, edge, glow, oval, pts, rect, shape, stroked, wash } from '../../../art/draw';
import { drifting, head } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { type ObjectName, object, objects } from '../../../art/object';
import { fog, landscape, type Mood, moods, water } from '../../../art/scene';
import { bamboo, fence, house, lamp, ledge, pine, plum, shadow, stone } from '../../../art/scenery';
import { gold, ink, lacquer, seal } from '../../../art/tokens';

const WIDTH = 720;
const STAGE = 1580;
const GROUND = 628;
const EDGE = edge(2.4);

export const stage = (
  name: string,
  mood: Mood,
  sun: { x: number; y: number; r: number },
  ...parts: string[]
): Drawing => ({
  width: WIDTH,
  height: STAGE,
  body: landscape(WIDTH, STAGE, mood, name, 0.62, sun) + parts.join(''),
});

/** A street of houses with light in their windows. */
export function street(y: number, seed: string, places: [x: number, size: number, floors: number][]): string {
  return places
    .map(([x, size, floors], i) => house(x, y, size, `${seed}${i}`, { floors, lit: true, sign: i % 2 ? '' : '年貨' }))
    .join('');
}

/** The town on the last evening of the year, seen from across the river. */
export const sevenLogin = (mood = moods.night): Drawing =>
  stage(
    'newyear-seven',
    mood,
    { x: 360, y: 560, r: 128 },
    street(1196, 'far', [
      [96, 1.05, 1],
      [300, 1.2, 2],
      [500, 1.05, 1],
      [660, 1.25, 2],
    ]),
    fog(WIDTH, 1140, 110, mood.mist, 0.55),
    street(1300, 'near', [
      [14, 1.55, 2],
      [396, 1.4, 1],
      [712, 1.6, 1],
    ]),
    ...pts('150 1296, 262 1304, 540 1300, 620 1306').map(([x, y]) => lamp(x, y, 1.1, true)),
    at(270, 1322, hero(110112), 0.92),
    at(446, 1326, hero(110104), 0.96),
    at(642, 1330, hero(110109), 0.92),
    water(pts('0 1352, 180 1338, 380 1350, 560 1336, 720 1350'), STAGE, mood, 'newyear'),
    ...pts('90 1420, 300 1452, 520 1410, 650 1470').map(
      ([x, y]) => circle(x, y + 12, 40, glow([0, '#FFD98A', 0.55], [1, '#FFD98A', 0])) + object('lantern', x, y, 0.7),
    ),
  );

/** The first three mornings: a gate under a plum tree. */
export const threeLogin = (mood = moods.dawn): Drawing =>
  stage(
    'newyear-three',
    mood,
    { x: 360, y: 520, r: 150 },
    ledge(360, 1270, 1500, mood, 'newyear-three'),
    bamboo(40, 1290, 1.7, mood, 'newyear-three'),
    house(360, 1296, 2.1, 'newyear-three', { floors: 2, lit: true }),
    plum(676, 1310, 2.2, 'newyear-three'),
    stone(96, 1330, 1.2, 'newyear-three'),
    lamp(170, 1330, 1.5, true),
    at(560, 1350, hero(110102), 1.35),
    at(640, 1362, hero(110112), 1.1),
    fence(0, 1420, 260),
    fog(WIDTH, 1380, 200, mood.mist, 0.8),
  );

/** The beam from which the lanterns hang. */
export const beam = (): Drawing => ({
  width: WIDTH,
  height: 74,
  body:
    rect(-4, -4, WIDTH + 8, 50, wash([0, lacquer[500]], [1, lacquer[900]]), 0, EDGE) +
    stroked(`M0 38H${WIDTH}`, gold[500], 3) +
    stroked(`M0 8H${WIDTH}`, gold[700], 1.6) +
    Array.from({ length: 9 }, (_, i) => {
      const x = 40 + i * 80;
      return shape(`M${x - 22} 46H${x + 22}L${x + 12} 66H${x - 12}Z`, lacquer[500], EDGE) + circle(x, 55, 4, gold[300]);
    }).join(''),
});

/** A pedlar's cart with more on it than it can carry. */
function cart(x: number, y: number): string {
  const wheel = (left: number) =>
    circle(left, -26, 30, lacquer[500], EDGE) +
    circle(left, -26, 21, '#C9A25B', EDGE) +
    stroked(`M${left - 21} -26h42M${left} -47v42M${left - 15} -41l30 30M${left + 15} -41l-30 30`, lacquer[500], 3) +
    circle(left, -26, 6, gold[300], EDGE);
  const load: [ObjectName, number, number, number][] = [
    ['silk', -74, -104, 1],
    ['chest', -18, -110, 1.5],
    ['jar', 48, -106, 1.1],
    ['drum', 92, -102, 0.9],
    ['firework', -52, -152, 1.1],
    ['fish', 26, -160, 1.1],
    ['umbrella', 74, -158, 1.2],
  ];
  const body =
    shadow(0, 2, 300) +
    load.map(([thing, left, top, size]) => object(thing, left, top, size)).join('') +
    shape('M-122 -76H128L114 -38H-110Z', '#8A4A2C', EDGE) +
    stroked('M-112 -60H118', gold[500], 3) +
    stroked('M120 -70Q170 -84 196 -104', '#5B2A20', 9) +
    wheel(-62) +
    wheel(64);
  return at(x, y, body);
}

export const gifts = (mood = moods.dusk): Drawing =>
  head(
    'newyear-cart',
    mood,
    drifting('newyear-cart', ['letter', 'firework', 'coin'], '250 150, 380 100, 480 210, 650 160, 310 300, 690 300'),
    ledge(500, GROUND - 6, 520, mood, 'newyear-cart'),
    plum(706, GROUND, 1.2, 'newyear-cart'),
    cart(560, GROUND + 6),
    at(412, GROUND + 10, hero(110110), 0.95),
  );

/** A market hall where lamp flowers are weighed against anything. */
function scales(x: number, y: number): string {
  const pan = (left: number, top: number, thing: ObjectName) =>
    stroked(`M${left} ${top - 76}L${left - 44} ${top}M${left} ${top - 76}L${left + 44} ${top}`, gold[700], 2.4) +
    object(thing, left, top - 20, 1) +
    shape(
      `M${left - 52} ${top}H${left + 52}Q${left + 36} ${top + 24} ${left} ${top + 24}Q${left - 36} ${top + 24} ${left - 52} ${top}Z`,
      gold[300],
      EDGE,
    );
  const body =
    shadow(0, 2, 200) +
    shape('M-56 0H56L44 -16H-44Z', lacquer[500], EDGE) +
    rect(-8, -226, 16, 214, '#8A4A2C', 3, EDGE) +
    stroked('M-112 -196L112 -218', '#5B2A20', 12) +
    stroked('M-112 -196L112 -218', gold[500], 3) +
    circle(0, -230, 13, gold[300], EDGE) +
    pan(-106, -118, 'chest') +
    pan(106, -142, 'flower');
  return at(x, y, body);
}

export const exchange = (mood = moods.night): Drawing =>
  head(
    'newyear-scales',
    mood,
    drifting('newyear-scales', ['flower', 'lantern'], '236 170, 380 100, 470 250, 660 130, 330 330, 690 300'),
    ledge(520, GROUND - 6, 500, mood, 'newyear-scales'),
    lamp(690, GROUND + 4, 1.3, true),
    scales(570, GROUND + 4),
    at(420, GROUND + 10, hero(110108), 0.95),
  );

/** Cloth between a post and whatever stands at its right, and who lies in it. */
function hammock(left: number, right: number, y: number, sleeper: string): string[] {
  const middle = (left + right) / 2;
  const cloth = (high: number, low: number) =>
    `M${left} ${y}Q${middle} ${y + high} ${right} ${y}Q${middle} ${y + low} ${left} ${y}Z`;
  return [
    rect(left - 8, y - 18, 12, 158, '#8A4A2C', 3, EDGE),
    shape(cloth(90, 240), seal[700], EDGE),
    sleeper,
    shape(cloth(150, 240), seal[300], EDGE),
  ];
}

/** Somebody has hung up his hat for the day. */
export const holiday = (mood = moods.day): Drawing =>
  head(
    'newyear-rest',
    mood,
    drifting('newyear-rest', ['cloud', 'feather'], '250 140, 410 90, 640 150, 320 280, 690 320'),
    ledge(520, GROUND - 6, 520, mood, 'newyear-rest'),
    pine(680, GROUND, 1.8, mood, 'newyear-rest'),
    ...hammock(400, 662, GROUND - 140, at(592, GROUND - 50, hero(110106), 0.9, -62)),
    object('tea', 484, GROUND - 2, 0.9),
    object('gourd', 440, GROUND - 8, 0.9),
  );

/** A smithy under the sky: who shows the weapons stands before the fire's disc. */
export const weapons = (mood = moods.dusk): Drawing =>
  stage(
    'newyear-smithy',
    mood,
    { x: 430, y: 700, r: 210 },
    ledge(380, 1210, 1500, mood, 'newyear-smithy'),
    pine(48, 1190, 2.3, mood, 'newyear-smithy'),
    house(640, 1200, 1.9, 'newyear-smithy', { floors: 1, lit: true, sign: '鑄劍' }),
    ...(
      [
        ['swords', 84, 1000, 1.7, -8],
        ['spear', 190, 930, 1.8, 10],
        ['bow', 620, 900, 1.8, 14],
      ] as const
    ).map(([thing, x, y, size, turn]) => at(x, y, objects[thing], size, turn)),
    ...pts('250 800, 560 620, 620 760, 300 560, 500 980, 170 700').map(([x, y]) =>
      circle(x, y, 5, '#FFD98A', `stroke="#FFF3C8" stroke-width="2"`),
    ),
    fog(WIDTH, 1150, 260, mood.mist, 0.75),
  );

/** The street where red envelopes change hands. Who hands them out stands in front. */
export const money = (mood = moods.dawn): Drawing =>
  head(
    'newyear-money',
    mood,
    drifting('newyear-money', ['letter', 'coin', 'letter'], '236 150, 420 60, 420 190, 690 110, 260 330, 690 260'),
    street(606, 'money-far', [
      [330, 0.9, 1],
      [690, 1.2, 2],
    ]),
    ledge(420, GROUND - 6, 900, mood, 'newyear-money'),
    plum(300, GROUND + 4, 1.1, 'newyear-money'),
  );

/** Carries more than he can give away in a day. */
export const purseBearer = (): Drawing => ({
  width: 460,
  height: 690,
  body:
    oval(230, 666, 190, 20, ink[900], 'opacity=".25"') +
    at(230, 660, hero(110107, { pen: 1.3 }), 2.7) +
    object('pouch', 92, 540, 3.1) +
    pts('60 636, 112 644, 164 652, 330 650, 386 642')
      .map(([x, y]) => object('ingot', x, y, 1.1))
      .join(''),
});

/** A day's lantern: dark until its day, lit while it waits, burnt down once it is empty. */
export function dayLantern(state: string): Drawing {
  const looks = {
    on: wash([0, '#FFF3C8'], [0.5, '#FBD48A'], [1, '#EE9A4C']),
    off: wash([0, '#A33A2B'], [1, '#5C1A17']),
    done: wash([0, '#8D8474'], [1, '#575047']),
  };
  const isOn = state === 'on';
  const ribs = 'M70 26Q44 92 70 158M114 26Q140 92 114 158M92 26V158';
  return {
    width: 184,
    height: 192,
    body:
      (isOn ? circle(92, 92, 92, glow([0, '#FFE39A', 0.9], [0.7, '#FFC45E', 0.4], [1, '#FFC45E', 0])) : '') +
      shape(
        'M56 26C24 42 14 66 14 92C14 118 24 142 56 158H128C160 142 170 118 170 92C170 66 160 42 128 26Z',
        looks[state as 'on'] ?? looks.off,
        EDGE,
      ) +
      stroked(ribs, isOn ? '#D98A43' : ink[900], 2, 'opacity=".5"') +
      [16, 154].map((y) => rect(52, y, 80, 13, isOn ? gold[100] : gold[500], 4, EDGE)).join('') +
      stroked('M92 168V192M80 168V184M104 168V184', seal[500], 4),
  };
}

/** One dot for each page of something. */
export const point = (state: string): Drawing => ({
  width: 36,
  height: 36,
  body:
    state === 'on'
      ? circle(18, 18, 14, glow([0, '#FFE39A'], [0.6, '#F6A04A'], [1, seal[500]]), EDGE)
      : circle(18, 18, 10, lacquer[500], `stroke="${gold[500]}" stroke-width="2.4"`),
});
