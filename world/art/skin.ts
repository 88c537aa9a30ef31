/**
 * The skins of screens. Each is drawn as its shape alone, from (0, 0) to its width and height; what lies outside of
 * that goes into the margin which the table of skins keeps around it. Middles must bear being stretched.
 */
import { type Skin, type SkinName, skins } from '@/component/layout/skins';
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  line,
  oval,
  type Point,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
  washAcross,
} from './draw';
import { rankSkins } from './ranks';
import { element, elements, gold, ink, jade, lacquer, paper, quality, seal } from './tokens';
import { bitten, diamond, redDot, sealMark, stamp, star, starOff } from './ui';
import { wareSkins } from './wares';

type Draw = (w: number, h: number) => string;

const ring = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;
const dark = wash([0, lacquer[700]], [1, lacquer[900]]);
const warm = wash([0, lacquer[500]], [1, lacquer[900]]);
const sheet = wash([0, paper[50]], [0.5, paper[100]], [1, paper[200]]);
const fallen = (d: string, alpha = 0.35) => shape(d, ink[900], `opacity="${alpha}"`);
/** The shadow of something hollow: only what shows below it. */
const fallenRing = (outline: string, lower: string, w: number, h: number) =>
  clipped(`M-9 ${h / 2}H${w + 9}V${h + 12}H-9Z`, shape(outline + lower, ink[900], 'opacity=".4" fill-rule="evenodd"'));

const panel: Draw = (w, h) => {
  const nails = pts(`5 5, ${w - 5} 5, 5 ${h - 5}, ${w - 5} ${h - 5}`);
  return (
    fallen(bitten(0, 7, w, h, 18)) +
    shape(bitten(0, 0, w, h, 18), sheet, ring(lacquer[700], 3)) +
    stroked(bitten(9, 9, w - 18, h - 18, 13), paper.line, 1.5) +
    nails.map(([x, y]) => circle(x, y, 4.5, gold[500], ring(lacquer[900], 1.5))).join('')
  );
};

const ridge: Draw = (w, h) => {
  const r = random('ridge');
  const hills = pts('1 0.1, 0.6 0.13').map(([lift, alpha]) => {
    const p: Point[] = Array.from({ length: 15 }, (_, i) => [(i / 14) * w, h - between(r, 0.2, 0.98) * h * lift]);
    const mist = wash([0, '#3C5A62', alpha], [1, '#3C5A62', 0]);
    return shape(`${line(p)}V${h}H0Z`, mist);
  });
  return hills.join('');
};

/** Primary buttons are a seal pressed on the page, secondary ones an ink block. */
const button =
  (kind: 'primary' | 'secondary' | 'disabled', small = false): Draw =>
  (w, h) => {
    const [top, low, under, frame] = {
      primary: ['#D9452C', seal[500], seal[700], '#F9D8C4'],
      secondary: ['#45566A', '#2C3849', '#171D29', '#C9B487'],
      disabled: ['#9C9384', '#857C6E', '#5F584D', '#CFC6B4'],
    }[kind];
    const outline = stamp(w, h, `button${w}`);
    const r = random(`chips${w}`);
    const chip = () => {
      const x = (r() < 0.5 ? -1 : 1) * between(r, w / 2 - 22, w / 2 - 8);
      return circle(x, (r() < 0.5 ? -1 : 1) * (h / 2 - between(r, 1, 5)), between(r, 0.8, 2), under, 'opacity=".8"');
    };
    const face = wash([0, top], [1, low]);
    return at(
      w / 2,
      h / 2,
      at(0, small ? 4 : 6, shape(outline, under, ring(ink[900], 2))) +
        shape(outline, face, ring(under, 1.5)) +
        stroked(bitten(-w / 2 + 7, -h / 2 + 7, w - 14, h - 14, small ? 5 : 8), frame, 1.8, 'opacity=".75"') +
        (kind === 'primary' ? Array.from({ length: 8 }, chip).join('') : ''),
    );
  };

const roundButton = (w: number) => circle(w / 2, w / 2, w / 2 - 2, warm, ring(gold[300], 3));

