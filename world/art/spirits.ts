/**
 * The spirits that have names: small beasts of light with their feet at (0, 0), about 170 high and wide. They have no ink line:
 * a line of their own colour, and a gold rim around the whole.
 */
import { at, blob, circle, edge, glow, oval, pts, ribbon, shape, stroked, wash } from './draw';
import { gold, ink, seal } from './tokens';

export const CREAM = '#FFFBEA';
export const twice = (markup: string) => markup + at(0, 0, markup, '-1 1');
export const round = (points: string) => blob(pts(points));
export const band = (points: string, ...widths: number[]) => ribbon(pts(points), widths);

/** A piece of the body: its outline, and a colour where it isn't the beast's own. */
export type Piece = [d: string, fill?: string];

/** `coat`: its light, its deep and its line colour. Texts among the parts are marks that lie on what came before. */
export function beast([light, deep, line]: [string, string, string], ...parts: (Piece | string)[]): string {
  const pieces = parts.filter((part) => typeof part !== 'string');
  const rim = pieces.map(([d]) => shape(d, gold[100], edge(7.5, gold[100])));
  const cut = ([d, fill = wash([0, light], [1, deep])]: Piece) => shape(d, fill, edge(2, line));
  return (
    circle(0, -86, 90, glow([0.3, deep, 0.42], [1, deep, 0])) +
    rim.join('') +
    parts.map((part) => (typeof part === 'string' ? part : cut(part))).join('')
  );
}

export const eye = (x: number, y: number, size = 1) =>
  at(x, y, oval(0, 0, 5, 6.2, ink[900]) + circle(1.6, -2.4, 2, CREAM) + circle(-1.6, 2.4, 0.9, CREAM), size);
/** The red flick that people carry at the eye, too. */
export const flick = (x: number, y: number) =>
  shape(band(`${x} ${y}, ${x - 5} ${y - 1}, ${x - 11} ${y - 6}`, 0.5, 3.6, 0.5), seal[500]);
export const eyes = (apart: number, y: number) => eye(-apart, y) + eye(apart, y) + twice(flick(-apart - 5, y + 5));
export const brow = (y: number) => shape(`M0 ${y - 7}Q4.5 ${y} 0 ${y + 6}Q-4.5 ${y} 0 ${y - 7}Z`, seal[500]);
export const muzzle = (y: number, color: string) =>
  shape(`M-3.4 ${y}H3.4L0 ${y + 4}Z`, color) + stroked(`M-8 ${y + 6}q4 5 8 -1q4 6 8 1`, color, 1.6);
const mirrored = (points: string) => points.replace(/(^|, )(-?)/g, (_, before, minus) => before + (minus ? '' : '-'));
/** A piece and its mirror image. */
export const pair = (points: string, fill?: string, draw = round): Piece[] => [
  [draw(points), fill],
  [draw(mirrored(points)), fill],
];
export const pointed = (points: string) => `M${points.replaceAll(', ', 'L')}Z`;

const FLAME = 'M0 -26C3 -14 14 -10 13 2C12 16 -12 16 -13 2C-13 -5 -8 -7 -7 -14C-3 -11 -2 -18 0 -26Z';
export const flame = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    circle(0, -2, 24, glow([0, '#FFD978', 0.9], [1, '#FFD978', 0])) +
      shape(FLAME, wash([0, '#F2573F'], [1, '#FFB53C'])) +
      at(0, 5, shape(FLAME, CREAM), 0.48),
    size,
  );
const blossom = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => at(0, 0, circle(0, -4.4, 3.6, '#F7A8B4'), 1, turn)).join('') +
      circle(0, 0, 2.2, seal[500]),
    size,
  );

function cat(): string {
  const line = '#3B3F78';
  return beast(
    ['#DDE3FA', '#7F8FD2', line],
    [band('22 -14, 54 -20, 66 -50, 58 -78, 64 -98', 15, 15, 13, 11, 8)],
    flame(65, -110, 1.05),
    [round('0 -76, 26 -60, 34 -22, 24 -3, -24 -3, -34 -22, -26 -60')],
    oval(0, -42, 15, 20, CREAM, 'opacity=".85"'),
    ...pair('-12 -16, -3 -8, -6 0, -20 0, -22 -8', CREAM),
    ...pair('-42 -112, -40 -158, -10 -134', undefined, pointed),
    twice(shape(pointed('-35 -124, -35 -147, -20 -134'), '#F7A8B4')),
    [round('0 -138, 32 -130, 46 -100, 32 -74, 0 -68, -32 -74, -46 -100, -32 -130')],
    oval(0, -85, 19, 13, CREAM, 'opacity=".9"') +
      eyes(19, -102) +
      brow(-122) +
      muzzle(-93, line) +
      twice(stroked('M-30 -88l-22 -2M-29 -83l-20 5', line, 1.3)) +
      stroked('M-22 -69Q0 -58 22 -69', seal[500], 5) +
      circle(0, -58, 7, gold[300], `stroke="${gold[700]}" stroke-width="1.6"`) +
      stroked('M0 -58v6', gold[700], 1.6),
  );
}

