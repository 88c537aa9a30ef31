/** Things: small paper cut-outs in a box of 64 around (0, 0). */
import { cut, edge, inked } from './cut';
import { at, blob, circle, pts, text } from './draw';
import { signs } from './signs';
import { gold, ink, jade, paper, seal } from './tokens';

const wood = '#8A4A2C';
const steel = '#C3D0D2';
const leaf = '#5E9553';
const cream = paper[100];
const red = seal[500];
const yellow = gold[300];

/** A flask of something with that colour. */
export const vial = (color: string) =>
  cut('M-7 -20H7V-9C22 0 20 26 0 26C-20 26 -22 0 -7 -9Z', '#E8EDE6') +
  cut('M-17 8C-8 3 6 13 17 7C18 20 10 24 0 24C-10 24 -17 19 -17 8Z', color) +
  cut('M-9 -27H9V-19H-9Z', red);

export const objects = {
  ...signs,
  coin:
    circle(0, 0, 24, yellow, edge) +
    circle(0, 0, 18, 'none', `stroke="${gold[700]}" stroke-width="1.6"`) +
    cut('M-7 -7H7V7H-7Z', '#5B3A18'),
  jade:
    inked('M0 -28V-14', red, 3.4) +
    circle(0, 2, 20, jade[300], edge) +
    circle(0, 2, 7, paper[200], edge) +
    inked('M-13 -3Q-10 -10 -3 -12', '#E6F4EA', 2.6) +
    inked('M-4 22L-6 30M4 22L6 30', red, 3),
  gourd:
    cut('M-4 -24H4V-18C14 -14 12 -4 8 0C22 6 20 26 0 27C-20 26 -22 6 -8 0C-12 -4 -14 -14 -4 -18Z', '#C98436') +
    cut('M-10 -3H10V3H-10Z', red) +
    inked('M-10 12Q-9 19 -3 21', '#F3D6A0', 2.4),
  scroll:
    cut('M-20 -16H20V16H-20Z', cream) +
    cut('M-26 -20H-18V20H-26ZM18 -20H26V20H18Z', wood) +
    inked('M-10 -7H10M-10 1H10M-10 9H2', ink[500], 2) +
    circle(10, 9, 4.5, red),
  pouch:
    cut('M-12 -10C-30 8 -24 26 0 26C24 26 30 8 12 -10Z', '#6F4A78') +
    cut('M-15 -24L-6 -18L0 -25L6 -18L15 -24L12 -9H-12Z', '#8E659A') +
    inked('M-14 -9H14', yellow, 4) +
    inked('M8 -8L14 6', yellow, 2.4) +
    circle(0, 9, 7, yellow, edge),
  sword: at(
    0,
    0,
    cut('M-4 10L-4 -24L0 -31L4 -24L4 10Z', steel) +
      cut('M-13 9H13L10 15H-10Z', yellow) +
      cut('M-3 15H3V26H-3Z', wood) +
      circle(0, 28, 3.4, red, edge),
    1,
    38,
  ),
  vial: vial('#57A08D'),
  herb:
    inked('M0 27Q-2 4 2 -20', '#36562F', 4) +
    cut(blob(pts('2 -28, 12 -18, 4 -4, -6 -14')), leaf) +
    cut(blob(pts('-2 8, -24 4, -26 -10, -10 -8')), leaf) +
    cut(blob(pts('0 16, 22 12, 26 -4, 10 0')), '#86B56B') +
    circle(3, -21, 4, red, edge),
  beetle:
    inked(
      'M-14 -4L-27 -11M-15 6H-28M-13 15L-24 24M14 -4L27 -11M15 6H28M13 15L24 24M-5 -21Q-8 -29 -16 -29M5 -21Q8 -29 16 -29',
      ink[900],
      3,
    ) +
    cut('M-16 2C-16 -14 16 -14 16 2C16 20 8 28 0 28C-8 28 -16 20 -16 2Z', '#4F8F7E') +
    cut('M-10 -9C-10 -24 10 -24 10 -9Z', '#2C4F4A') +
    inked('M0 -9V28') +
    circle(-7, 5, 3.2, yellow) +
    circle(7, 5, 3.2, yellow) +
    circle(-5, 16, 2.4, yellow) +
    circle(5, 16, 2.4, yellow),
  lantern:
    inked('M0 -30V-22') +
    cut('M-12 -18C-26 -6 -26 8 -12 18H12C26 8 26 -6 12 -18Z', red) +
    inked('M-7 -18Q-14 0 -7 18M7 -18Q14 0 7 18M0 -18V18', '#F0A088', 1.6) +
    cut('M-12 -23H12V-17H-12ZM-12 17H12V23H-12Z', yellow) +
    inked('M0 23V31M-5 23V28M5 23V28', red, 2.4),
  token:
    cut('M-14 -18L0 -28L14 -18V22L8 28H-8L-14 22Z', '#C98436') +
    inked('M-9 -14L0 -21L9 -14V19L5 23H-5L-9 19Z', gold[100], 1.8) +
    text(0, 3, '令', { size: 20, align: 'middle', color: '#4A1E12' }),
  letter: cut('M-26 -16H26V18H-26Z', cream) + inked('M-26 -16L0 6L26 -16') + circle(0, 4, 7, red, edge),
  flag:
    inked('M-16 -28V29', wood, 5) +
    cut('M-14 -26C0 -32 8 -18 26 -24L19 -9L25 6C8 10 0 -4 -14 3Z', red) +
    circle(3, -12, 5.5, yellow, edge),
  mask:
    cut('M-20 -12L-26 -30L-10 -20H10L26 -30L20 -12C24 8 10 24 0 28C-10 24 -24 8 -20 -12Z', cream) +
    cut('M-14 -4L-3 0L-6 6L-13 3ZM14 -4L3 0L6 6L13 3Z', ink[900]) +
    inked('M0 -18V-9', red, 4) +
    inked('M-9 14Q0 20 9 14', red, 3),
  book:
    cut('M-20 -24H18V26H-20Z', '#2F5674') +
    cut('M14 -20H22V26H-16V22H14Z', cream) +
    cut('M-12 -17H-1V4H-12Z', cream) +
    inked('M-20 -14H-15M-20 -4H-15M-20 6H-15M-20 16H-15', yellow, 2),
  chest:
    cut('M-26 -4C-26 -24 26 -24 26 -4Z', '#7A3226') +
    cut('M-26 -4H26V22H-26Z', '#94432D') +
    inked('M-26 -4H26', yellow, 4) +
    inked('M-16 -4V22M16 -4V22', yellow, 2.4) +
    cut('M-6 -9H6V6H-6Z', yellow),
  swords: [-1, 1]
    .map((s) =>
      at(
        0,
        0,
        cut('M-4 8L-4 -26L0 -32L4 -26L4 8Z', steel) +
          cut('M-11 7H11V12H-11Z', yellow) +
          cut('M-3 12H3V25H-3Z', s > 0 ? red : wood),
        1,
        s * 42,
      ),
    )
    .join(''),
  bell:
    cut('M-18 14C-12 6 -18 -18 0 -20C18 -18 12 6 18 14Z', yellow) +
    cut('M-22 13H22V19H-22Z', gold[500]) +
    circle(0, 24, 5, red, edge) +
    inked('M0 -28V-20', red, 3.6),
  gear:
    cut(
      'M-6 -28H6L8 -19L17 -22L25 -12L19 -5L28 0V7L19 9L22 18L13 25L7 19L0 28L-7 19L-13 25L-22 18L-19 9L-28 7V0L-19 -5L-25 -12L-17 -22L-8 -19Z',
      '#8D8F8A',
    ) + circle(0, 1, 9, paper[200], edge),
  stone:
    cut('M-8 -28L14 -22L24 2L10 27L-14 24L-24 -2Z', '#7B54A6') +
    cut('M-8 -28L2 -6L-24 -2Z', '#A883D0') +
    cut('M2 -6L14 -22L24 2L10 27Z', '#593A80') +
    inked('M2 -6L-14 24', ink[900], 1.6),
  peach:
    cut('M0 -14C-14 -28 -30 -8 -22 8C-16 20 -6 26 0 28C6 26 16 20 22 8C30 -8 14 -28 0 -14Z', '#EBA08C') +
    inked('M0 -13Q-9 4 1 24', '#B9503F', 2) +
    cut(blob(pts('2 -16, 10 -28, 26 -24, 16 -14')), leaf),
  fish:
    cut('M-26 2C-14 -18 10 -16 18 0L29 -11V14L18 4C10 18 -14 18 -26 2Z', '#D9694A') +
    inked('M-12 -7Q-7 2 -12 10', ink[900], 2) +
    circle(-18, -1, 2.8, ink[900]) +
    inked('M-3 -3q5 4 0 8M6 -3q5 4 0 8', '#F8D5B8', 1.8),
  bowl:
    inked('M-8 -26q5 5 0 10M4 -28q5 5 0 10M15 -25q5 5 0 10', '#8E959B', 2.6) +
    cut('M-27 -9H27C26 12 14 21 10 22V27H-10V22C-14 21 -26 12 -27 -9Z', '#3C6E8C') +
    cut('M-23 -9C-16 -17 16 -17 23 -9Z', cream) +
    inked('M-20 3H20', cream, 2),
  person:
    cut('M-25 28C-25 6 -10 2 0 2C10 2 25 6 25 28Z', '#31506E') +
    cut('M-6 3L0 14L6 3Z', cream) +
    circle(0, -10, 13, '#F6DFC3', edge) +
    cut('M-15 -8C-17 -26 17 -26 15 -8C8 -14 2 -16 -4 -15C-9 -14 -12 -11 -15 -8Z', ink[700]) +
    circle(0, -27, 5, ink[700], edge),
  hall:
    cut('M-30 -6Q-14 -8 -9 -24H9Q14 -8 30 -6L24 0H-24Z', '#39434E') +
    cut('M-19 0H19V25H-19Z', cream) +
    cut('M-6 8H6V25H-6Z', red) +
    inked('M-13 0V25M13 0V25', red, 3) +
    inked('M-12 -24H12', yellow, 3.4),
  robe:
    cut('M-12 -26L0 -20L12 -26L28 -12L20 2L13 -3V27H-13V-3L-20 2L-28 -12Z', '#31506E') +
    cut('M-12 -26L0 -4L12 -26L0 -20Z', cream) +
    inked('M0 -4V27') +
    cut('M-13 6H13V13H-13Z', yellow),
  boots:
    cut('M-24 -24H-6V8Q2 10 2 20V24H-24Z', '#4B2D25') +
    cut('M4 -24H22V8Q29 10 29 20V24H4Z', '#6B3A2A') +
    inked('M-24 -15H-6M4 -15H22', yellow, 3.4),
  helm:
    cut('M-22 14C-24 -16 -12 -24 0 -24C12 -24 24 -16 22 14L10 8H-10Z', '#5B2A20') +
    cut('M-4 -24H4V6H-4Z', yellow) +
    inked('M-20 0Q0 -8 20 0', yellow, 2.2) +
    cut('M0 -34C8 -34 8 -26 0 -23C-8 -26 -8 -34 0 -34Z', red) +
    cut('M-22 13L-26 25L-13 18ZM22 13L26 25L13 18Z', '#5B2A20'),
  fire:
    cut(
      'M0 -30C8 -14 24 -8 20 12C17 25 6 28 0 28C-8 28 -20 24 -20 8C-20 0 -14 -4 -12 -12C-6 -8 -4 -4 -4 2C2 -8 -2 -20 0 -30Z',
      red,
    ) + cut('M1 -4C4 4 12 8 10 17C8 24 -6 25 -9 17C-11 10 -1 6 1 -4Z', yellow),
  chat: cut('M-26 -20H26V12H2L-10 26V12H-26Z', cream) + inked('M-16 -9H16M-16 1H8', ink[500], 3),
  ring:
    circle(0, 6, 18, 'none', `stroke="${ink[900]}" stroke-width="9"`) +
    circle(0, 6, 18, 'none', `stroke="${yellow}" stroke-width="4.6"`) +
    cut('M-9 -14L-5 -23H5L9 -14L0 -5Z', '#5AA6C8') +
    inked('M-9 -14H9M-4 -14L0 -6L4 -14', ink[900], 1.4),
  necklace:
    inked('M-22 -24Q-20 10 0 13Q20 10 22 -24', ink[900], 6.4) +
    inked('M-22 -24Q-20 10 0 13Q20 10 22 -24', yellow, 2.6) +
    cut(blob(pts('0 8, 9 17, 0 29, -9 17')), red) +
    circle(-15, 0, 3.6, jade[300], edge) +
    circle(15, 0, 3.6, jade[300], edge),
  spear: at(
    0,
    0,
    cut('M-2.4 -10H2.4V31H-2.4Z', wood) +
      cut('M0 -32C8 -22 6 -14 3 -9H-3C-6 -14 -8 -22 0 -32Z', steel) +
      cut('M-5 -10H5L7 2L2 -2L0 5L-3 -2L-7 2Z', red),
    1,
    36,
  ),
  bow:
    inked('M-16 -26Q26 -18 26 0T-16 26', ink[900], 8) +
    inked('M-16 -26Q26 -18 26 0T-16 26', wood, 4) +
    inked('M-16 -26L-16 26', cream, 1.8) +
    inked('M-24 0H20', ink[900], 4) +
    cut('M18 -5L29 0L18 5Z', steel) +
    cut('M-28 -5L-19 0L-28 5Z', red),
  fan:
    [-55, -33, -11, 11, 33, 55]
      .map((a, i) => at(0, 20, cut('M-2 0L-8 -36Q0 -40 8 -36L2 0Z', i % 2 ? cream : '#D8E3DA'), 1, a))
      .join('') +
    circle(0, 20, 4.4, yellow, edge) +
    inked('M0 22L-3 31', red, 2.6),
  umbrella: at(
    0,
    0,
    inked('M0 -26V26', ink[900], 5.4) +
      inked('M0 -26V25', wood, 2.4) +
      cut('M-29 0Q-24 -24 0 -26Q24 -24 29 0Q20 -6 14 0Q7 -6 0 0Q-7 -6 -14 0Q-20 -6 -29 0Z', red) +
      inked('M0 -26Q-12 -18 -14 0M0 -26Q12 -18 14 0', ink[900], 1.5),
    1,
    -18,
  ),
  zither:
    at(
      0,
      0,
      cut('M-29 -9Q-30 0 -27 9L27 6Q31 0 28 -6Z', wood) +
        inked('M-24 -5L25 -3M-25 0H26M-24 5L25 3', gold[100], 1.1) +
        circle(-18, 0, 1.8, yellow),
      1,
      -24,
    ) + inked('M-20 16L-24 26', red, 2.8),
  flute: at(
    0,
    0,
    cut('M-31 -4H31V4H-31Z', '#9DB36A') +
      [-14, -5, 4, 13, 22].map((x) => circle(x, 0, 1.7, ink[900])).join('') +
      inked('M-22 -4V4M26 -4V4', ink[900], 1.6) +
      inked('M-25 4Q-28 16 -20 22', red, 2.8),
    1,
    -32,
  ),
  drum:
    cut('M-24 -8V12Q0 28 24 12V-8Z', red) +
    `<ellipse cx="0" cy="-9" rx="24" ry="11" fill="${cream}" ${edge}/>` +
    [-18, -7, 7, 18].map((x) => circle(x, 9 - Math.abs(x) / 6, 2.2, yellow)).join('') +
    inked('M8 -30L-4 -10M22 -28L8 -10', ink[900], 4) +
    inked('M8 -30L-4 -10M22 -28L8 -10', yellow, 1.8),
  key:
    circle(-10, -12, 12, yellow, edge) +
    circle(-10, -12, 5, paper[200], edge) +
    cut('M-3 -8L26 18L22 24L16 19L13 23L8 18L10 14L-7 -2Z', yellow),
  map:
    cut('M-27 -18L-9 -23L9 -17L27 -22V19L9 24L-9 18L-27 23Z', cream) +
    inked('M-9 -23V18M9 -17V24', paper.line, 1.6) +
    inked('M-20 12Q-14 -2 -4 4T14 -4', red, 2.6, 'stroke-dasharray="5 4.4"') +
    inked('M13 -13L21 -5M21 -13L13 -5', red, 3.2),
  candle:
    cut('M-10 -4H10V22H-10Z', red) +
    cut('M-20 22H20L14 29H-14Z', yellow) +
    cut('M0 -30C7 -20 7 -12 0 -9C-7 -12 -7 -20 0 -30Z', '#FFD65A') +
    inked('M-5 -4V4M4 -4V9', '#F0A088', 2.6),
  jar:
    cut('M-10 -18C-28 -8 -26 24 -12 27H12C26 24 28 -8 10 -18Z', '#7A4A32') +
    cut('M-12 -22H12V-15H-12Z', red) +
    cut('M-10 -29Q0 -25 10 -29L12 -21H-12Z', red) +
    cut('M0 -8L14 6L0 20L-14 6Z', cream) +
    text(0, 5.5, '酒', { size: 15, align: 'middle', color: ink[900] }),
  tea:
    cut('M-18 -8H16C20 14 12 22 -1 22C-14 22 -22 14 -18 -8Z', jade[500]) +
    inked('M16 -4Q29 -4 24 8Q20 15 13 13', ink[900], 6.6) +
    inked('M16 -4Q29 -4 24 8Q20 15 13 13', jade[500], 2.6) +
    cut('M-25 22H23L18 28H-20Z', cream) +
    inked('M-9 -26q5 5 0 11M2 -28q5 5 0 11', ink[300], 2.6),
  silk:
    cut('M-26 -2Q-26 -14 -14 -14H18Q27 -12 26 -2V14H-26Z', '#C98FA4') +
    cut('M-26 14H26V22H-26Z', '#A05F7C') +
    circle(-17, -2, 8, '#F2D5DC', edge) +
    inked('M-17 -2q3 -2 2 2', ink[900], 1.6) +
    cut('M-2 -14H8V22H-2Z', yellow),
  ore:
    cut('M-27 12L-18 -8L-4 -14L2 -2L16 -10L28 12L20 25H-20Z', '#7C8388') +
    cut('M-12 -6L-5 -24L4 -8L-2 4Z', '#E0B64C') +
    cut('M8 2L18 -12L23 4L15 12Z', '#F0CC6A') +
    inked('M-18 -8L-8 10L-20 25M-8 10L8 14', ink[900], 1.5),
  wood:
    cut('M-24 -14L20 -22L27 -9L-16 0Z', '#A0683C') +
    cut('M-26 4L20 -6L28 8L-19 19Z', '#8A5430') +
    circle(-21, -7, 7, '#E2BF8C', edge) +
    circle(-22, 11.5, 8, '#E2BF8C', edge) +
    inked('M-21 -9q3 2 0 4M-22 9q4 3 0 5', wood, 1.6),
  egg:
    cut('M0 -28C14 -26 23 -4 21 10C19 22 10 27 0 27C-10 27 -19 22 -21 10C-23 -4 -14 -26 0 -28Z', cream) +
    circle(-7, -4, 4.6, jade[300]) +
    circle(8, 4, 5.6, jade[300]) +
    circle(-4, 14, 3.4, jade[300]) +
    circle(5, -13, 3, jade[300]),
  flower:
    [0, 72, 144, 216, 288]
      .map((a) => at(0, -3, cut('M0 -4C-14 -12 -12 -26 0 -25C12 -26 14 -12 0 -4Z', '#E58A92'), 1, a))
      .join('') +
    circle(0, -3, 6, yellow, edge) +
    inked('M0 22V30', ink[900], 7) +
    inked('M0 22V29', leaf, 3),
  mushroom:
    cut('M-7 0H7Q5 14 10 26H-10Q-5 14 -7 0Z', cream) +
    cut('M-26 2C-26 -30 26 -30 26 2Q0 9 -26 2Z', '#A8402E') +
    circle(-10, -9, 4.4, cream) +
    circle(7, -14, 3.6, cream) +
    circle(14, -3, 3, cream),
  feather: at(
    0,
    0,
    cut('M0 30C-12 14 -14 -12 2 -31C14 -14 12 14 0 30Z', '#5B8FB0') +
      inked('M1 -24Q-1 4 0 31', ink[900], 2) +
      inked('M0 -8L8 -14M0 2L9 -4M-1 -4L-9 -10M-1 8L-9 1', ink[900], 1.4),
    1,
    30,
  ),
  fang:
    cut('M-16 -22Q0 -28 16 -22Q18 6 -8 30Q-4 8 -16 -22Z', '#F1E4C6') +
    cut('M-18 -26H18V-16Q0 -10 -18 -16Z', wood) +
    inked('M4 -8Q4 6 -2 18', '#BFA878', 2),
  shell:
    cut('M0 24C-34 20 -30 -18 0 -26C30 -18 34 20 0 24Z', '#E9B7A0') +
    inked('M0 22V-24M-3 22Q-20 4 -16 -16M3 22Q20 4 16 -16', '#A86A55', 2) +
    cut('M-8 20H8V28H-8Z', '#E9B7A0'),
  box:
    cut('M-24 -6H24V26H-24Z', '#C5452F') +
    cut('M-28 -15H28V-4H-28Z', '#D9593F') +
    cut('M-5 -15H5V26H-5Z', yellow) +
    cut('M0 -15Q-18 -30 -16 -17Q-10 -13 0 -15ZM0 -15Q18 -30 16 -17Q10 -13 0 -15Z', yellow),
  firework:
    inked('M0 2V30', ink[900], 5) +
    inked('M0 2V29', wood, 2.4) +
    cut('M-8 -10H8V8H-8Z', red) +
    cut('M-10 -10L0 -28L10 -10Z', yellow) +
    inked('M-16 -20L-22 -26M16 -20L22 -26M-18 -8H-26M18 -8H26', '#FFD65A', 3),
  mooncake:
    [0, 45, 90, 135, 180, 225, 270, 315].map((a) => at(0, 0, circle(0, -18, 8.4, '#C98436', edge), 1, a)).join('') +
    circle(0, 0, 19, '#DDA050') +
    circle(0, 0, 15, 'none', 'stroke="#8A5228" stroke-width="2"') +
    text(0, 0.5, '月', { size: 20, align: 'middle', color: '#8A5228' }),
  hook:
    inked('M-22 -26L20 4', ink[900], 5.6) +
    inked('M-22 -26L20 4', '#9DB36A', 2.8) +
    inked('M20 4V14Q20 27 9 25Q2 23 4 16', ink[900], 3.2) +
    circle(-18, 10, 8, red, edge) +
    inked('M-26 10H-10', cream, 2.6),
  hammer: at(
    0,
    0,
    cut('M-3.4 -8H3.4V30H-3.4Z', wood) +
      cut('M-18 -26H16L21 -17L16 -8H-18Z', '#8D979B') +
      inked('M-11 -26V-8', ink[900], 1.8),
    1,
    34,
  ),
  pick: at(
    0,
    0,
    cut('M-4 -18H4V30H-4Z', wood) + cut('M-30 -3Q-17 -29 0 -29Q17 -29 30 -3Q14 -14 0 -14Q-14 -14 -30 -3Z', '#C3CDD0'),
    1,
    30,
  ),
  chess:
    circle(0, 4, 24, '#4B2D25', edge) +
    circle(0, 0, 24, '#E2BF8C', edge) +
    circle(0, 0, 18, 'none', `stroke="${red}" stroke-width="2"`) +
    text(0, 0.5, '帥', { size: 24, align: 'middle', color: red }),
  dice:
    cut('M0 -28L25 -14V14L0 28L-25 14V-14Z', cream) +
    inked('M0 0V28M0 0L25 -14M0 0L-25 -14') +
    `<ellipse cx="0" cy="-14" rx="6" ry="3.6" fill="${red}"/>` +
    circle(-17, -1, 2.8, ink[900]) +
    circle(-9, 15, 2.8, ink[900]) +
    circle(8, 14, 2.6, ink[900]) +
    circle(13, 6.5, 2.6, ink[900]) +
    circle(18, -1, 2.6, ink[900]),
  heart:
    cut('M0 27C-34 4 -28 -24 -12 -23C-5 -23 -1 -18 0 -13C1 -18 5 -23 12 -23C28 -24 34 4 0 27Z', red) +
    inked('M-17 -9Q-16 -16 -10 -16', '#F7C1B2', 3),
  shard:
    cut('M-20 8L-12 -18L6 -27L4 -10L18 -14L24 6L8 10L12 26L-10 24Z', '#7FA7B4') +
    inked('M-12 -18L4 -10L-4 6L-20 8M4 -10L8 10L-4 6L-10 24', '#E6F0F0', 1.8),
  orb:
    cut('M-18 16H18L23 28H-23Z', wood) +
    circle(0, -5, 23, '#4C6FA6', edge) +
    `<ellipse cx="-6" cy="-12" rx="8" ry="5" fill="#C9DAF0" transform="rotate(-30 -6 -12)"/>` +
    inked('M-12 4Q0 12 13 1', '#9FC0E8', 2.6),
  censer:
    cut('M-20 -4H20C22 14 12 18 0 18C-12 18 -22 14 -20 -4Z', gold[500]) +
    cut('M-24 -9H24V-3H-24Z', yellow) +
    inked('M-12 18L-16 28M12 18L16 28M0 18V28', ink[900], 5) +
    inked('M-6 -14q-8 -8 0 -15M7 -14q-8 -8 0 -15', ink[300], 2.8),
  horn:
    cut('M-26 -6L8 -20Q24 -26 26 -4Q27 18 10 13L-26 8Z', yellow) +
    `<ellipse cx="19" cy="-4" rx="7" ry="16" fill="${red}" ${edge}/>` +
    cut('M-18 9L-12 26H-4L-8 12Z', wood),
  ticket:
    cut('M-28 -14H28V-5A5 5 0 0 0 28 5V14H-28V5A5 5 0 0 0 -28 -5Z', '#E9C878') +
    inked('M10 -14V14', ink[900], 1.6, 'stroke-dasharray="3 3.6"') +
    text(-9, 0.5, '券', { size: 20, align: 'middle', color: seal[700] }),
  // Tilted, so that one sees the red face with its character.
  seal:
    cut('M-9 -14C-20 -32 20 -32 9 -14Z', jade[500]) +
    cut('M-17 -15H17L22 4H-22Z', jade[300]) +
    cut('M-22 3H22V30H-22Z', red) +
    inked('M-11 15V24H11V15M0 10V24', cream, 3.6),
  silver:
    cut('M-28 -6Q-26 14 -12 18H12Q26 14 28 -6Q16 4 0 4Q-16 4 -28 -6Z', '#DCE3E2') +
    cut('M-13 -4C-13 -18 13 -18 13 -4C13 4 -13 4 -13 -4Z', '#F4F6F1') +
    inked('M-18 8Q0 16 18 8', '#94A3A6', 2),
  ingot:
    cut('M-28 -6Q-26 14 -12 18H12Q26 14 28 -6Q16 4 0 4Q-16 4 -28 -6Z', '#E9B94A') +
    cut('M-13 -4C-13 -18 13 -18 13 -4C13 4 -13 4 -13 -4Z', '#FBDD84') +
    inked('M-18 8Q0 16 18 8', '#A06D1C', 2),
  pill:
    circle(0, 0, 20, '#C0402B', edge) +
    inked('M-11 -8Q-8 -14 -1 -14', '#F4B8A4', 3.6) +
    text(1, 3, '丹', { size: 18, align: 'middle', color: gold[100] }),
  meat:
    cut('M-8 -18C10 -28 28 -10 20 8C14 20 -8 22 -14 8C-18 -2 -18 -12 -8 -18Z', '#B65A3E') +
    inked('M-12 9L-24 21', ink[900], 9) +
    inked('M-12 9L-24 21', cream, 4.6) +
    circle(-26, 19, 4.4, cream, edge) +
    circle(-21, 25, 4.4, cream, edge) +
    inked('M0 -12Q10 -14 12 -5', '#E2A084', 2.8),
  eye:
    cut('M-29 0Q0 -28 29 0Q0 28 -29 0Z', cream) +
    circle(0, 0, 12, '#57A08D', edge) +
    circle(0, 0, 5, ink[900]) +
    circle(4, -4, 2.6, cream),
  shield:
    cut('M0 -29L24 -20V2C24 16 12 25 0 30C-12 25 -24 16 -24 2V-20Z', '#5B2A20') +
    cut('M0 -20L16 -14V2C16 11 8 17 0 21C-8 17 -16 11 -16 2V-14Z', yellow) +
    circle(0, -1, 6, red, edge),
  bolt: cut('M6 -31L-18 4H-3L-8 31L19 -8H3Z', '#FFD65A'),
  drop:
    cut('M0 -29C10 -12 20 -2 20 9C20 21 11 28 0 28C-11 28 -20 21 -20 9C-20 -2 -10 -12 0 -29Z', '#5B9CC4') +
    inked('M-11 9Q-10 18 -2 20', '#D5EAF5', 3.4),
  cloud:
    cut('M-20 16A12 12 0 0 1 -20 -6A15 15 0 0 1 6 -14A13 13 0 0 1 22 -2A10 10 0 0 1 20 16Z', '#E7ECE8') +
    inked('M-12 2q6 -8 14 -2', ink[300], 2.4),
  star:
    cut('M0 -29L8 -10L29 -8L13 6L18 27L0 16L-18 27L-13 6L-29 -8L-8 -10Z', '#FFD65A') +
    inked('M-13 -4L-5 -5', '#FFF2C0', 3),
  crown:
    cut('M-26 18L-29 -14L-13 -2L0 -25L13 -2L29 -14L26 18Z', yellow) +
    cut('M-26 16H26V24H-26Z', gold[500]) +
    circle(0, 2, 5, red, edge) +
    circle(0, -26, 3.6, red, edge),
  hourglass:
    cut('M-18 -24H18Q18 -8 4 0Q18 8 18 24H-18Q-18 8 -4 0Q-18 -8 -18 -24Z', '#E8EDE6') +
    cut('M-13 22Q0 6 13 22Z', '#D9A24A') +
    cut('M-10 -13H10Q6 -4 0 0Q-6 -4 -10 -13Z', '#D9A24A') +
    cut('M-22 -29H22V-22H-22ZM-22 22H22V29H-22Z', wood),
  arrowUp: cut('M0 -28L24 0H11V27H-11V0H-24Z', '#71B548'),
  question:
    circle(0, 0, 26, ink[700], `stroke="${yellow}" stroke-width="2.6"`) +
    text(0, 0, '？', { size: 36, align: 'middle', color: cream }),
} as const;
export type ObjectName = keyof typeof objects;
export const object = (name: ObjectName, x: number, y: number, scale = 1) => at(x, y, objects[name], scale);

/**
 * A thing, or one with a small one before it that tells it from its kin: a box of the guild is "box+hall". The small one keeps to
 * the left, since numbers and red dots come to the right.
 */
export type Motif = ObjectName | `${ObjectName}+${ObjectName}`;
export const isMotif = (name: string): name is Motif => name.split('+').every((part) => part in objects);
export function motif(name: Motif): string {
  const [thing, mark] = name.split('+') as ObjectName[];
  return mark ? at(5, -4, objects[thing], 0.88) + at(-16, 15, objects[mark], 0.6) : objects[thing];
}