const tab =
  (open: boolean): Draw =>
  (w, h) => {
    const top = open ? 0 : 10;
    const outline = `M0 ${h}V${top + 12}A12 12 0 0 0 12 ${top}H${w - 12}A12 12 0 0 0 ${w} ${top + 12}V${h}`;
    const ground = wash([0, lacquer[500]], [1, lacquer[700]]);
    return shape(outline, open ? paper[50] : ground, ring(open ? lacquer[700] : ink[900], 2.5));
  };

const row =
  (own: boolean): Draw =>
  (w, h) =>
    shape(bitten(0, 0, w, h, 9), own ? '#F6E0A8' : paper[50], ring(own ? gold[500] : paper.line, own ? 2.5 : 1.5)) +
    rect(1, 14, 4, h - 28, own ? seal[500] : paper[300]);

/** Diamonds at the foot count the grade, so that it reads without colour. */
export const cell =
  (grade: number): Draw =>
  (w, h) => {
    const { line: frame, deep } = quality[grade];
    const shine = glow([0, frame, 0.75], [1, frame, 0]);
    const pips = Array.from({ length: grade }, (_, i) =>
      shape(diamond(50 + (i - (grade - 1) / 2) * 11.5, 97, 5.6), '#FFF3D2', ring(deep, 2)),
    );
    return at(
      0,
      0,
      fallen(bitten(0, 3, 100, 100, 10)) +
        shape(bitten(0, 0, 100, 100, 10), deep, ring(ink[900], 2)) +
        circle(50, 48, 44, shine) +
        stroked(bitten(4, 4, 92, 92, 8), frame, grade === 6 ? 5 : 4) +
        (grade > 4 ? stroked(bitten(10, 10, 80, 80, 7), frame, 1.4, 'opacity=".7"') : '') +
        pips.join(''),
      `${w / 100} ${h / 100}`,
    );
  };

const cellEmpty: Draw = (w, h) =>
  shape(bitten(0, 0, w, h, 10), '#BBA577', `${ring(paper.line, 2)} opacity=".55"`) +
  stroked(bitten(5, 5, w - 10, h - 10, 8), paper.line, 1.5, 'opacity=".8"');

const cellPicked: Draw = (w, h) =>
  stroked(bitten(-4.5, -4.5, w + 9, h + 9, 12), seal[500], 5) +
  stroked(bitten(-0.5, -0.5, w + 1, h + 1, 11), '#FFF6E2', 3.4) +
  circle(w - 8, 8, 14, seal[500], ring('#FFF6E2', 2.5)) +
  stroked(`M${w - 15} 8L${w - 10} 13L${w - 1} 3`, '#FFF6E2', 4);

const cardFrame =
  (color: string): Draw =>
  (w, h) =>
    fallenRing(bitten(0, 0, w, h, 13), bitten(0, 5, w, h, 13), w, h) +
    stroked(bitten(1.5, 1.5, w - 3, h - 3, 12), ink[900], 6) +
    stroked(bitten(2.5, 2.5, w - 5, h - 5, 12), color, 3.6);

const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
const headFrame =
  (color: string): Draw =>
  (w, h) =>
    fallenRing(disc(w / 2, h / 2, w / 2 + 2), disc(w / 2, h / 2 + 3, w / 2 + 5.5), w, h) +
    circle(w / 2, h / 2, w / 2 + 2, 'none', ring(ink[900], 7)) +
    circle(w / 2, h / 2, w / 2 + 2, 'none', ring(color, 3.5));

/** Bars have round ends, as the mist. */
const barGround: Draw = (w, h) => rect(0, 0, w, h, lacquer[900], h / 2, ring(gold[500], 2));
const barFill =
  (from: string, to: string): Draw =>
  (w, h) =>
    rect(0, 0, w, h, wash([0, from], [1, to]), h / 2) +
    (h > 14 ? rect(h / 2 - 2, 2, w - h + 4, 3, '#FFF6E2', 1.5, 'opacity=".35"') : '');
const orange = barFill('#F0A24A', seal[500]);
const green = barFill('#B9E07A', '#5E9F3C');
const red = barFill('#F07A5A', '#B32A17');

const box: Draw = (w, h) => rect(0, 0, w, h, paper[50], 4, ring(lacquer[700], 2.5));
const sign = (w: number, d: string) =>
  circle(w / 2, w / 2, w / 2 - 1, gold[500], ring(gold[700], 1.5)) + stroked(d, lacquer[900], 3.4);
