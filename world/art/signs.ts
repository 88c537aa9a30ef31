/** Things that stand for what one does or gets: coming back each day, winning, drawing lots. In a box of 64 around (0, 0). */
import { cord, cut, edge, inked } from './cut';
import { at, circle, oval, pts, ribbon, shape, text } from './draw';
import { gold, ink, jade, lacquer, paper, seal } from './tokens';

const cream = paper[100];
const red = seal[500];
const yellow = gold[300];
const wood = '#8A4A2C';
const steel = '#C3D0D2';
const water = '#5B9CC4';

const around = (count: number, make: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, make(i), 1, (i * 360) / count)).join('');
/** One storey of a pagoda: its wall below its roof. */
const storey = (y: number, half: number) =>
  cut(`M${-half + 7} ${y}H${half - 7}V${y + 14}H${-half + 7}Z`, cream) +
  cut(
    `M${-half} ${y + 2}Q${-half + 9} ${y} ${-half + 11} ${y - 8}H${half - 11}Q${half - 9} ${y} ${half} ${y + 2}Z`,
    red,
  );
const ring = (x: number, color: string) =>
  circle(x, 0, 14, 'none', `stroke="${ink[900]}" stroke-width="10"`) +
  circle(x, 0, 14, 'none', `stroke="${color}" stroke-width="5.4"`);

/** A board that bears a title, in two lines when it is long. */
export function plaque(title: string): string {
  const half = title.length > 3 ? Math.ceil(title.length / 2) : title.length;
  const lines = [title.slice(0, half), title.slice(half)].filter(Boolean);
  const size = Math.min(lines.length > 1 ? 18 : 22, 52 / half);
  const letters = lines.map((line, i) =>
    text(0, 3 + (i - (lines.length - 1) / 2) * (size + 1), line, { size, align: 'middle', color: gold[100] }),
  );
  return (
    inked('M-16 -19L0 -30L16 -19', ink[900], 3) +
    cut('M-32 -20H32V26H-32Z', lacquer[500]) +
    inked('M-28 -16H28V22H-28Z', yellow, 1.6) +
    letters.join('')
  );
}