function badger(): string {
  const [line, dark] = ['#4A2E1C', '#6B4630'];
  return beast(
    ['#E9CFA4', '#B07E4C', line],
    [band('-24 -16, -54 -22, -70 -46, -68 -70', 20, 34, 32, 4)],
    stroked('M-44 -34l-6 27M-56 -42l-21 12M-57 -57l-22 -2', dark, 6, 'opacity=".8"'),
    [round('0 -80, 32 -64, 42 -26, 28 -3, -28 -3, -42 -26, -32 -64')],
    oval(0, -32, 25, 25, CREAM, 'opacity=".9"') + stroked('M-3 -24l6 6M3 -24l-6 6', line, 1.6),
    ...pair('-22 -14, -10 -8, -12 1, -30 1, -33 -7', dark),
    ...pair('-30 -122, -46 -132, -52 -116, -42 -104', dark),
    [round('0 -132, 32 -124, 50 -92, 30 -70, 0 -64, -30 -70, -50 -92, -32 -124')],
    twice(shape(round('-8 -104, -24 -110, -40 -92, -30 -80, -12 -88'), dark)) +
      oval(0, -80, 15, 12, CREAM) +
      twice(circle(-20, -97, 7.6, CREAM)) +
      eye(-20, -97, 0.9) +
      eye(20, -97, 0.9) +
      muzzle(-88, line),
    ['M-62 -122Q-24 -142 0 -166Q24 -142 62 -122Q0 -108 -62 -122Z', wash([0, '#F0D48A'], [1, '#C79A45'])],
    stroked('M0 -164L-34 -117M0 -164L-11 -115M0 -164L11 -115M0 -164L34 -117', gold[700], 1.2) +
      shape('M-11 -155L0 -167L11 -155Q0 -151 -11 -155Z', seal[500]) +
      stroked('M36 -52L66 -80V-64', line, 2),
    ['M66 -66C80 -56 78 -38 69 -30L76 -18H56L63 -30C54 -38 52 -56 66 -66Z', wash([0, '#BFE0F2'], [1, '#5B9CC4'])],
    circle(63, -55, 1.8, ink[900]),
    [round('30 -62, 44 -58, 44 -46, 30 -46'), dark],
  );
}

function fox(): string {
  const line = '#7A2412';
  const ember = wash([0, '#FFE9A8'], [0.35, '#F58A3C'], [1, '#C5341E']);
  const tail = (points: string): Piece => [band(points, 12, 30, 36, 24, 1), ember];
  return beast(
    ['#FFC98E', '#E4622E', line],
    tail('-12 -14, -46 -16, -70 -38, -76 -66, -68 -92'),
    tail('12 -14, 46 -16, 70 -38, 76 -66, 68 -92'),
    tail('-8 -24, -36 -52, -54 -88, -60 -118, -50 -146'),
    tail('8 -24, 36 -52, 54 -88, 60 -118, 50 -146'),
    [round('0 -80, 20 -62, 29 -22, 20 -2, -20 -2, -29 -22, -20 -62')],
    shape('M-17 -66L-14 -44L-7 -48L0 -28L7 -48L14 -44L17 -66Z', CREAM) + twice(stroked('M-11 -24V-8', line, 1.5)),
    ...pair('-10 -12, -2 -7, -4 1, -17 1, -19 -6', '#5A2A1E'),
    ...pair('-36 -112, -36 -170, -6 -130', undefined, pointed),
    twice(shape(pointed('-30 -122, -31 -154, -15 -131'), '#5A2A1E')),
    [
      'M0 -134C22 -134 34 -122 38 -106L50 -94L36 -90C28 -76 12 -72 0 -63C-12 -72 -28 -76 -36 -90L-50 -94L-38 -106C-34 -122 -22 -134 0 -134Z',
    ],
    twice(shape('M-45 -95L-35 -91C-27 -78 -12 -73 0 -65V-80C-10 -92 -26 -100 -45 -95Z', CREAM)) +
      twice(shape(band('-29 -108, -19 -100, -9 -99', 0.8, 7, 0.8), ink[900]) + circle(-17, -101, 1.6, gold[100])) +
      twice(flick(-24, -110)) +
      brow(-120) +
      oval(0, -73, 4.4, 3.2, ink[900]) +
      flame(0, -152, 0.55),
  );
}

