/** Icons. Objects are small paper cut-outs in a 64 box around (0, 0). Skills are one brushed character on a stroke of colour. */
import { at, between, blob, circle, type Point, pts, random, ribbon, shape, stroked, text } from './draw';
import { type Element, element, gold, ink, jade, paper, seal } from './tokens';

const edge = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;
const P = (d: string, fill: string) => shape(d, fill, edge);
const L = (d: string, color: string = ink[900], w = 2.2) => stroked(d, color, w);
const wood = '#8A4A2C',
  steel = '#C3D0D2',
  leaf = '#5E9553',
  cream = paper[100],
  red = seal[500],
  yellow = gold[300];

export const objects = {
  coin:
    circle(0, 0, 24, yellow, edge) +
    circle(0, 0, 18, 'none', `stroke="${gold[700]}" stroke-width="1.6"`) +
    P('M-7 -7H7V7H-7Z', '#5B3A18'),
  jade:
    L('M0 -28V-14', red, 3.4) +
    circle(0, 2, 20, jade[300], edge) +
    circle(0, 2, 7, paper[200], edge) +
    L('M-13 -3Q-10 -10 -3 -12', '#E6F4EA', 2.6) +
    L('M-4 22L-6 30M4 22L6 30', red, 3),
  gourd:
    P('M-4 -24H4V-18C14 -14 12 -4 8 0C22 6 20 26 0 27C-20 26 -22 6 -8 0C-12 -4 -14 -14 -4 -18Z', '#C98436') +
    P('M-10 -3H10V3H-10Z', red) +
    L('M-10 12Q-9 19 -3 21', '#F3D6A0', 2.4),
  scroll:
    P('M-20 -16H20V16H-20Z', cream) +
    P('M-26 -20H-18V20H-26ZM18 -20H26V20H18Z', wood) +
    L('M-10 -7H10M-10 1H10M-10 9H2', ink[500], 2) +
    circle(10, 9, 4.5, red),
  pouch:
    P('M-12 -10C-30 8 -24 26 0 26C24 26 30 8 12 -10Z', '#6F4A78') +
    P('M-15 -24L-6 -18L0 -25L6 -18L15 -24L12 -9H-12Z', '#8E659A') +
    L('M-14 -9H14', yellow, 4) +
    L('M8 -8L14 6', yellow, 2.4) +
    circle(0, 9, 7, yellow, edge),
  sword: at(
    0,
    0,
    P('M-4 10L-4 -24L0 -31L4 -24L4 10Z', steel) +
      P('M-13 9H13L10 15H-10Z', yellow) +
      P('M-3 15H3V26H-3Z', wood) +
      circle(0, 28, 3.4, red, edge),
    1,
    38,
  ),
  vial:
    P('M-7 -20H7V-9C22 0 20 26 0 26C-20 26 -22 0 -7 -9Z', '#E8EDE6') +
    P('M-17 8C-8 3 6 13 17 7C18 20 10 24 0 24C-10 24 -17 19 -17 8Z', '#57A08D') +
    P('M-9 -27H9V-19H-9Z', red),
  herb:
    L('M0 27Q-2 4 2 -20', '#36562F', 4) +
    P(blob(pts('2 -28, 12 -18, 4 -4, -6 -14')), leaf) +
    P(blob(pts('-2 8, -24 4, -26 -10, -10 -8')), leaf) +
    P(blob(pts('0 16, 22 12, 26 -4, 10 0')), '#86B56B') +
    circle(3, -21, 4, red, edge),
  beetle:
    L(
      'M-14 -4L-27 -11M-15 6H-28M-13 15L-24 24M14 -4L27 -11M15 6H28M13 15L24 24M-5 -21Q-8 -29 -16 -29M5 -21Q8 -29 16 -29',
      ink[900],
      3,
    ) +
    P('M-16 2C-16 -14 16 -14 16 2C16 20 8 28 0 28C-8 28 -16 20 -16 2Z', '#4F8F7E') +
    P('M-10 -9C-10 -24 10 -24 10 -9Z', '#2C4F4A') +
    L('M0 -9V28') +
    circle(-7, 5, 3.2, yellow) +
    circle(7, 5, 3.2, yellow) +
    circle(-5, 16, 2.4, yellow) +
    circle(5, 16, 2.4, yellow),
  lantern:
    L('M0 -30V-22') +
    P('M-12 -18C-26 -6 -26 8 -12 18H12C26 8 26 -6 12 -18Z', red) +
    L('M-7 -18Q-14 0 -7 18M7 -18Q14 0 7 18M0 -18V18', '#F0A088', 1.6) +
    P('M-12 -23H12V-17H-12ZM-12 17H12V23H-12Z', yellow) +
    L('M0 23V31M-5 23V28M5 23V28', red, 2.4),
  token:
    P('M-14 -18L0 -28L14 -18V22L8 28H-8L-14 22Z', '#5B2A20') +
    stroked('M-9 -14L0 -21L9 -14V19L5 23H-5L-9 19Z', yellow, 1.8) +
    text(0, 3, '令', { size: 20, align: 'middle', color: yellow }),
  letter: P('M-26 -16H26V18H-26Z', cream) + L('M-26 -16L0 6L26 -16') + circle(0, 4, 7, red, edge),
  flag:
    L('M-16 -28V29', wood, 5) +
    P('M-14 -26C0 -32 8 -18 26 -24L19 -9L25 6C8 10 0 -4 -14 3Z', red) +
    circle(3, -12, 5.5, yellow, edge),
  mask:
    P('M-20 -12L-26 -30L-10 -20H10L26 -30L20 -12C24 8 10 24 0 28C-10 24 -24 8 -20 -12Z', cream) +
    P('M-14 -4L-3 0L-6 6L-13 3ZM14 -4L3 0L6 6L13 3Z', ink[900]) +
    L('M0 -18V-9', red, 4) +
    L('M-9 14Q0 20 9 14', red, 3),
  book:
    P('M-20 -24H18V26H-20Z', '#2F5674') +
    P('M14 -20H22V26H-16V22H14Z', cream) +
    P('M-12 -17H-1V4H-12Z', cream) +
    L('M-20 -14H-15M-20 -4H-15M-20 6H-15M-20 16H-15', yellow, 2),
  chest:
    P('M-26 -4C-26 -24 26 -24 26 -4Z', '#7A3226') +
    P('M-26 -4H26V22H-26Z', '#94432D') +
    L('M-26 -4H26', yellow, 4) +
    L('M-16 -4V22M16 -4V22', yellow, 2.4) +
    P('M-6 -9H6V6H-6Z', yellow),
  swords: [-1, 1]
    .map((s) =>
      at(
        0,
        0,
        P('M-4 8L-4 -26L0 -32L4 -26L4 8Z', steel) +
          P('M-11 7H11V12H-11Z', yellow) +
          P('M-3 12H3V25H-3Z', s > 0 ? red : wood),
        1,
        s * 42,
      ),
    )
    .join(''),
  bell:
    P('M-18 14C-12 6 -18 -18 0 -20C18 -18 12 6 18 14Z', yellow) +
    P('M-22 13H22V19H-22Z', gold[500]) +
    circle(0, 24, 5, red, edge) +
    L('M0 -28V-20', red, 3.6),
  gear:
    P(
      'M-6 -28H6L8 -19L17 -22L25 -12L19 -5L28 0V7L19 9L22 18L13 25L7 19L0 28L-7 19L-13 25L-22 18L-19 9L-28 7V0L-19 -5L-25 -12L-17 -22L-8 -19Z',
      '#8D8F8A',
    ) + circle(0, 1, 9, paper[200], edge),
  stone:
    P('M-8 -28L14 -22L24 2L10 27L-14 24L-24 -2Z', '#7B54A6') +
    P('M-8 -28L2 -6L-24 -2Z', '#A883D0') +
    P('M2 -6L14 -22L24 2L10 27Z', '#593A80') +
    L('M2 -6L-14 24', ink[900], 1.6),
  peach:
    P('M0 -14C-14 -28 -30 -8 -22 8C-16 20 -6 26 0 28C6 26 16 20 22 8C30 -8 14 -28 0 -14Z', '#EBA08C') +
    L('M0 -13Q-9 4 1 24', '#B9503F', 2) +
    P(blob(pts('2 -16, 10 -28, 26 -24, 16 -14')), leaf),
  fish:
    P('M-26 2C-14 -18 10 -16 18 0L29 -11V14L18 4C10 18 -14 18 -26 2Z', '#D9694A') +
    L('M-12 -7Q-7 2 -12 10', ink[900], 2) +
    circle(-18, -1, 2.8, ink[900]) +
    L('M-3 -3q5 4 0 8M6 -3q5 4 0 8', '#F8D5B8', 1.8),
  bowl:
    L('M-8 -26q5 5 0 10M4 -28q5 5 0 10M15 -25q5 5 0 10', '#8E959B', 2.6) +
    P('M-27 -9H27C26 12 14 21 10 22V27H-10V22C-14 21 -26 12 -27 -9Z', '#3C6E8C') +
    P('M-23 -9C-16 -17 16 -17 23 -9Z', cream) +
    L('M-20 3H20', cream, 2),
  person:
    P('M-25 28C-25 6 -10 2 0 2C10 2 25 6 25 28Z', '#31506E') +
    P('M-6 3L0 14L6 3Z', cream) +
    circle(0, -10, 13, '#F6DFC3', edge) +
    P('M-15 -8C-17 -26 17 -26 15 -8C8 -14 2 -16 -4 -15C-9 -14 -12 -11 -15 -8Z', ink[700]) +
    circle(0, -27, 5, ink[700], edge),
  hall:
    P('M-30 -6Q-14 -8 -9 -24H9Q14 -8 30 -6L24 0H-24Z', '#39434E') +
    P('M-19 0H19V25H-19Z', cream) +
    P('M-6 8H6V25H-6Z', red) +
    L('M-13 0V25M13 0V25', red, 3) +
    L('M-12 -24H12', yellow, 3.4),
  robe:
    P('M-12 -26L0 -20L12 -26L28 -12L20 2L13 -3V27H-13V-3L-20 2L-28 -12Z', '#31506E') +
    P('M-12 -26L0 -4L12 -26L0 -20Z', cream) +
    L('M0 -4V27') +
    P('M-13 6H13V13H-13Z', yellow),
  boots:
    P('M-24 -24H-6V8Q2 10 2 20V24H-24Z', '#4B2D25') +
    P('M4 -24H22V8Q29 10 29 20V24H4Z', '#6B3A2A') +
    L('M-24 -15H-6M4 -15H22', yellow, 3.4),
  helm:
    P('M-22 14C-24 -16 -12 -24 0 -24C12 -24 24 -16 22 14L10 8H-10Z', '#5B2A20') +
    P('M-4 -24H4V6H-4Z', yellow) +
    L('M-20 0Q0 -8 20 0', yellow, 2.2) +
    P('M0 -34C8 -34 8 -26 0 -23C-8 -26 -8 -34 0 -34Z', red) +
    P('M-22 13L-26 25L-13 18ZM22 13L26 25L13 18Z', '#5B2A20'),
  fire:
    P(
      'M0 -30C8 -14 24 -8 20 12C17 25 6 28 0 28C-8 28 -20 24 -20 8C-20 0 -14 -4 -12 -12C-6 -8 -4 -4 -4 2C2 -8 -2 -20 0 -30Z',
      red,
    ) + P('M1 -4C4 4 12 8 10 17C8 24 -6 25 -9 17C-11 10 -1 6 1 -4Z', yellow),
  chat: P('M-26 -20H26V12H2L-10 26V12H-26Z', cream) + L('M-16 -9H16M-16 1H8', ink[500], 3),
} as const;
export type ObjectName = keyof typeof objects;
export const object = (name: ObjectName, x: number, y: number, scale = 1) => at(x, y, objects[name], scale);

