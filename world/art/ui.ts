/** The parts that every screen is made of. x and y are the top left corner unless a comment says otherwise. */
import {
  at,
  between,
  circle,
  clipped,
  line,
  type Point,
  polygon,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from './draw';
import { hero } from './hero';
import { type ObjectName, object } from './icon';
import {
  type Element,
  element,
  gold,
  ink,
  lacquer,
  onDark,
  onPaper,
  paper,
  type Quality,
  quality,
  seal,
  size,
} from './tokens';

/** A rectangle whose corners are bitten inwards: the outline of all panels, rows and cells. */
export const bitten = (x: number, y: number, w: number, h: number, c: number) =>
  `M${x + c} ${y}H${x + w - c}A${c} ${c} 0 0 0 ${x + w} ${y + c}V${y + h - c}A${c} ${c} 0 0 0 ${x + w - c} ${y + h}H${x + c}A${c} ${c} 0 0 0 ${x} ${y + h - c}V${y + c}A${c} ${c} 0 0 0 ${x + c} ${y}Z`;

/** Paper sheet with a thin double frame and a faint ridge at the foot. */
export function panel(
  x: number,
  y: number,
  w: number,
  h: number,
  o: { ridge?: boolean; seed?: number | string } = {},
): string {
  const r = random('paper' + (o.seed ?? w + h)),
    fibres = Array.from({ length: Math.round((w * h) / 9000) }, () => {
      const a = between(r, x + 20, x + w - 40),
        b = between(r, y + 20, y + h - 20);
      return `M${a.toFixed(0)} ${b.toFixed(0)}q${between(r, 4, 14).toFixed(0)} ${between(r, -5, 5).toFixed(0)} ${between(r, 12, 26).toFixed(0)} ${between(r, -4, 4).toFixed(0)}`;
    }).join('');
  const inner = bitten(x + 9, y + 9, w - 18, h - 18, 13);
  let ridge = '';
  if (o.ridge !== false && h > 300)
    for (const [lift, alpha] of [
      [0.2, 0.1],
      [0.12, 0.13],
    ]) {
      const p: Point[] = [];
      for (let i = 0; i <= 14; i++)
        p.push([x + (i / 14) * w, y + h - 10 - between(r, 0.2, 1) * Math.min(h, 700) * lift]);
      ridge += shape(
        line(p) + `V${y + h}H${x}Z`,
        wash([
          [0, '#3C5A62', alpha],
          [1, '#3C5A62', 0],
        ]),
      );
    }
  return (
    shape(bitten(x, y + 7, w, h, 18), ink[900], 'opacity=".35"') +
    shape(
      bitten(x, y, w, h, 18),
      wash([
        [0, paper[50]],
        [0.5, paper[100]],
        [1, paper[200]],
      ]),
      `stroke="${lacquer[700]}" stroke-width="3"`,
    ) +
    clipped(inner, ridge) +
    stroked(fibres, paper.line, 0.9, 'opacity=".16"') +
    stroked(inner, paper.line, 1.5) +
    [
      [x + 5, y + 5],
      [x + w - 5, y + 5],
      [x + 5, y + h - 5],
      [x + w - 5, y + h - 5],
    ]
      .map(([a, b]) => circle(a, b, 4.5, gold[500], `stroke="${lacquer[900]}" stroke-width="1.5"`))
      .join('')
  );
}
/** Sunk area inside a panel, for lists and grids. */
export const well = (x: number, y: number, w: number, h: number) =>
  shape(bitten(x, y, w, h, 10), '#C8B284', 'opacity=".38"') +
  stroked(bitten(x, y, w, h, 10), paper.line, 1.5, 'opacity=".8"');
/** Dark see-through ground for text on pictures. */
export const veil = (x: number, y: number, w: number, h: number, alpha = 0.72) =>
  shape(bitten(x, y, w, h, 9), ink[900], `opacity="${alpha}"`) +
  stroked(bitten(x + 4, y + 4, w - 8, h - 8, 7), gold[300], 1, 'opacity=".45"');

/** Lacquer board for facts that belong to the picture behind it. */
export const board = (x: number, y: number, w: number, h: number) =>
  shape(bitten(x, y + 6, w, h, 14), ink[900], 'opacity=".35"') +
  shape(
    bitten(x, y, w, h, 14),
    wash([
      [0, lacquer[700]],
      [1, lacquer[900]],
    ]),
    `stroke="${ink[900]}" stroke-width="3"`,
  ) +
  stroked(bitten(x + 7, y + 7, w - 14, h - 14, 11), gold[500], 1.5);
/** Lacquer board across the stage. Gold lines on the side that meets the picture. */
export function lacquerBar(y: number, h: number, w = 720, side: 'top' | 'bottom' = 'bottom'): string {
  const e = side === 'bottom' ? y : y + h,
    s = side === 'bottom' ? 1 : -1;
  return (
    rect(
      0,
      y,
      w,
      h,
      wash([
        [0, lacquer[700]],
        [1, lacquer[900]],
      ]),
    ) +
    rect(0, e - (s < 0 ? 4 : 0), w, 4, ink[900]) +
    stroked(`M0 ${e + s * 6}H${w}`, gold[500], 2) +
    stroked(`M0 ${e + s * 11}H${w}`, gold[700], 1)
  );
}

/** A square seal with one character: the mark of a module. x, y is its centre. */
export const sealMark = (x: number, y: number, glyph: string, s = 40) =>
  at(
    x,
    y,
    shape(stamp(s, s, 'mark' + glyph), seal[500]) +
      stroked(stamp(s - 7, s - 7, 'm' + glyph), '#F7D9C6', 1.6) +
      text(0, 0.5, glyph, { size: s * 0.56, align: 'middle', color: paper[50] }),
    1,
    -3,
  );
/** A stamped outline: straight, but pressed by hand. Centred on (0, 0). */
function stamp(w: number, h: number, seed: string): string {
  const r = random(seed),
    c = 5,
    p: Point[] = [],
    side = (x0: number, y0: number, x1: number, y1: number) => {
      const n = Math.max(2, Math.round(Math.hypot(x1 - x0, y1 - y0) / 26));
      for (let i = 0; i <= n; i++)
        p.push([
          x0 + ((x1 - x0) * i) / n + (x0 === x1 ? between(r, -1, 1) : 0),
          y0 + ((y1 - y0) * i) / n + (y0 === y1 ? between(r, -1, 1) : 0),
        ]);
    };
  const a = w / 2,
    b = h / 2;
  side(-a + c, -b, a - c, -b);
  side(a, -b + c, a, b - c);
  side(a - c, b, -a + c, b);
  side(-a, b - c, -a, -b + c);
  return polygon(p);
}
/** Outlined stamp for things that are done, set a little askew over its row. x, y is the centre. */
export const doneMark = (x: number, y: number, label = '已領取') => {
  const w = label.length * 27 + 26;
  return at(
    x,
    y,
    stroked(stamp(w, 48, label), seal[500], 4) +
      stroked(stamp(w - 12, 36, label + 1), seal[500], 1.4) +
      text(0, 0, label, { size: 25, align: 'middle', color: seal[500], gap: 1 }),
    1,
    -7,
  );
};

/** Popup title: lacquer board that hangs over the top edge of the panel. x is the middle, y the middle of the board. */
export function popupTitle(x: number, y: number, title: string, mark: string): string {
  const w = Math.max(260, title.length * 44 + 150);
  return (
    shape(bitten(x - w / 2, y - 33, w, 70, 14), ink[900], 'opacity=".4"') +
    shape(
      bitten(x - w / 2, y - 36, w, 70, 14),
      wash([
        [0, lacquer[500]],
        [1, lacquer[900]],
      ]),
      `stroke="${ink[900]}" stroke-width="3"`,
    ) +
    stroked(bitten(x - w / 2 + 7, y - 29, w - 14, 56, 11), gold[300], 1.8) +
    text(x - 16, y - 1, title, { size: size.title - 2, align: 'middle', color: gold[100], gap: 4 }) +
    sealMark(x + title.length * 21 + 16, y + 5, mark, 32)
  );
}
/** Small heading inside a panel: characters between two tapering strokes. */
export function heading(x: number, y: number, title: string, color: string = onPaper.text): string {
  const half = title.length * 14 + 16;
  return (
    text(x, y, title, { size: 26, align: 'middle', color, gap: 2 }) +
    [-1, 1]
      .map(
        (s) =>
          shape(
            ribbon(
              [
                [x + s * half, y],
                [x + s * (half + 40), y + 1],
                [x + s * (half + 110), y],
              ],
              [6, 3, 0.5],
            ),
            seal[500],
          ) + circle(x + s * (half - 5), y, 3, seal[500]),
      )
      .join('')
  );
}

export type ButtonKind = 'primary' | 'secondary' | 'disabled';
/** Primary is a seal pressed on the page, secondary an ink block. One primary button per screen. */
export function button(
  x: number,
  y: number,
  label: string,
  o: { kind?: ButtonKind; w?: number; h?: number; dot?: boolean; size?: number } = {},
): string {
  const w = o.w ?? 220,
    h = o.h ?? 76,
    kind = o.kind ?? 'primary',
    small = h < 60;
  const [top, low, under, frame, label1] = {
    primary: ['#D9452C', seal[500], seal[700], '#F9D8C4', '#FFF6E2'],
    secondary: ['#45566A', '#2C3849', '#171D29', '#C9B487', '#F7ECD2'],
    disabled: ['#9C9384', '#857C6E', '#5F584D', '#CFC6B4', '#FCF6E8'],
  }[kind];
  const r = random(label + w),
    chips =
      kind === 'primary'
        ? Array.from({ length: 7 }, () =>
            circle(
              between(r, -w / 2 + 8, w / 2 - 8),
              (r() < 0.5 ? -1 : 1) * (h / 2 - between(r, 1, 5)),
              between(r, 0.8, 2),
              under,
              'opacity=".8"',
            ),
          ).join('')
        : '';
  return at(
    x + w / 2,
    y + h / 2,
    at(0, small ? 4 : 6, shape(stamp(w, h, label + w), under, `stroke="${ink[900]}" stroke-width="2"`)) +
      shape(
        stamp(w, h, label + w),
        wash([
          [0, top],
          [1, low],
        ]),
        `stroke="${under}" stroke-width="1.5"`,
      ) +
      stroked(bitten(-w / 2 + 7, -h / 2 + 7, w - 14, h - 14, small ? 5 : 8), frame, 1.8, 'opacity=".75"') +
      chips +
      text(0, 0, label, {
        size: o.size ?? (small ? 23 : size.button + 2),
        align: 'middle',
        color: label1,
        gap: small ? 1 : 3,
      }) +
      (o.dot ? redDot(w / 2 - 4, -h / 2 + 4) : ''),
  );
}
export const smallButton = (
  x: number,
  y: number,
  label: string,
  o: { kind?: ButtonKind; w?: number; dot?: boolean } = {},
) => button(x, y, label, { w: 116, h: 50, ...o });
/** x, y is the centre. */
export const redDot = (x: number, y: number, count?: number) =>
  circle(x, y + 1.5, 12, ink[900], 'opacity=".4"') +
  circle(x, y, 11, '#F03A22', `stroke="#FFF6E2" stroke-width="3"`) +
  (count ? text(x, y, count, { size: 16, align: 'middle', color: '#FFF' }) : circle(x - 3, y - 3.5, 2.6, '#FFC2B2'));
export const closeButton = (x: number, y: number) =>
  at(
    x,
    y,
    circle(0, 3, 30, ink[900], 'opacity=".4"') +
      circle(
        0,
        0,
        29,
        wash([
          [0, lacquer[500]],
          [1, lacquer[900]],
        ]),
        `stroke="${gold[300]}" stroke-width="3"`,
      ) +
      shape(
        ribbon(
          [
            [-12, -11],
            [0, 1],
            [13, 12],
          ],
          [2, 8, 3],
        ) +
          ribbon(
            [
              [12, -12],
              [1, 0],
              [-12, 12],
            ],
            [3, 8, 2],
          ),
        gold[100],
      ),
  );
export const backButton = (x: number, y: number) =>
  at(
    x,
    y,
    circle(
      0,
      0,
      37,
      wash([
        [0, lacquer[500]],
        [1, lacquer[900]],
      ]),
      `stroke="${gold[300]}" stroke-width="3"`,
    ) + shape('M-20 1L0 -17L-1 -6Q17 -6 19 13Q11 5 -1 7L0 18Z', gold[100]),
  );

/** Text tabs: paper slips that hang from a board; the open one is the page itself. */
export function tabs(
  x: number,
  y: number,
  labels: string[],
  open: number,
  o: { w?: number; dots?: number[] } = {},
): string {
  const w = o.w ?? 140;
  return labels
    .map((l, i) => {
      const on = i === open,
        a = x + i * (w + 6),
        h = on ? 62 : 52,
        d = `M${a} ${y + 62}V${y + 62 - h + 12}A12 12 0 0 0 ${a + 12} ${y + 62 - h}H${a + w - 12}A12 12 0 0 0 ${a + w} ${y + 62 - h + 12}V${y + 62}Z`;
      return (
        shape(
          d,
          on
            ? paper[50]
            : wash([
                [0, lacquer[500]],
                [1, lacquer[700]],
              ]),
          `stroke="${on ? lacquer[700] : ink[900]}" stroke-width="2.5"`,
        ) +
        text(a + w / 2, y + 62 - h / 2 + 1, l, {
          size: on ? 27 : 24,
          align: 'middle',
          color: on ? seal[500] : '#DDC798',
        }) +
        (on ? rect(a + w / 2 - 18, y + 62 - 9, 36, 4, seal[500], 2) : '') +
        (o.dots?.includes(i) ? redDot(a + w - 8, y + 62 - h + 6) : '')
      );
    })
    .join('');
}
/** Feature tabs for the foot of full screens: an object and its name, 88 wide. */
export const featureTab = (x: number, y: number, icon: ObjectName, label: string, on = false, dot = false) =>
  (on
    ? shape(
        bitten(x, y - 14, 88, 102, 10),
        wash([
          [0, paper[50]],
          [1, paper[200]],
        ]),
        `stroke="${gold[300]}" stroke-width="2.5"`,
      )
    : '') +
  object(icon, x + 44, y + (on ? 26 : 32), on ? 0.92 : 0.78) +
  text(x + 44, y + 73, label, {
    size: 21,
    align: 'middle',
    color: on ? seal[700] : '#EBD9AE',
    rim: on ? undefined : lacquer[900],
  }) +
  (dot ? redDot(x + 76, y + (on ? -2 : 8)) : '');

const diamond = (x: number, y: number, r: number) =>
  polygon([
    [x, y - r],
    [x + r, y],
    [x, y + r],
    [x - r, y],
  ]);
/** Item cell, 100 by default. The notches at the foot count the grade. */
export function itemCell(
  x: number,
  y: number,
  q: Quality,
  icon: ObjectName | null,
  count?: number | string,
  o: { s?: number; dot?: boolean; picked?: boolean; level?: string } = {},
): string {
  const s = o.s ?? 100,
    c = quality[q],
    k = s / 100;
  const pips = Array.from({ length: c.pips }, (_, i) =>
    shape(diamond(50 + (i - (c.pips - 1) / 2) * 11.5, 97, 5.6), '#FFF3D2', `stroke="${c.deep}" stroke-width="2"`),
  ).join('');
  return at(
    x,
    y,
    shape(bitten(0, 3, 100, 100, 10), ink[900], 'opacity=".35"') +
      shape(bitten(0, 0, 100, 100, 10), c.deep, `stroke="${ink[900]}" stroke-width="2"`) +
      circle(
        50,
        48,
        44,
        wash(
          [
            [0, c.line, 0.75],
            [1, c.line, 0],
          ],
          'out',
        ),
      ) +
      stroked(bitten(4, 4, 92, 92, 8), c.line, q === 'gold' ? 5 : 4) +
      (q === 'gold' || q === 'red' ? stroked(bitten(10, 10, 80, 80, 7), c.line, 1.4, 'opacity=".7"') : '') +
      (icon ? object(icon, 50, 47, 1.08) : '') +
      pips +
      (o.level
        ? rect(6, 6, 14 + o.level.length * 11, 24, ink[900], 3, 'opacity=".8"') +
          text(13, 18, o.level, { size: 18, color: onDark.text })
        : '') +
      (count !== undefined
        ? text(90, 80, count, { size: 22, align: 'end', color: '#FFF', rim: ink[900], rimWidth: 5 })
        : '') +
      (o.picked
        ? stroked(bitten(-4, -4, 108, 108, 12), seal[500], 5) +
          circle(92, 8, 15, seal[500], 'stroke="#FFF6E2" stroke-width="2.5"') +
          stroked('M85 8L90 13L99 3', '#FFF', 4)
        : '') +
      (o.dot ? redDot(94, 6) : ''),
    k,
  );
}

/** Bar with round ends, as the mist. */
export function bar(
  x: number,
  y: number,
  w: number,
  value: number,
  o: { h?: number; color?: [string, string]; label?: string } = {},
): string {
  const h = o.h ?? 26,
    [a, b] = o.color ?? ['#F0A24A', seal[500]],
    fill = Math.max(h - 6, (w - 6) * Math.min(1, value));
  return (
    rect(x, y, w, h, lacquer[900], h / 2, `stroke="${gold[500]}" stroke-width="2"`) +
    (value > 0
      ? rect(
          x + 3,
          y + 3,
          fill,
          h - 6,
          wash([
            [0, a],
            [1, b],
          ]),
          (h - 6) / 2,
        ) + (h > 14 ? rect(x + h / 2, y + 5, Math.max(0, fill - h), 3, '#FFF', 1.5, 'opacity=".35"') : '')
      : '') +
    (o.label
      ? text(x + w / 2, y + h / 2, o.label, {
          size: Math.max(18, Math.min(20, h - 5)),
          align: 'middle',
          color: '#FFF6E2',
          rim: lacquer[900],
          rimWidth: 4,
        })
      : '')
  );
}

export const star = (x: number, y: number, r: number, on = true) =>
  shape(
    polygon(
      Array.from({ length: 10 }, (_, i) => [
        x + Math.sin((i * Math.PI) / 5) * (i % 2 ? r * 0.48 : r),
        y - Math.cos((i * Math.PI) / 5) * (i % 2 ? r * 0.48 : r),
      ]),
    ),
    on ? '#FFD65A' : '#7B7368',
    `stroke="${ink[900]}" stroke-width="${r / 5}" stroke-linejoin="round"`,
  );
export const stars = (x: number, y: number, on: number, all = 5, r = 9) =>
  Array.from({ length: all }, (_, i) => star(x + (i - (all - 1) / 2) * r * 1.9, y, r, i < on)).join('');
export const elementMark = (x: number, y: number, e: Element, r = 17) =>
  circle(x, y, r, element[e].deep, `stroke="${element[e].color}" stroke-width="2.5"`) +
  text(x, y, element[e].name, { size: r * 1.2, align: 'middle', color: '#FFF6E2' });

/** Round portrait; x, y is the centre. */
export function avatar(
  x: number,
  y: number,
  r: number,
  id: string | number,
  o: { frame?: string; level?: number; body?: string } = {},
): string {
  return (
    circle(x, y + 3, r + 6, ink[900], 'opacity=".35"') +
    clipped(
      `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`,
      circle(
        x,
        y,
        r,
        wash([
          [0, '#C9D3C8'],
          [1, '#EADBBB'],
        ]),
      ) +
        circle(x + r * 0.35, y - r * 0.2, r * 0.62, seal[500], 'opacity=".8"') +
        (o.body ?? at(x - r * 0.08, y + r * 4.52, hero(id), r / 36.5)),
    ) +
    circle(x, y, r + 2, 'none', `stroke="${ink[900]}" stroke-width="7"`) +
    circle(x, y, r + 2, 'none', `stroke="${o.frame ?? gold[300]}" stroke-width="3.5"`) +
    (o.level
      ? rect(x + r * 0.2, y + r - 14, 40, 24, lacquer[900], 12, `stroke="${gold[300]}" stroke-width="2"`) +
        text(x + r * 0.2 + 20, y + r - 2, o.level, { size: 18, align: 'middle', color: onDark.text })
      : '')
  );
}

/** One line of a list. Everything on it is centred on its middle line. */
export const row = (x: number, y: number, w: number, h: number, mine = false) =>
  shape(
    bitten(x, y, w, h, 9),
    mine ? '#F6E0A8' : paper[50],
    `stroke="${mine ? gold[500] : paper.line}" stroke-width="${mine ? 2.5 : 1.5}"`,
  ) + rect(x + 1, y + 14, 4, h - 28, mine ? seal[500] : paper[300]);

/** Roster card, 166 by 284. */
export function heroCard(
  x: number,
  y: number,
  id: string | number,
  name: string,
  q: Quality,
  e: Element,
  o: { level?: number; stars?: number; dot?: boolean; owned?: boolean; pieces?: [number, number] } = {},
): string {
  const c = quality[q],
    w = 166,
    h = 284,
    owned = o.owned !== false;
  const ridge = (lift: number, seed: string) => {
    const r = random(seed + id),
      p: Point[] = [];
    for (let i = 0; i <= 8; i++) p.push([(i / 8) * w, lift - between(r, 0, 44)]);
    return line(p) + `V${h}H0Z`;
  };
  const picture =
    rect(
      0,
      0,
      w,
      h,
      wash([
        [0, '#EFE5CB'],
        [0.7, '#D9CAA4'],
      ]),
    ) +
    rect(0, 0, w, h, c.line, 0, 'opacity=".22"') +
    circle(
      96,
      96,
      60,
      wash([
        [0, c.line],
        [1, c.deep],
      ]),
    ) +
    shape(ridge(176, 'far'), c.deep, 'opacity=".3"') +
    shape(ridge(214, 'near'), c.deep, 'opacity=".5"') +
    at(72, 372, hero(id), 1.62) +
    rect(
      0,
      170,
      w,
      114,
      wash([
        [0, c.deep, 0],
        [0.42, c.deep, 0.94],
        [1, ink[900]],
      ]),
    );
  return at(
    x,
    y,
    shape(bitten(0, 5, w, h, 13), ink[900], 'opacity=".4"') +
      clipped(
        bitten(0, 0, w, h, 13),
        owned ? picture : `<g style="filter:saturate(.12) brightness(.82)">${picture}</g>`,
      ) +
      stroked(bitten(1.5, 1.5, w - 3, h - 3, 12), ink[900], 6) +
      stroked(bitten(2.5, 2.5, w - 5, h - 5, 12), owned ? c.line : '#9B968B', 3.6) +
      elementMark(25, 27, e, 16) +
      (o.level
        ? text(152, 24, `${o.level}級`, { size: 21, align: 'end', color: '#FFF', rim: ink[900], rimWidth: 5 })
        : '') +
      text(w / 2, 229, name, { size: 27, align: 'middle', color: owned ? '#FFF6E2' : '#D5CCB9', gap: 2 }) +
      (owned
        ? stars(w / 2, 260, o.stars ?? 3, 5, 9.5)
        : bar(16, 248, w - 32, (o.pieces?.[0] ?? 0) / (o.pieces?.[1] ?? 1), { h: 22, label: o.pieces?.join('/') })) +
      (o.dot ? redDot(w - 8, 8) : ''),
  );
}

/** Short message over a scene: ink with round ends. x, y is the centre. */
export const toast = (x: number, y: number, value: string) => {
  const w = value.length * 25 + 80;
  return (
    rect(
      x - w / 2,
      y - 29,
      w,
      58,
      wash(
        [
          [0, ink[900], 0.2],
          [0.2, ink[900], 0.9],
          [0.8, ink[900], 0.9],
          [1, ink[900], 0.2],
        ],
        'right',
      ),
      29,
    ) +
    stroked(
      `M${x - w / 2 + 40} ${y - 25}H${x + w / 2 - 40}M${x - w / 2 + 40} ${y + 25}H${x + w / 2 - 40}`,
      gold[500],
      1.4,
    ) +
    text(x, y, value, { size: 25, align: 'middle', color: onDark.text })
  );
};
/** Speech over a figure; x, y is the tip of the tail. */
export const bubble = (x: number, y: number, rows: string[]) => {
  const w = Math.max(...rows.map((t) => t.length)) * 22 + 40,
    h = rows.length * 32 + 22;
  return (
    shape(bitten(x - w / 2, y - h - 16, w, h, 9), paper[50], `stroke="${lacquer[700]}" stroke-width="2.5"`) +
    shape(
      `M${x - 10} ${y - 17.5}L${x} ${y}L${x + 12} ${y - 17.5}Z`,
      paper[50],
      `stroke="${lacquer[700]}" stroke-width="2.5"`,
    ) +
    rect(x - 10, y - 21, 22, 5, paper[50]) +
    rows.map((t, i) => text(x, y - h + 11 + i * 32, t, { size: 22, align: 'middle', color: onPaper.text })).join('')
  );
};