export const signs = {
  wheel:
    around(6, (i) => cut('M0 0L-13 -22.5A26 26 0 0 1 13 -22.5Z', [red, cream, yellow][i % 3])) +
    circle(0, 0, 6, yellow, edge) +
    cut('M-7 -32H7L0 -17Z', ink[700]),
  podium:
    cut('M-29 6H-9V27H-29Z', steel) +
    cut('M9 13H29V27H9Z', '#C98436') +
    cut('M-10 -5H10V27H-10Z', yellow) +
    text(0, 12, '1', { size: 20, align: 'middle', color: '#5B3A18' }) +
    cut('M0 -31L4 -22L14 -21L6 -14.5L9 -5L0 -10L-9 -5L-6 -14.5L-14 -21L-4 -22Z', red),
  target:
    circle(-2, 3, 26, red, edge) +
    circle(-2, 3, 18, cream, edge) +
    circle(-2, 3, 9, red, edge) +
    cord('M-2 3L20 -20', yellow, 2.6) +
    cut('M17 -17L20 -29L27 -32L26 -25L32 -26L29 -19Z', cream),
  calendar:
    cut('M-23 -21H23V27H-23Z', cream) +
    cut('M-23 -21H23V-8H-23Z', red) +
    cord('M-12 -27V-17M12 -27V-17', yellow, 2) +
    inked('M-11 9L-3 18L13 0', jade[700], 6),
  sun:
    around(8, () => inked('M0 -24V-29', ink[900], 6)) +
    around(8, () => inked('M0 -24V-29', red, 3)) +
    circle(0, 0, 18, red, edge) +
    inked('M-10 -4Q-8 -10 -2 -11', '#F4B8A4', 3),
  moon: cut('M6 -28A28 28 0 1 0 28 10A23 23 0 0 1 6 -28Z', '#F4D98E'),
  /** Points of the body, joined: a gift that grows from one to the next. */
  talent:
    cord('M0 20L-19 2L0 -19L19 2L0 20V-19', gold[100], 2) +
    circle(0, 21, 8, yellow, edge) +
    circle(-20, 1, 7, jade[300], edge) +
    circle(20, 1, 7, jade[300], edge) +
    circle(0, -20, 9, red, edge),
  /** The land as it is. The map with a cross leads to a treasure. */
  chart:
    cut('M-28 -18L-10 -23L10 -17L28 -22V19L10 24L-10 18L-28 23Z', '#DCE5CB') +
    inked('M-27 12Q-12 2 -2 11T27 8', water, 5) +
    cut('M-22 0L-12 -16L-5 -5L1 -12L9 0Z', '#5E9553') +
    cut('M17 3C8 -6 8 -19 17 -19C26 -19 26 -6 17 3Z', red) +
    circle(17, -11, 3, cream),
  furnace:
    inked('M-14 18L-18 28M14 18L18 28', ink[900], 6) +
    cut('M-21 -8C-30 12 -14 22 0 22C14 22 30 12 21 -8Z', '#9C6B30') +
    cut('M-24 -13H24V-6H-24Z', yellow) +
    cut('M-16 -13Q-12 -24 0 -24Q12 -24 16 -13Z', '#9C6B30') +
    circle(0, -26, 3.6, yellow, edge) +
    cut('M-11 16V7Q0 -5 11 7V16Z', ink[900]) +
    shape('M-7 16C-9 9 -2 9 0 2C3 8 9 10 7 16Z', '#FF9C27'),
  talisman: at(
    0,
    0,
    cut('M-14 -29H14V29H-14Z', '#F0C75A') +
      inked('M-7 -22H7M0 -22V-12M-7 -12H7Q7 -4 0 -4T-7 4H7M0 4V21M-6 13Q0 23 6 13', red, 3),
    1,
    8,
  ),
  frame:
    circle(0, 0, 22, '#D3DEE6', `stroke="${ink[900]}" stroke-width="11"`) +
    circle(0, 0, 22, 'none', `stroke="${yellow}" stroke-width="6"`) +
    around(4, () => cut('M0 -31L6 -23L0 -16L-6 -23Z', red)),
  belt:
    cut('M-30 -7Q0 2 30 -7V7Q0 16 -30 7Z', '#31506E') +
    cut('M-11 -6H11V15H-11Z', yellow) +
    cut('M-5 0H5V9H-5Z', jade[300]) +
    inked('M-16 11V25M16 11V25', red, 4),
  swap: cut('M-26 -14H6V-25L28 -7L6 9V-2H-26Z', red) + cut('M26 14H-6V3L-28 17L-6 31V24H26Z', jade[500]),
  stall:
    cut('M-22 -4H-17V27H-22ZM17 -4H22V27H17Z', wood) +
    cut('M-26 9H26V27H-26Z', wood) +
    circle(-11, 5, 5, '#EBA08C', edge) +
    circle(0, 4, 5.6, yellow, edge) +
    circle(11, 5, 5, jade[300], edge) +
    [-2, -1, 0, 1, 2]
      .map((i) =>
        cut(`M${i * 10 - 5} -26H${i * 10 + 5}L${i * 12 + 6} -8Q${i * 12} -1 ${i * 12 - 6} -8Z`, i % 2 ? cream : red),
      )
      .join(''),
  maze:
    cut('M-26 -26H26V26H-26Z', '#DCE5CB') +
    inked('M-26 -14H14V14H-14V-2H2M-14 26V14M26 2H14M2 -26V-14', ink[700], 4.4) +
    circle(2, 5, 4.4, red),
  snow:
    around(6, () => inked('M0 0V-27M-7 -22L0 -15L7 -22', ink[900], 7.4)) +
    around(6, () => inked('M0 0V-27M-7 -22L0 -15L7 -22', '#E4F1F7', 3.4)),
  inkstone:
    cut('M-28 0Q-28 -12 -14 -12H14Q28 -12 28 0V14Q28 26 14 26H-14Q-28 26 -28 14Z', '#565E6C') +
    oval(0, 8, 20, 11, ink[900], edge) +
    inked('M-12 6Q-4 1 6 4', '#8FBBC2', 2.6) +
    cord('M28 -30L6 0', '#C98436', 3) +
    cut('M11 -7L4 -10Q-3 1 -3 10Q6 6 11 -7Z', ink[900]),
  brush: at(
    0,
    0,
    cut('M-3.4 -31H3.4V8H-3.4Z', '#C98436') +
      cut('M-5.6 6H5.6V13H-5.6Z', yellow) +
      cut('M-5.6 13H5.6Q8 21 0 32Q-8 21 -5.6 13Z', ink[900]),
    1,
    38,
  ),
  luck:
    cut('M0 -30L30 0L0 30L-30 0Z', red) +
    inked('M0 -23L23 0L0 23L-23 0Z', yellow, 1.8) +
    text(0, 0, '福', { size: 25, align: 'middle', color: gold[100] }),
  medal:
    cut('M-16 -29H-3L5 -6L-6 -2Z', '#31506E') +
    cut('M16 -29H3L-5 -6L6 -2Z', '#4C6F8E') +
    circle(0, 10, 18, yellow, edge) +
    circle(0, 10, 12.6, 'none', `stroke="${gold[700]}" stroke-width="1.8"`) +
    cut('M0 1L2.8 7L9 7.6L4.4 12L5.6 18L0 15L-5.6 18L-4.4 12L-9 7.6L-2.8 7Z', red),
  vase:
    cut('M-8 -29H8L5 -16C22 -8 22 12 10 24H-10C-22 12 -22 -8 -5 -16Z', '#E8EFF0') +
    inked('M-14 -4Q0 3 14 -4M-15 12Q0 19 15 12', '#31639A', 2.6) +
    inked('M-9 6Q-4 -2 0 6T9 5', '#31639A', 2.6) +
    cut('M-11 23H11V29H-11Z', '#31639A'),
  share: cut('M3 -28L30 -7L3 14V3C-13 2 -21 9 -27 25C-31 -1 -17 -16 3 -17Z', jade[500]),
  seasons:
    around(4, (i) =>
      cut('M0 0C-19 -8 -16 -29 0 -29C16 -29 19 -8 0 0Z', ['#E58A92', '#7DB661', '#E59A3C', '#DCEBF2'][i]),
    ) + circle(0, 0, 7, yellow, edge),
  joined:
    ring(-10, red) +
    ring(10, yellow) +
    inked('M-4.4 -12.6A14 14 0 0 1 3.6 -4.6', ink[900], 10) +
    inked('M-6 -13.4A14 14 0 0 1 3.9 -1.5', red, 5.4),
  /** What hangs before a house where one gets wine and a bed. */
  inn:
    cord('M-20 29V-28H22', wood, 3) +
    cut('M-12 -23H20V22L4 15L-12 22Z', red) +
    text(4, -3, '棧', { size: 25, align: 'middle', color: gold[100] }),
  pagoda: storey(13, 29) + storey(-4, 24) + storey(-20, 18) + cord('M0 -28V-31', yellow, 1),
  free:
    circle(0, 0, 26, jade[500], edge) +
    circle(0, 0, 20, 'none', `stroke="${gold[100]}" stroke-width="2.4"`) +
    text(0, 0, '0', { size: 32, align: 'middle', color: paper[50] }),
  trio:
    inked('M0 -14L-15 13H15Z', ink[900], 7) +
    inked('M0 -14L-15 13H15Z', gold[100], 3) +
    circle(0, -16, 12, water, edge) +
    circle(-16, 13, 12, '#C98436', edge) +
    circle(16, 13, 12, red, edge) +
    text(0, -16, '天', { size: 14, align: 'middle', color: paper[50] }) +
    text(-16, 13, '地', { size: 14, align: 'middle', color: paper[50] }) +
    text(16, 13, '人', { size: 14, align: 'middle', color: paper[50] }),
  dragonScale:
    cut('M0 29C-24 18 -27 -6 -21 -22Q-10 -16 0 -28Q10 -16 21 -22C27 -6 24 18 0 29Z', jade[300]) +
    inked('M0 -18V18M-12 -10Q-13 6 -4 15M12 -10Q13 6 4 15', '#F1F6E4', 2.6),
  dragon:
    cut(ribbon(pts('-28 24, -8 27, 14 18, 4 4, -12 -4, -10 -18, 8 -19'), [1, 9, 12, 13, 13, 14, 15]), jade[500]) +
    cut('M2 -27Q16 -31 22 -21L30 -15Q26 -8 14 -10Q2 -8 -2 -15Z', jade[500]) +
    cord('M4 -25L-6 -32M11 -27L5 -34', yellow, 1.4) +
    inked('M26 -12Q30 -4 24 0', red, 2.4) +
    circle(13, -20, 3, yellow, edge),
  soul:
    cut('M4 -30C0 -16 22 -10 20 9C19 22 10 28 0 28C-12 28 -21 20 -20 8C-19 -6 -4 -10 4 -30Z', '#4C6FA6') +
    cut('M2 -4C3 5 11 8 9 17C7 23 -8 23 -9 15C-9 7 0 6 2 -4Z', '#DCEBF2'),
  jigsaw:
    cut('M-24 -16H-7C-12 -29 12 -29 7 -16H22V0C33 -5 33 17 22 12V28H-24V12C-13 16 -13 -4 -24 0Z', jade[500]) +
    inked('M-17 -9H-6', '#DCE5CB', 3),
  cards:
    at(-8, 2, cut('M-14 -23H14V23H-14Z', '#31506E') + inked('M-8 -17H8V17H-8Z', yellow, 1.8), 1, -14) +
    at(9, 1, cut('M-14 -23H14V23H-14Z', cream) + shape('M0 -12L8 0L0 12L-8 0Z', red), 1, 12),
  tree:
    cut('M-5 4H5L9 29H-9Z', wood) +
    circle(-14, -3, 13, '#5E9553', edge) +
    circle(14, -3, 13, '#5E9553', edge) +
    circle(0, -14, 15, '#86B56B', edge) +
    circle(-7, -4, 3.4, '#E8705A') +
    circle(8, -12, 3.4, '#E8705A') +
    circle(16, 1, 3.4, '#E8705A'),
  snowman:
    circle(0, 13, 17, '#F4F6F1', edge) +
    circle(0, -10, 12, '#F4F6F1', edge) +
    cut('M-13 -17H13V-21H8V-31H-8V-21H-13Z', ink[700]) +
    cut('M-11 1Q0 6 11 1L12 6Q0 11 -12 6Z', red) +
    circle(-4, -11, 2, ink[900]) +
    circle(4, -11, 2, ink[900]) +
    cut('M0 -8L9 -5L0 -4Z', '#E59A3C'),
  dumpling:
    cut('M-28 14C-28 -14 28 -14 28 14Q0 26 -28 14Z', cream) +
    cut('M-28 14C-24 -14 24 -14 28 14Q22 2 16 8Q10 -4 4 4Q0 -6 -4 4Q-10 -4 -16 8Q-22 2 -28 14Z', '#EADBBB') +
    inked('M-8 -14q-6 -6 0 -13M8 -14q-6 -6 0 -13', ink[300], 2.6),
  plaque: plaque('稱號'),
  lots:
    [-20, -7, 7, 20]
      .map((angle) => at(0, 8, cut('M-3.4 -38H3.4V0H-3.4Z', cream) + cut('M-3.4 -38H3.4V-30H-3.4Z', red), 1, angle))
      .join('') +
    cut('M-18 -6H18L15 28H-15Z', wood) +
    inked('M-16 2H16M-14 20H14', yellow, 2.6),
  signpost:
    cut('M-4 -28H4V29H-4Z', wood) +
    cut('M-20 -22H16L26 -14L16 -6H-20Z', cream) +
    cut('M20 1H-14L-24 9L-14 17H20Z', cream) +
    inked('M-12 -14H10M12 9H-10', ink[500], 2.4),
} as const;