function sparrow(): string {
  const [line, brown] = ['#5E4220', wash([0, '#D2A868'], [1, '#8F6430'])];
  const plume = (points: string): Piece => [band(points, 2, 13, 11, 1), '#F5EBD4'];
  return beast(
    [CREAM, '#E5CF9A', line],
    [band('-70 -10, -20 -14, 34 -10, 60 -40, 62 -100', 4, 5, 5, 4, 3), '#8FB26A'],
    plume('62 -92, 54 -116, 56 -140, 66 -162'),
    plume('62 -92, 70 -110, 78 -126, 80 -146'),
    [pointed('-34 -52, -78 -78, -70 -58, -82 -50, -68 -42, -36 -30'), brown],
    twice(stroked('M-11 -26V-12m-5 2l5 -3l5 3', '#D2682B', 3)),
    [round('0 -136, 34 -122, 48 -78, 36 -36, 0 -22, -36 -36, -48 -78, -34 -122')],
    shape('M-42 -102C-38 -146 38 -146 42 -102C26 -116 10 -116 0 -104C-10 -116 -26 -116 -42 -102Z', brown),
    [band('0 -134, -3 -148, 8 -160', 8, 10, 1), brown],
    ...pair('-44 -84, -30 -70, -30 -44, -42 -34, -54 -56', brown),
    twice(stroked('M-46 -66l9 5M-46 -55l9 4', CREAM, 2) + oval(-28, -84, 6, 4, '#F7A8B4')) + eyes(18, -96),
    [pointed('-8 -88, 0 -94, 8 -88, 0 -78'), '#F0A23C'],
    brow(-122) + stroked('M-10 -56q4 5 8 0M2 -56q4 5 8 0M-4 -46q4 5 8 0', gold[500], 1.6),
  );
}

function toad(): string {
  const line = '#1F4F40';
  return beast(
    ['#B9E3B0', '#4F9C7A', line],
    [band('50 -30, 60 -80, 50 -120, 24 -142', 4, 4, 4, 4), '#6FA65A'],
    [
      'M-44 -132C-36 -170 50 -180 74 -138C56 -146 48 -134 34 -140C20 -130 6 -140 -8 -132C-20 -138 -32 -128 -44 -132Z',
      wash([0, '#9CCB74'], [1, '#3F7C50']),
    ],
    stroked('M18 -164L-10 -136M18 -164L32 -142M18 -164L60 -146', line, 1.2, 'opacity=".6"'),
    ...pair('-44 -44, -66 -34, -64 -10, -74 -1, -36 -1'),
    [round('0 -104, 38 -96, 54 -56, 42 -12, 0 -3, -42 -12, -54 -56, -38 -96')],
    shape(round('0 -62, 36 -60, 32 -20, 0 -7, -32 -20, -36 -60'), CREAM, 'opacity=".9"'),
    ...pair('-26 -122, -10 -108, -16 -90, -36 -90, -42 -108'),
    twice(circle(-26, -104, 10, gold[100]) + oval(-38, -76, 6.4, 4, '#F7A8B4')) +
      eye(-26, -104) +
      eye(26, -104) +
      brow(-92) +
      stroked('M-30 -74Q0 -60 30 -74', line, 2.2) +
      circle(0, -38, 19, gold[300], `stroke="${gold[700]}" stroke-width="2"`) +
      circle(0, -38, 14, 'none', `stroke="${gold[700]}" stroke-width="1"`) +
      shape('M-5 -43H5V-33H-5Z', '#5B3A18'),
    ...pair('-34 -48, -17 -44, -15 -34, -28 -30, -38 -38'),
  );
}

function carp(): string {
  const line = '#1B2B44';
  const inky = wash([0, '#5B86B0'], [1, '#1F2C48']);
  const wave = (x: number, size: number) =>
    at(
      x,
      -2,
      shape(
        'M-26 0C-24 -22 4 -30 12 -14C4 -18 -2 -12 2 -6C8 0 20 -4 26 0Z',
        '#8CC4E4',
        `stroke="${CREAM}" stroke-width="2"`,
      ),
      size,
    );
  return beast(
    [CREAM, '#C4D6E4', line],
    ['M-22 -44C-40 -60 -62 -66 -80 -58C-68 -50 -64 -42 -58 -36C-62 -26 -62 -14 -68 -4C-46 -6 -30 -18 -20 -32Z', inky],
    ['M-30 -78C-54 -92 -52 -122 -40 -146C-34 -134 -20 -136 -6 -134Z', inky],
    [round('28 -146, 58 -128, 56 -92, 30 -52, -6 -30, -30 -36, -30 -70, -16 -112, 2 -136')],
    shape(round('-2 -128, 10 -112, 2 -94, -18 -88, -16 -108'), '#2B3A58', 'opacity=".9"') +
      shape(round('-24 -66, -8 -64, -4 -46, -18 -36, -27 -44'), '#2B3A58', 'opacity=".9"') +
      shape(round('26 -143, 40 -138, 34 -128, 18 -128, 14 -137'), seal[500]) +
      stroked('M2 -84q6 8 13 2M14 -76q6 8 13 2M-2 -70q6 8 13 2M10 -62q5 7 11 1', '#7FA0BC', 1.6) +
      stroked('M14 -118Q18 -92 46 -86', line, 1.6) +
      eye(37, -114, 1.15) +
      flick(30, -108) +
      stroked('M56 -118q-5 4 -1 9M57 -108q16 2 16 16t10 12', line, 1.6),
    ['M28 -80C46 -78 60 -64 62 -44C48 -48 32 -58 28 -80Z', inky],
    wave(-14, 1.1) +
      wave(30, 0.9) +
      circle(72, -140, 6, 'none', `stroke="#8CC4E4" stroke-width="2"`) +
      circle(62, -158, 3.6, 'none', `stroke="#8CC4E4" stroke-width="2"`),
  );
}