const step =
  (color: string): Draw =>
  (w) =>
    circle(w / 2, w / 2, w / 2 - 2, color, ring(paper[50], 4));
const flipped = (w: number, h: number, body: string) => at(w, h, body, '-1 -1');
const heading = (w: number, h: number) =>
  circle(4, h / 2, 3.4, seal[500]) +
  shape(ribbon(pts(`6 ${h / 2}, ${w * 0.4} ${h / 2 + 1}, ${w} ${h / 2}`), [6, 3, 0.5]), seal[500]);

const halo: Draw = (w) => {
  const r = random('halo');
  const spine = Array.from({ length: 27 }, (_, i): Point => {
    const angle = 3 + (i / 26) * 5.5;
    const reach = w * 0.45 * (1 + Math.sin(angle * 2) * 0.012);
    return [w / 2 + Math.cos(angle) * reach, w / 2 + Math.sin(angle) * reach];
  });
  const widths = spine.map((_, i) => 0.6 + w * 0.03 * Math.sin((i / 26) * Math.PI) ** 0.6 * between(r, 0.7, 1.15));
  return shape(ribbon(spine, widths), seal[500], 'opacity=".85"');
};

const draws: Partial<Record<SkinName, Draw>> = {
  panel,
  ridge,
  page: (w, h) => rect(0, 0, w, h, wash([0, '#E6DABB'], [1, '#CDBB92'])),
  well: (w, h) =>
    shape(bitten(0, 0, w, h, 10), '#C8B284', 'opacity=".38"') +
    stroked(bitten(0, 0, w, h, 10), paper.line, 1.5, 'opacity=".8"'),
  veil: (w, h) =>
    shape(bitten(0, 0, w, h, 9), ink[900], 'opacity=".72"') +
    stroked(bitten(4, 4, w - 8, h - 8, 7), gold[300], 1, 'opacity=".45"'),
  board: (w, h) =>
    fallen(bitten(0, 6, w, h, 14)) +
    shape(bitten(0, 0, w, h, 14), dark, ring(ink[900], 3)) +
    stroked(bitten(7, 7, w - 14, h - 14, 11), gold[500], 1.5),
  titleBoard: (w, h) =>
    fallen(bitten(0, 3, w, h, 14), 0.4) +
    shape(bitten(0, 0, w, h, 14), warm, ring(ink[900], 3)) +
    stroked(bitten(7, 7, w - 14, h - 14, 11), gold[300], 1.8),
  plate: (w, h) => shape(bitten(0, 0, w, h, 12), lacquer[700], ring(gold[300], 2.5)),
  lacquerTop: (w, h) => flipped(w, h, lacquerBar(w, h)),
  lacquerBottom: (w, h) => lacquerBar(w, h),
  toast: (w, h) => {
    const band = washAcross([0, ink[900], 0.2], [0.2, ink[900], 0.9], [0.8, ink[900], 0.9], [1, ink[900], 0.2]);
    return rect(0, 0, w, h, band, h / 2) + stroked(`M40 4H${w - 40}M40 ${h - 4}H${w - 40}`, gold[500], 1.4);
  },
  tooltip: (w, h) =>
    shape(bitten(0, 0, w, h, 10), ink[900], `${ring(ink[900], 2)} opacity=".94"`) +
    stroked(bitten(5, 5, w - 10, h - 10, 8), gold[500], 1.5),
  bubble: (w, h) => shape(bitten(0, 0, w, h, 9), paper[50], ring(lacquer[700], 2.5)),
  bubbleTail: (w, h) => {
    const sides = `M2 2L${w / 2} ${h - 2}L${w - 2} 2`;
    return shape(`${sides}V0H2Z`, paper[50]) + stroked(sides, lacquer[700], 2.5);
  },

  buttonPrimary: button('primary'),
  buttonSecondary: button('secondary'),
  buttonDisabled: button('disabled'),
  buttonSmall: button('primary', true),
  buttonSmallSecondary: button('secondary', true),
  buttonSmallDisabled: button('disabled', true),
  close: (w) => {
    const strokes: [Point[], number[]][] = [
      [pts('-12 -11, 0 1, 13 12'), [2, 8, 3]],
      [pts('12 -12, 1 0, -12 12'), [3, 8, 2]],
    ];
    const cross = strokes.map(([p, widths]) => shape(ribbon(p, widths), gold[100])).join('');
    return circle(w / 2, w / 2 + 3, w / 2 - 1, ink[900], 'opacity=".4"') + roundButton(w) + at(w / 2, w / 2, cross);
  },
  back: (w) => roundButton(w) + at(w / 2, w / 2, shape('M-20 1L0 -17L-1 -6Q17 -6 19 13Q11 5 -1 7L0 18Z', gold[100])),
  arrow: (w, h) =>
    shape(
      `M4 3L${w - 2} ${h / 2}L4 ${h - 3}L10 ${h / 2}Z`,
      lacquer[700],
      `${ring(gold[300], 2.5)} stroke-linejoin="round"`,
    ),
  arrowRound: (w) => roundButton(w) + at(w / 2, w / 2, shape('M-8 -15L13 0L-8 15L-3 0Z', gold[100])),
  plus: (w) => sign(w, `M${w / 2 - 5.5} ${w / 2}H${w / 2 + 5.5}M${w / 2} ${w / 2 - 5.5}V${w / 2 + 5.5}`),
  minus: (w) => sign(w, `M${w / 2 - 5.5} ${w / 2}H${w / 2 + 5.5}`),
  featureRound: (w) =>
    circle(w / 2, w / 2, w / 2 - 2, ink[900], 'opacity=".82"') +
    circle(w / 2, w / 2, w / 2 - 2, 'none', ring(gold[300], 2)),

  tabOn: tab(true),
  tabOff: tab(false),
  featureTabOn: (w, h) => shape(bitten(0, 0, w, h, 10), wash([0, paper[50]], [1, paper[200]]), ring(gold[300], 2.5)),

  row: row(false),
  rowOwn: row(true),
  rowHead: (w, h) => rect(0, 0, w, h, lacquer[700], 6),
  band: (w, h) => shape(bitten(0, 0, w, h, 6), '#C8B284', 'opacity=".3"'),
  bandDark: (w, h) => shape(bitten(0, 0, w, h, 6), paper[50], 'opacity=".1"'),
  riseArrow: (w, h) =>
    shape(
      `M2 ${h / 2 - 2}L16 ${h / 2 - 4}L14 2L${w - 2} ${h / 2}L14 ${h - 2}L16 ${h / 2 + 4}L2 ${h / 2 + 2}Z`,
      washAcross([0, gold[300]], [1, '#F0A24A']),
      `${ring(gold[700], 1.5)} stroke-linejoin="round"`,
    ),

  cellEmpty,
  cellPicked,
  cellCover: (w, h) => shape(bitten(0, 0, w, h, 10), ink[900], 'opacity=".62"'),
  cellTag: (w, h) => rect(0, 0, w, h, ink[900], 3, 'opacity=".8"'),
  lock: (w, h) =>
    stroked(`M8 16V11a7 7 0 0 1 14 0V16`, ink[900], 7) +
    stroked(`M8 16V11a7 7 0 0 1 14 0V16`, gold[100], 3) +
    rect(3, 14, w - 6, h - 17, gold[300], 4, ring(ink[900], 2.4)) +
    circle(w / 2, h - 12, 2.8, ink[900]) +
    stroked(`M${w / 2} ${h - 12}v4`, ink[900], 2.6),
  cardFrameOff: cardFrame('#9B968B'),

  headFrame: headFrame(gold[300]),
  nameGround: (w, h) => rect(0, 0, w, h, ink[900], h / 2, 'opacity=".55"'),
  levelTag: (w, h) => rect(0, 0, w, h, lacquer[900], h / 2, ring(gold[300], 2)),

  redDot: (w) => redDot(w / 2, 13),
  redDotNum: (w) => redDot(w / 2, 13, false),
  sealMark: (w, h) => sealMark(w / 2, h / 2),
  doneMark: (w, h) =>
    at(
      w / 2,
      h / 2,
      stroked(stamp(w, h, 'done'), seal[500], 4) + stroked(stamp(w - 12, h - 12, 'done1'), seal[500], 1.4),
    ),
  headingStroke: heading,
  star: (w) => star(w / 2, w / 2 + 1, w / 2 - 1.6),
  starOff: (w) => star(w / 2, w / 2 + 1, w / 2 - 1.6, starOff),
  elementAll: (w) => circle(w / 2, w / 2, w / 2 - 2, seal[500], ring(paper[50], 3)),
  markPicked: (w) =>
    circle(w / 2, w / 2, w / 2 + 2, 'none', ring(seal[500], 5)) +
    circle(w / 2, w / 2, w / 2 - 2, 'none', ring(paper[50], 3.4)),
  stepOn: step(seal[500]),
  stepOff: step('#A0978A'),
  footShadow: (w, h) => oval(w / 2, h / 2, w / 2 - 1, h / 2 - 1, ink[900], 'opacity=".2"'),

  disc: (w) => circle(w / 2, w / 2, w / 2, wash([0, '#D2452B'], [1, seal[500]])),
  discHalo: halo,
  spark: (w) =>
    circle(w / 2, w / 2, w / 2, glow([0, '#FFF6D8', 1], [0.35, gold[300], 0.75], [1, gold[300], 0])) +
    circle(w / 2, w / 2, w / 7, '#FFFDF0'),

  ...wareSkins,

  barBg: barGround,
  barFill: orange,
  barFillGreen: green,
  barFillRed: red,
  barBgSmall: barGround,
  barFillSmall: orange,
  barFillSmallGreen: green,
  barFillSmallRed: red,
  ringBg: (w) =>
    circle(w / 2, w / 2, w / 2 - 9, 'none', ring(gold[500], 17)) +
    circle(w / 2, w / 2, w / 2 - 9, 'none', ring(lacquer[900], 13.5)),
  ringFill: (w) => circle(w / 2, w / 2, w / 2 - 9, 'none', ring(wash([0, '#F0A24A'], [1, '#DB5A2A']), 9.5)),
  resourceBar: (w, h) => rect(0, 0, w, h, ink[900], h / 2, `opacity=".78" ${ring(gold[500], 1.5)}`),

  ...rankSkins,

  input: (w, h) =>
    shape(bitten(0, 0, w, h, 8), paper[50], ring(paper.line, 2)) + stroked(`M9 3H${w - 9}`, paper[300], 2.4),
  check: box,
  checkOn: (w, h) => box(w, h) + stroked(`M5 ${h / 2}L12 ${h - 7}L${w - 4} 5`, seal[500], 4.5),
  sliderBar: barGround,
  sliderKnob: (w) =>
    circle(w / 2, w / 2 + 2, w / 2 - 3, ink[900], 'opacity=".4"') +
    circle(w / 2, w / 2, w / 2 - 4, warm, ring(gold[300], 3)) +
    circle(w / 2, w / 2, 6, jade[300], ring(ink[900], 1.6)),
  comboArrow: (w, h) =>
    shape(`M3 3H${w - 3}L${w / 2} ${h - 2}Z`, seal[500], `${ring(seal[500], 3)} stroke-linejoin="round"`),
};
quality.forEach(({ line: color, deep }, i) => {
  Object.assign(draws, {
    [`cell${i}`]: cell(i),
    [`cardFrame${i}`]: cardFrame(color),
    [`headFrame${i}`]: headFrame(color),
    [`qualityMark${i}`]: (w: number) => circle(w / 2, w / 2, w / 2 - 2, deep, ring(color, 3)),
  });
});
for (const e of elements) {
  const { deep, color } = element[e];
  const name = `element${e[0].toUpperCase()}${e.slice(1)}` as SkinName;
  draws[name] = (w) => circle(w / 2, w / 2, w / 2 - 2, deep, ring(color, 3));
}

/** Lacquer across the stage, with gold lines on the side that meets the picture: here the upper one. */
function lacquerBar(w: number, h: number): string {
  return (
    rect(0, 0, w, h, dark) + rect(0, 0, w, 4, ink[900]) + rect(0, 5, w, 2, gold[500]) + rect(0, 10.5, w, 1, gold[700])
  );
}

/** The skin's shape at any size, without the margin. */
export const skinAt = (name: SkinName, w: number, h: number) => draws[name]?.(w, h) ?? '';

/** The skin with its margin, or null when nothing of that name is drawn. */
export function skin(name: string): Drawing | null {
  const draw = draws[name as SkinName];
  const { width, height, bleed }: Skin = skins[name as SkinName] ?? {};
  if (!draw || !bleed) return null;
  const [top, right, bottom, left] = bleed;
  return { width, height, body: at(left, top, draw(width - left - right, height - top - bottom)) };
}