/** Skill icon, 72 across. Ground: circle = active, square = passive, petal = team skill. */
export function skillIcon(
  x: number,
  y: number,
  glyph: string,
  e: Element,
  o: { kind?: 'active' | 'passive' | 'team'; scale?: number; off?: boolean } = {},
): string {
  const r = random('skill' + glyph + e),
    { color, deep } = o.off ? { color: '#8E8A82', deep: '#3D3B3A' } : element[e],
    kind = o.kind ?? 'active',
    a = between(r, -0.9, 0.3);
  const petal = Array.from(
    { length: 8 },
    (_, i) =>
      [Math.cos((i * Math.PI) / 4) * (i % 2 ? 31 : 37), Math.sin((i * Math.PI) / 4) * (i % 2 ? 31 : 37)] as Point,
  );
  const base = {
    active: `M-34 0A34 34 0 1 1 34 0A34 34 0 1 1 -34 0Z`,
    passive: 'M-31 -31H31V31H-31Z',
    team: blob(petal),
  }[kind];
  const spin = (p: Point): Point => [p[0] * Math.cos(a) - p[1] * Math.sin(a), p[0] * Math.sin(a) + p[1] * Math.cos(a)];
  const sweep =
    shape(ribbon((pts('-27 9, -8 -9, 12 -5, 28 6') as Point[]).map(spin), [3, 24, 19, 1]), color) +
    shape(ribbon((pts('-20 17, 2 8, 22 15') as Point[]).map(spin), [1, 8, 0.5]), color, 'opacity=".7"');
  const dots = Array.from({ length: 6 }, () =>
    circle(between(r, -25, 25), between(r, -25, 25), between(r, 0.8, 2.4), color),
  ).join('');
  return at(
    x,
    y,
    shape(base, deep, `stroke="${ink[900]}" stroke-width="7"`) +
      shape(base, deep, `stroke="${o.off ? '#A09A8E' : gold[300]}" stroke-width="2.6"`) +
      sweep +
      dots +
      text(0, 1, glyph, { size: 38, align: 'middle', color: paper[50], rim: deep, rimWidth: 6 }),
    o.scale ?? 1,
  );
}
