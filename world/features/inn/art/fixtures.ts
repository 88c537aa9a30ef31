/** What stands in the inn, each with its foot at (0, 0) and as large as it shows. `t` runs from 0 to 1 through an action. */
import { at, blob, circle, column, edge, glow, oval, pts, rect, shape, stroked, text, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { objects } from '../../../art/object';
import { alpha, d, times, wood } from '../../../art/places/land';
import { wetMark } from '../../../art/places/plants';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { cook, stirring } from './people';

export interface Motion {
  draw(t: number): string;
  /** Frames, and ticks for each. */
  total?: number;
  speed?: number;
}

export interface Fixture {
  half: number;
  high: number;
  /** People pass behind it and before it. */
  block?: boolean;
  /** Where the figures stand that it carries. */
  carries?: Record<string, { x: number; y: number }>;
  actions: Record<string, Motion>;
}

export const RED_WOOD = '#7A3226';
const TOP = wash([0, '#C08A54'], [1, '#A8703F']);
const ROUND = 2 * Math.PI;

const cut = (path: string, fill: string) => shape(path, fill, edge());
const plank = (x: number, y: number, width: number, height: number, fill: string, round = 2) =>
  rect(x, y, width, height, fill, round, edge());
const still = (body: string) => ({ stand: { draw: () => body } });

/** Three wisps that rise and fade, one after the other. */
export const steam = (t: number, high = 44, color: string = paper[50]) =>
  times(3, (i) => {
    const age = (t + i / 3) % 1;
    const [x, y] = [(i - 1) * high * 0.22, -age * high];
    return stroked(
      d`M${x} ${y}q-7 -7 0 -14t0 -14`,
      color,
      4.5 - age * 2,
      alpha(+(Math.sin(age * Math.PI) * 0.85).toFixed(2)),
    );
  }).join('');

/** A jar of wine with its red label. */
export const wineJar = (x: number, y: number, size = 1, color = '#6B4A34') =>
  at(
    x,
    y,
    cut('M-11 -44H11V-38C30 -32 27 -8 14 0H-14C-27 -8 -30 -32 -11 -38Z', color) +
      cut('M-14 -42Q0 -56 14 -42L10 -37H-10Z', seal[500]) +
      shape('M0 -32L12 -19L0 -6L-12 -19Z', seal[500]) +
      text(0, -19, '酒', { size: 13, color: paper[50], align: 'middle' }),
    size,
  );

/** What furniture is made of. */
export interface Stuff {
  frame: string;
  top: string;
  rim: string;
  cloth: string;
}
export const plain: Stuff = { frame: RED_WOOD, top: TOP, rim: wood.plain, cloth: '#35566F' };

export const table = ({ frame, top, rim, cloth }: Stuff) =>
  wetMark(72) +
  plank(-46, -52, 9, 42, wood.dark) +
  plank(37, -52, 9, 42, wood.dark) +
  cut('M-56 -48H56V2H45V-28Q40 -36 30 -36H-30Q-40 -36 -45 -28V2H-56Z', frame) +
  cut('M-54 -84H54L64 -54H-64Z', top) +
  shape('M-13 -83H13L16 -55H-16Z', cloth) +
  plank(-65, -55, 130, 9, rim) +
  cut('M-16 -55H16V-34L0 -27L-16 -34Z', cloth) +
  circle(0, -41, 4, gold[300]) +
  stroked('M-3 -92L-6 -108M1 -92V-110M4 -92L8 -107', wood.dark, 2) +
  plank(-7, -95, 14, 17, '#7FA05E');

export const stool = ({ frame, top }: Stuff) =>
  wetMark(26) +
  cut('M-17 -32C-26 -20 -24 -8 -16 1H16C24 -8 26 -20 17 -32Z', frame) +
  oval(0, -13, 7, 7, lacquer[700], edge(1.6)) +
  oval(0, -33, 20, 8, top, edge());

export const abacus =
  plank(-30, -13, 60, 22, lacquer[500]) +
  times(
    6,
    (i) =>
      stroked(d`M${i * 9 - 22} -10V6`, gold[500], 1.2) +
      [-8, 0 - (i % 2), 4].map((y) => oval(i * 9 - 22, y, 3.6, 2, gold[100])).join(''),
  ).join('');

export const counter = ({ frame, top, rim, cloth }: Stuff, words: string = gold[100]) =>
  wetMark(168) +
  plank(-146, -66, 292, 68, cloth) +
  [...'賓至如歸']
    .map((word, i) => {
      const x = i * 70 - 105;
      const panel = rect(x - 27, -53, 54, 44, frame, 5, `stroke="${gold[500]}" stroke-width="1.8"`);
      return panel + text(x, -32, word, { size: 27, color: words, align: 'middle' });
    })
    .join('') +
  cut('M-144 -94H144L154 -70H-154Z', top) +
  plank(-155, -71, 310, 10, rim) +
  wineJar(-122, -76, 0.8) +
  at(-76, -86, objects.book, 0.5, -8) +
  at(20, -82, abacus, 0.86);

const till =
  cut('M-28 -30L-22 -40H22L28 -30Z', gold[500]) +
  times(5, (i) => at(i * 8 - 16, -38 - (i % 2) * 5, objects.coin, 0.3)).join('') +
  plank(-29, -31, 58, 31, RED_WOOD, 3) +
  stroked('M-20 -30V-1M20 -30V-1', gold[300], 4) +
  at(0, -15, objects.coin, 0.42);

function kitchen(t: number): string {
  const flicker = Math.sin(t * ROUND * 2) * 3;
  const mouth = (x: number) =>
    cut(d`M${x - 20} -4V-24Q${x} -48 ${x + 20} -24V-4Z`, lacquer[900]) +
    shape(
      d`M${x - 14} -5Q${x - 16} -20 ${x - 6} ${-24 + flicker}L${x - 2} -16L${x + 4} ${-33 - flicker}Q${x + 18} -18 ${x + 14} -5Z`,
      '#F08B2E',
    ) +
    shape(d`M${x - 7} -5Q${x} ${-24 + flicker} ${x + 7} -5Z`, '#FFD65A');
  const bricks = times(
    3,
    (row) =>
      d`M-118 ${-16 - row * 16}H118` + times(6, (i) => d`M${i * 40 - 108 + (row % 2) * 20} ${-row * 16}v-16`).join(''),
  );
  const steamer = times(3, (i) => plank(40, -96 - i * 15, 62, 15, '#D9B66E', 4)).join('');
  const toss = Math.abs(Math.sin(t * ROUND)) * 26;
  const greens = times(5, (i) =>
    circle(-62 + i * 9, -92 - toss * (0.5 + ((i * 7) % 5) / 6), 4.4, i % 2 ? '#86B56B' : seal[300], edge(1.2)),
  );
  return (
    wetMark(138) +
    at(2, -34, hero('cook', { look: cook, pose: stirring(t) }), '-0.72 0.72') +
    plank(-120, -62, 240, 64, wash([0, '#A9A79A'], [1, '#7E8480'])) +
    stroked(bricks.join(''), ink[700], 1.2, alpha(0.4)) +
    mouth(-46) +
    mouth(70) +
    cut('M-116 -86H116L125 -62H-125Z', '#D5D0BC') +
    cut('M-84 -88Q-46 -54 -8 -88Z', ink[700]) +
    oval(-46, -88, 38, 8, ink[500], edge()) +
    greens.join('') +
    steamer +
    cut('M40 -126Q71 -148 102 -126Z', '#C39A52') +
    at(71, -142, steam(t, 54))
  );
}

const wineRack =
  wetMark(80) +
  plank(-66, -196, 132, 198, lacquer[700]) +
  times(3, (row) => {
    const y = -8 - row * 62;
    const jars = times(3, (i) => wineJar(i * 40 - 40, y, 0.84, ['#6B4A34', '#4F6B66', '#8A6532'][(i + row) % 3]));
    return jars.join('') + plank(-66, y, 132, 9, wood.plain);
  }).join('') +
  plank(-72, -200, 10, 202, RED_WOOD) +
  plank(62, -200, 10, 202, RED_WOOD) +
  cut('M-82 -212Q0 -200 82 -212L76 -196H-76Z', RED_WOOD);

const pine =
  wetMark(44) +
  cut('M-26 -44H26V2H18V-30H-18V2H-26Z', lacquer[500]) +
  plank(-32, -50, 64, 8, wood.plain) +
  stroked('M-4 -66Q16 -92 -6 -108T8 -146M2 -96Q20 -100 32 -112M-6 -112Q-20 -112 -30 -122', ink[900], 10) +
  stroked('M-4 -66Q16 -92 -6 -108T8 -146M2 -96Q20 -100 32 -112M-6 -112Q-20 -112 -30 -122', wood.plain, 6) +
  pts('34 -112, -30 -122, 8 -148')
    .map(
      ([x, y]) =>
        cut(
          d`M${x - 27} ${y + 4}Q${x - 22} ${y - 20} ${x} ${y - 20}T${x + 27} ${y + 4}Z`,
          wash([0, '#5E9553'], [1, '#2F5545']),
        ) + stroked(d`M${x} ${y}l-14 -10M${x} ${y}v-14M${x} ${y}l14 -10`, '#A9CE8A', 1.4),
    )
    .join('') +
  cut('M-30 -72H30L23 -50H-23Z', '#E8EDE6') +
  stroked('M-20 -60q7 -7 13 0t13 0t13 0', '#31506E', 2.4);

function jadeTree(t: number): string {
  const fruit = pts('-44 -118, -26 -152, 2 -176, 30 -150, 46 -114, -14 -118, 18 -112');
  const boughs = fruit.map(([x, y]) => d`M0 -56Q${x * 0.1} ${y + 10} ${x} ${y - 8}`).join('');
  const swing = (i: number) => Math.sin((t + i / 7) * ROUND) * 2.4;
  return (
    wetMark(56) +
    circle(0, -130, 74, glow([0, '#E6F4EA', 0.6], [1, '#E6F4EA', 0])) +
    stroked(boughs, ink[900], 7) +
    stroked(boughs, gold[300], 3.6) +
    fruit.map(([x, y], i) => at(x + swing(i), y + 8, objects.jade, 0.56)).join('') +
    [-22, 22, 0].map((x) => at(x, -58 - (x ? 0 : 5), objects.ingot, 0.52)).join('') +
    cut('M-30 -8L-36 2H-20L-16 -6H16L20 2H36L30 -8Z', gold[700]) +
    cut('M-46 -52H46C48 -22 32 -6 0 -6S-48 -22 -46 -52Z', wash([0, jade[500]], [1, jade[700]])) +
    plank(-50, -57, 100, 9, gold[300], 4) +
    text(0, -29, '寶', { size: 24, color: gold[100], align: 'middle' })
  );
}

const screen =
  wetMark(112) +
  plank(-104, -178, 208, 168, paper[100]) +
  circle(44, -136, 19, seal[300]) +
  shape(
    'M-102 -70Q-76 -150 -52 -104Q-30 -170 0 -96Q30 -120 50 -84Q76 -124 102 -76V-44H-102Z',
    wash([0, '#5F8A86'], [1, '#5F8A86', 0]),
  ) +
  shape(
    'M-102 -44Q-60 -100 -26 -58Q20 -92 56 -52Q80 -70 102 -50V-40H-102Z',
    wash([0, jade[700]], [1, jade[300], 0.2]),
  ) +
  plank(-104, -42, 208, 32, lacquer[500]) +
  times(4, (i) => rect(i * 52 - 94, -34, 32, 16, 'none', 4, `stroke="${gold[500]}" stroke-width="1.6"`)).join('') +
  times(5, (i) => plank(i * 52 - 107, -184, 6, 186, RED_WOOD)).join('') +
  plank(-107, -184, 214, 7, RED_WOOD);

/** A lantern that hangs from (0, 0). */
export const lantern = (word = '', size = 1) =>
  at(
    0,
    0,
    circle(0, 40, 62, glow([0, '#FFDF9A', 0.55], [1, '#FFDF9A', 0])) +
      stroked('M0 0V14M0 64V86', seal[700], 3.4) +
      oval(0, 39, 27, 25, wash([0, seal[300]], [1, seal[500]]), edge()) +
      stroked('M-8 15Q-24 39 -8 63M8 15Q24 39 8 63', seal[700], 1.4, alpha(0.6)) +
      plank(-12, 11, 24, 7, gold[300]) +
      plank(-12, 60, 24, 7, gold[300]) +
      text(0, 39, word, { size: 22, color: gold[100], align: 'middle' }),
    size,
  );

export const roof = (half: number, y: number, high: number) =>
  cut(
    d`M${-half} ${y - 12}Q${-half * 0.7} ${y - 10} ${-half * 0.62} ${y - high}H${half * 0.62}Q${half * 0.7} ${y - 10} ${half} ${y - 12}L${half - 16} ${y + 4}H${16 - half}Z`,
    wash([0, ink[500]], [1, ink[700]]),
  ) +
  stroked(
    times(13, (i) => d`M${(i - 6) * half * 0.095} ${y - high + 4}L${(i - 6) * half * 0.125} ${y}`).join(''),
    ink[300],
    1.4,
    alpha(0.6),
  ) +
  plank(-half * 0.66, y - high - 6, half * 1.32, 8, gold[500], 4);

const gate = (t: number) =>
  [-84, 84].map((x) => plank(x - 9, -196, 18, 196, RED_WOOD) + plank(x - 15, -14, 30, 18, '#9A9F94', 4)).join('') +
  plank(-98, -204, 196, 16, RED_WOOD) +
  roof(134, -206, 38) +
  plank(-46, -206, 92, 34, lacquer[900], 4) +
  text(0, -190, '迎客', { size: 23, color: gold[100], align: 'middle', gap: 4 }) +
  [-116, 116].map((x) => at(x, -204, lantern('', 0.66), 1, Math.sin(t * ROUND + x) * 4)).join('');

const trainDoor =
  plank(-70, -232, 140, 232, RED_WOOD) +
  plank(-56, -190, 112, 190, wash([0, lacquer[900]], [1, '#6B4A34'])) +
  times(4, (i) => plank(-56 + i * 7, -16 - i * 16, 112 - i * 14, 16, i % 2 ? wood.plain : wood.light, 0)).join('') +
  [-56, 1].map((x) => cut(d`M${x} -190h55v86q-28 8 -55 0Z`, '#35566F')).join('') +
  circle(0, -146, 27, paper[100], edge()) +
  text(0, -147, '武', { size: 32, color: '#35566F', align: 'middle' }) +
  plank(-52, -228, 104, 32, lacquer[900], 4) +
  text(0, -213, '練功房', { size: 22, color: gold[100], align: 'middle', gap: 3 });

const guJar = (t: number) =>
  wetMark(56) +
  cut('M-26 -84H26V-74C62 -62 54 -14 30 0H-30C-54 -14 -62 -62 -26 -74Z', wash([0, '#6F4A78'], [1, '#35263F'])) +
  stroked('M-44 -56q11 -10 22 0t22 0t22 0t22 0', gold[500], 2.4) +
  oval(0, -84, 30, 9, '#9BD67A', edge()) +
  at(0, -92, steam(t, 44, '#A7E08A')) +
  at(0, -30, plank(-13, -20, 26, 42, '#E9CF7A', 1) + column(0, 0, '蠱', { size: 20, color: seal[700] }), 1, 5) +
  at(34, -78, objects.beetle, 0.46, -30 + Math.sin(t * ROUND) * 8);

const tip = (t: number) =>
  circle(0, -14, 30, glow([0, '#FFF3B8', 0.95], [1, '#FFE08A', 0])) +
  at(-9, -8, objects.coin, 0.36) +
  at(9, -7, objects.coin, 0.36) +
  at(0, -19, objects.ingot, 0.56) +
  at(
    13,
    -32,
    shape('M0 -10L2 -2L10 0L2 2L0 10L-2 2L-10 0L-2 -2Z', paper[50]),
    +(0.3 + Math.sin(t * Math.PI) * 0.8).toFixed(2),
  );

/** A crate that somebody has left behind. Something in it wants out. */
function crate(turn: number, isOpen: boolean): string {
  const lid = plank(-52, -14, 104, 16, wood.light);
  const eyes = [-14, 14].map((x) => oval(x, -72, 7, 3.4, '#FFD65A')).join('');
  const inside = isOpen
    ? circle(0, -84, 70, glow([0, '#FFF3B8', 0.95], [1, '#FFE08A', 0])) +
      [-24, 24, 0].map((x) => at(x, -74 - (x ? 0 : 10), objects.ingot, 0.7)).join('')
    : rect(-46, -80, 92, 16, ink[900]) + eyes;
  const body =
    inside +
    plank(-48, -66, 96, 66, wood.plain) +
    stroked('M-46 -44H46M-46 -22H46', wood.dark, 1.6) +
    plank(-52, -66, 12, 68, wood.light) +
    plank(40, -66, 12, 68, wood.light) +
    at(0, -34, plank(-13, -26, 26, 52, '#E9CF7A', 1) + column(0, 0, '封', { size: 20, color: seal[700] }), 1, -8) +
    (isOpen ? at(-58, -84, lid, 1, -68) : at(0, -78, lid, 1, turn));
  return at(0, 0, body, 1.25, turn);
}

const tuft = blob(pts('-9 0, -12 -10, 0 -18, 12 -10, 9 0'));
/** The inn's cat, asleep but for its tail. */
const cat = (t: number) => {
  const sway = Math.sin(t * ROUND) * 9;
  const tail = d`M26 -8Q52 -4 ${50 + sway} -30`;
  return (
    oval(0, -2, 46, 12, '#35566F', edge()) +
    stroked(tail, ink[900], 10) +
    stroked(tail, '#E0A458', 6) +
    cut(blob(pts(`-22 -5, -16 ${-28 - sway * 0.14}, 14 ${-31 - sway * 0.14}, 32 -14, 22 -3`)), '#E0A458') +
    stroked('M0 -29v9M10 -29v9M19 -25l-3 8', '#A8642A', 3) +
    cut('M-38 -22L-36 -38L-26 -30H-20L-10 -38L-8 -22Q-8 -6 -23 -6T-38 -22Z', '#E0A458') +
    at(-23, -6, shape(tuft, paper[50]), 0.6) +
    stroked('M-33 -20q3 3 6 0M-19 -20q3 3 6 0', ink[900], 1.6)
  );
};

export const fixtures: Record<string, Fixture> = {
  table: { half: 62, high: 86, block: true, carries: { inn_tip: { x: 0, y: -56 } }, actions: still(table(plain)) },
  stool: { half: 24, high: 42, actions: still(stool(plain)) },
  counter: {
    half: 152,
    high: 96,
    block: true,
    carries: { inn_till: { x: 104, y: -74 } },
    actions: still(counter({ ...plain, cloth: wash([0, lacquer[500]], [1, lacquer[700]]) })),
  },
  till: { half: 44, high: 52, actions: still(till) },
  kitchen: { half: 124, high: 170, block: true, actions: { stand: { draw: kitchen, total: 10, speed: 3 } } },
  wineRack: { half: 72, high: 210, block: true, actions: still(wineRack) },
  pine: { half: 44, high: 168, actions: still(pine) },
  jadeTree: { half: 56, high: 184, actions: { stand: { draw: jadeTree, total: 8, speed: 6 } } },
  screen: { half: 106, high: 184, block: true, actions: still(screen) },
  gate: { half: 110, high: 250, block: true, actions: { stand: { draw: gate, total: 8, speed: 8 } } },
  trainDoor: { half: 70, high: 232, actions: still(trainDoor) },
  guJar: { half: 52, high: 110, actions: { stand: { draw: guJar, total: 10, speed: 4 } } },
  cat: { half: 46, high: 40, actions: { stand: { draw: cat, total: 8, speed: 7 } } },
  tip: { half: 30, high: 60, actions: { stand: { draw: tip, total: 6, speed: 4 } } },
  crate: {
    half: 66,
    high: 116,
    actions: {
      stand: { draw: (t) => crate(t < 0.4 ? Math.sin(t * 5 * Math.PI) * 3 : 0, false), total: 10, speed: 3 },
      run: { draw: (t) => crate(Math.sin(t * ROUND * 2) * 8, false), total: 8, speed: 2 },
      attack: { draw: () => crate(0, true) },
    },
  },
};