function hare(): string {
  const line = '#6E5A78';
  const ear = (points: string): (Piece | string)[] => [
    [band(points, 12, 23, 21, 3)],
    shape(band(points, 2, 10, 9, 0.5), '#F7A8B4'),
  ];
  return beast(
    ['#FFFFFA', '#E2D6EC', line],
    [round('-36 -30, -26 -20, -34 -8, -48 -12, -48 -26')],
    [round('0 -66, 24 -52, 32 -20, 22 -2, -22 -2, -32 -20, -24 -52')],
    ...pair('-16 -13, -4 -7, -7 1, -26 1, -28 -7'),
    ...ear('-14 -108, -22 -132, -24 -154, -18 -174'),
    ...ear('14 -108, 26 -130, 40 -146, 58 -150'),
    [round('0 -118, 28 -110, 40 -82, 28 -60, 0 -54, -28 -60, -40 -82, -28 -110')],
    eyes(17, -86) +
      twice(oval(-26, -71, 6, 3.6, '#F7A8B4')) +
      shape('M3 -111A7 7 0 1 0 6 -100A6 6 0 0 1 3 -111Z', gold[300]) +
      muzzle(-77, '#C56A7A') +
      stroked('M-20 -55Q0 -46 20 -55', '#3F7C70', 5),
    [band('30 -72, 44 -48, 56 -26', 11, 6, 12), wash([0, '#CDE8DA'], [1, '#6FAE98'])],
    ['M34 -32H82C82 -16 74 -10 68 -8L72 0H44L48 -8C42 -10 34 -16 34 -32Z', wash([0, gold[300]], [1, gold[700]])],
    stroked('M37 -24H79', gold[100], 1.6),
    [round('24 -52, 42 -56, 47 -46, 28 -38')],
  );
}

function deer(): string {
  const line = '#1F5A55';
  const antler = (points: string, ...widths: number[]) =>
    pair(points, wash([0, gold[300]], [1, gold[500]]), (side) => band(side, ...widths));
  const leg = (x: number): Piece => [band(`${x} -36, ${x + 1} -18, ${x} -1`, 13, 8, 7)];
  return beast(
    ['#E6F6EA', '#6FB8A6', line],
    [round('-56 -58, -68 -70, -72 -54, -58 -44'), CREAM],
    ...[-48, 16].map(leg),
    [round('4 -70, 24 -52, 16 -28, -20 -24, -54 -30, -60 -52, -36 -62')],
    ...[-36, 3].map(leg),
    circle(-44, -48, 3, CREAM) +
      circle(-32, -53, 3.4, CREAM) +
      circle(-30, -41, 2.6, CREAM) +
      circle(-19, -48, 2.8, CREAM) +
      shape('M-6 -66L0 -46L6 -52L10 -38L21 -60Z', CREAM),
    ...antler('-12 -118, -22 -140, -40 -152, -46 -170', 7, 6, 5, 2),
    ...antler('-21 -138, -16 -154, -20 -168', 5, 4, 2),
    ...antler('-36 -150, -52 -148, -64 -156', 5, 4, 2),
    blossom(-46, -167) +
      blossom(-63, -155, 0.8) +
      blossom(20, -166, 0.85) +
      blossom(62, -155) +
      blossom(-24, -143, 0.7),
    ...pair('-28 -112, -44 -122, -60 -116, -48 -102, -30 -100'),
    twice(shape(round('-36 -110, -45 -116, -53 -114, -46 -107'), '#F7A8B4')),
    [round('0 -126, 25 -119, 34 -96, 20 -73, 0 -64, -20 -73, -34 -96, -25 -119')],
    oval(0, -75, 13, 9.6, CREAM) + eyes(16, -95) + brow(-113) + muzzle(-81, line),
  );
}

/** By the numbers of their figures. */
export const namedSpirits: Record<string, () => string> = {
  520101: cat,
  520102: badger,
  520103: fox,
  520104: sparrow,
  520105: toad,
  520106: carp,
  520107: hare,
  520108: deer,
};
