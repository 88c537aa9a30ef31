/**
 * The gu that have names: insects cut from dark paper, seen from above, with their feet at (0, 0), about 170 high and wide.
 * They have an ink line and a pale cut edge, as people do.
 */
import { at, blob, circle, glow, oval, pts, ribbon, shape, stroked, wash } from './draw';
import { gold, ink, paper, seal } from './tokens';

const LINE = ink[900];
const twice = (markup: string) => markup + at(0, 0, markup, '-1 1');
const round = (points: string) => blob(pts(points));
const band = (points: string, ...widths: number[]) => ribbon(pts(points), widths);
const mirrored = (points: string) => points.replace(/(^|, )(-?)/g, (_, before, minus) => before + (minus ? '' : '-'));
const many = (length: number, make: (i: number) => string) => Array.from({ length }, (_, i) => make(i)).join('');

/** A piece of the body: its outline and its colour. */
type Piece = [d: string, fill: string];
const pair = (points: string, fill: string, draw = round): Piece[] => [
  [draw(points), fill],
  [draw(mirrored(points)), fill],
];

interface Limbs {
  /** Legs and feelers of the right half, which the left one mirrors. */
  half?: string;
  whole?: string;
}

/** `light`: the halo that it stands in. Texts among the parts are marks that lie on what came before. */
function insect(light: string, { half, whole = '' }: Limbs, ...parts: (Piece | string)[]): string {
  const limbs = (color: string, width: number) =>
    (half ? twice(stroked(half, color, width)) : '') + stroked(whole, color, width);
  const pieces = parts.filter((part) => typeof part !== 'string');
  const edge = `stroke="${paper[50]}" stroke-width="8" stroke-linejoin="round"`;
  const cut = ([d, fill]: Piece) => shape(d, fill, `stroke="${LINE}" stroke-width="2.4" stroke-linejoin="round"`);
  return (
    circle(0, -86, 94, glow([0.25, light, 0.4], [1, light, 0])) +
    limbs(paper[50], 10) +
    pieces.map(([d]) => shape(d, paper[50], edge)).join('') +
    limbs(LINE, 4) +
    parts.map((part) => (typeof part === 'string' ? part : cut(part))).join('')
  );
}

/** Three pairs of legs around a body whose middle is at the given height. */
const legs = (y: number, out = 1) =>
  `M14 ${y - 16}q${22 * out} -16 ${34 * out} -6l${12 * out} -16M18 ${y}h${34 * out}l${16 * out} 8M14 ${y + 16}q${24 * out} 6 ${32 * out} 24l${14 * out} 8`;
const feelers = (y: number, reach = 1) => `M6 ${y}q${8 * reach} ${-18 * reach} ${20 * reach} ${-20 * reach}q8 0 7 8`;
const eyes = (apart: number, y: number, size = 5) =>
  twice(
    circle(apart, y, size, gold[100], `stroke="${LINE}" stroke-width="1.6"`) +
      circle(apart + 0.6, y + 0.6, size * 0.5, LINE) +
      circle(apart - size * 0.3, y - size * 0.36, size * 0.24, '#FFFFFF'),
  );
const flick = (x: number, y: number) =>
  twice(shape(band(`${x} ${y}, ${x + 5} ${y - 2}, ${x + 10} ${y - 7}`, 0.5, 3.4, 0.5), seal[500]));
const shine = (d: string, width = 3) => stroked(d, '#FFFFFF', width, 'opacity=".45"');

const FLAME = 'M0 -26C3 -14 14 -10 13 2C12 16 -12 16 -13 2C-13 -5 -8 -7 -7 -14C-3 -11 -2 -18 0 -26Z';
const flame = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    circle(0, -2, 26, glow([0, '#FFD978', 0.9], [1, '#FFD978', 0])) +
      shape(FLAME, wash([0, '#F2573F'], [1, '#FFB53C'])) +
      at(0, 5, shape(FLAME, '#FFFBEA'), 0.48),
    size,
  );

function firefly(): string {
  const wing = wash([0, '#3E7C79'], [1, '#173F45']);
  return insect(
    '#E8F27A',
    { half: legs(-92) + feelers(-146) },
    ...pair('8 -112, 44 -104, 62 -66, 50 -30, 26 -44', '#BFE3D0'),
    [round('0 -100, 24 -84, 28 -46, 14 -8, -14 -8, -28 -46, -24 -84'), wash([0, '#2B5550'], [1, '#16302F'])],
    circle(0, -34, 46, glow([0, '#F8FF9A', 0.95], [0.4, '#E6F26A', 0.5], [1, '#E6F26A', 0])) +
      shape(round('0 -62, 20 -52, 22 -36, 10 -12, -10 -12, -22 -36, -20 -52'), wash([0, '#FFFDD0'], [1, '#C9D94A'])) +
      stroked('M-19 -46Q0 -38 19 -46M-18 -30Q0 -22 18 -30', '#8FA02E', 2),
    ...pair('3 -116, 30 -108, 42 -74, 36 -46, 14 -74', wing),
    twice(shine('M24 -100Q34 -84 32 -64') + circle(22, -84, 3.4, gold[300])),
    [round('0 -134, 24 -124, 26 -108, 0 -98, -26 -108, -24 -124'), wash([0, '#C5533B'], [1, '#7C2418'])],
    shine('M-16 -122Q0 -130 14 -124'),
    [round('0 -152, 15 -145, 15 -131, 0 -126, -15 -131, -15 -145'), '#20383A'],
    eyes(8, -140, 4.6),
  );
}

function gilded(): string {
  const shell = wash([0, '#FFE59A'], [0.5, '#DDA83F'], [1, '#8A5A18']);
  const cloud = 'M12 -76q14 -8 16 4q12 -2 8 10q-10 6 -20 0M14 -46q10 -8 14 2q8 2 4 9';
  return insect(
    '#FFD978',
    { half: legs(-72) + feelers(-140) },
    ...pair('0 -112, 34 -106, 50 -70, 42 -30, 16 -6, 0 -2', shell),
    twice(
      stroked(cloud, '#8A5A18', 2.4) +
        circle(20, -26, 4, seal[500], `stroke="${gold[700]}" stroke-width="1.4"`) +
        shine('M38 -84Q44 -64 38 -42', 4),
    ) + stroked('M0 -110V-4', LINE, 2.4),
    [round('0 -132, 32 -122, 40 -100, 0 -92, -40 -100, -32 -122'), wash([0, '#7C3A1E'], [1, '#43190F'])],
    stroked('M-28 -108Q0 -98 28 -108', gold[300], 2.4) + circle(0, -114, 5, gold[300], `stroke="${gold[700]}"`),
    [round('0 -152, 18 -145, 18 -128, 0 -122, -18 -128, -18 -145'), '#43190F'],
    eyes(9, -138) + flick(14, -142),
  );
}

function mountain(): string {
  const stone = wash([0, '#CFE3D2'], [1, '#4F7F70']);
  const pine = (x: number, y: number, size: number) =>
    at(x, y, shape('M0 -20L8 -8H4L11 2H-11L-4 -8H-8Z', '#1F4F40', `stroke="${LINE}" stroke-width="1.4"`), size);
  return insect(
    '#A9C9B8',
    { half: legs(-62, 1.1) },
    ...pair('0 -118, 40 -104, 60 -58, 46 -18, 18 -4, 0 -2', wash([0, '#4E6A63'], [1, '#1E2F2E'])),
    twice(shine('M46 -66Q50 -46 42 -28', 4) + stroked('M16 -16q12 -2 20 -14', gold[500], 2)),
    ['M-50 -40L-34 -70L-24 -62L-2 -112L16 -78L26 -88L52 -40Q0 -24 -50 -40Z', stone],
    shape('M-11 -91L-2 -112L9 -91L4 -86L-1 -91L-5 -84Z', '#FFFFFF') +
      stroked('M-2 -84L-10 -56M12 -74L20 -52M-28 -58L-32 -48', '#3F6B5E', 2) +
      pine(-26, -46, 1) +
      pine(30, -48, 1.1) +
      pine(18, -42, 0.8) +
      shape(
        'M-50 -40q2 -12 14 -10q4 -12 18 -8q10 -8 20 2q12 -6 18 4q14 -4 20 8q6 6 -2 10H-44q-10 -2 -6 -6Z',
        paper[50],
        'opacity=".92"',
      ),
    [band('0 -134, 0 -148, 10 -160, 26 -164', 14, 10, 7, 2), '#2A2220'],
    [round('0 -148, 20 -140, 22 -122, 0 -114, -22 -122, -20 -140'), '#3A4F4A'],
    eyes(10, -130) + flick(15, -134),
  );
}

function leaf(): string {
  const green = wash([0, '#C6DE86'], [1, '#4C8A4E']);
  const vein = 'M8 -92Q42 -108 72 -122M30 -101L34 -118M46 -107L54 -122M30 -101L46 -92M46 -107L62 -104';
  return insect(
    '#BFE08A',
    { half: feelers(-120) },
    ...pair('4 -84, 30 -78, 58 -50, 52 -20, 34 -12, 12 -40', wash([0, '#A9CC6E'], [1, '#356B42'])),
    ...pair('4 -90, 28 -122, 66 -142, 86 -134, 74 -98, 40 -78', green),
    twice(
      stroked(vein, '#2C5B36', 2) +
        stroked('M10 -74Q30 -58 42 -28M24 -62L40 -60M32 -50L46 -44', '#2C5B36', 1.8) +
        shape(round('60 -116, 68 -118, 68 -110, 61 -109'), '#C98A3C') +
        shine('M40 -122Q56 -132 72 -130', 3),
    ),
    [band('0 -122, 0 -96, 0 -62, 0 -34', 8, 13, 12, 2), wash([0, '#7A5A30'], [1, '#4A3319'])],
    stroked('M-5 -92H5M-6 -80H6M-5 -68H5M-4 -56H4', gold[300], 1.8),
    [round('0 -134, 12 -128, 11 -115, 0 -111, -11 -115, -12 -128'), '#5A4223'],
    eyes(6, -124, 4.2),
  );
}

function moth(): string {
  const wing = wash([0, '#F0C98A'], [0.6, '#B96A3A'], [1, '#6B2F22']);
  const plume = 'M4 -132q4 -18 20 -28M8 -142l10 0M12 -150l11 1M17 -157l9 4';
  return insect(
    '#FFC36B',
    {},
    ...pair('6 -72, 34 -62, 58 -38, 50 -8, 30 -4, 10 -36', wash([0, '#D9945A'], [1, '#6B2F22'])),
    ...pair('4 -108, 32 -134, 72 -128, 88 -96, 66 -70, 14 -70', wing),
    twice(
      stroked(plume, LINE, 2.6) +
        circle(52, -100, 15, '#43190F') +
        circle(52, -100, 11, gold[300]) +
        circle(52, -100, 6, LINE) +
        circle(50, -103, 2.2, '#FFFFFF') +
        stroked('M24 -120Q36 -100 28 -74M74 -122Q80 -100 68 -78', '#6B2F22', 2.4) +
        circle(32, -34, 6, gold[300], `stroke="#43190F" stroke-width="2"`) +
        stroked('M20 -56Q40 -48 48 -26', '#43190F', 1.8),
    ),
    [round('0 -118, 17 -106, 18 -72, 10 -36, 0 -26, -10 -36, -18 -72, -17 -106'), wash([0, '#F5EBD4'], [1, '#A8663C'])],
    stroked('M-13 -78Q0 -70 13 -78M-13 -64Q0 -56 13 -64M-10 -50Q0 -43 10 -50', '#6B2F22', 2),
    [round('0 -140, 15 -133, 15 -116, 0 -110, -15 -116, -15 -133'), '#F5EBD4'],
    eyes(7, -126) + flame(0, -156, 0.62),
  );
}

function dreamer(): string {
  const dream = wash([0, '#D8C4F5'], [0.45, '#7A6AC8'], [1, '#2C2F6E']);
  const swirl = 'M58 -112q-14 -10 -22 2q-4 12 8 14q10 0 8 -8q-4 -6 -8 -1';
  const star = 'M0 -6L1.6 -1.6L6 0L1.6 1.6L0 6L-1.6 1.6L-6 0L-1.6 -1.6Z';
  return insect(
    '#B9A6F2',
    { half: feelers(-122, 1.2) },
    ...pair('4 -74, 40 -66, 60 -34, 66 0, 44 -10, 26 -22, 8 -44', wash([0, '#8E86D8'], [1, '#23265C'])),
    ...pair('4 -92, 26 -130, 64 -152, 88 -140, 84 -100, 56 -74, 18 -72', dream),
    twice(
      stroked(swirl, paper[50], 3) +
        circle(72, -128, 7, gold[100]) +
        circle(69, -130, 6.4, '#8E7FD6') +
        at(66, -92, shape(star, gold[100])) +
        at(30, -108, shape(star, gold[100]), 0.7) +
        at(44, -40, shape(star, gold[100]), 0.9) +
        stroked('M14 -60Q34 -50 50 -18', '#BFB2F0', 2) +
        circle(54, -14, 3, gold[100]) +
        shine('M32 -136Q52 -150 74 -146', 3),
    ),
    [band('0 -122, 0 -96, 0 -62, 0 -26', 9, 14, 12, 2), wash([0, '#4A4A94'], [1, '#1D1F4A'])],
    stroked('M-6 -92H6M-6 -80H6M-6 -68H6M-5 -56H5M-4 -44H4', gold[300], 1.8),
    [round('0 -136, 13 -130, 12 -115, 0 -111, -12 -115, -13 -130'), '#2C2F6E'],
    // It is asleep.
    twice(stroked('M3 -123q4 4 8 0', gold[100], 2.2)) + flick(12, -128),
  );
}

/** Segments along a spine, the head last. */
function chain(
  points: [number, number][],
  size: (i: number) => number,
  fills: readonly [string, string],
): { limbs: string; parts: Piece[] } {
  const limbs = points.map(([x, y], i) => {
    const [a, b] = [points[i - 1] ?? points[i], points[i + 1] ?? points[i]];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const [nx, ny] = [-(b[1] - a[1]) / length, (b[0] - a[0]) / length];
    const reach = size(i) + 15;
    const leg = (side: number) =>
      `M${x} ${y}Q${x + nx * side * reach} ${y + ny * side * reach - 8} ${x + nx * side * (reach + 5)} ${y + ny * side * (reach + 5) + 5}`;
    return leg(1) + leg(-1);
  });
  const disc = (x: number, y: number, r: number) =>
    `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
  return { limbs: limbs.join(''), parts: points.map(([x, y], i) => [disc(x, y, size(i)), fills[i % 2]]) };
}

function coin(): string {
  const turn = (i: number): [number, number] => {
    const angle = Math.PI * (0.62 + i * 0.157);
    return [Math.cos(angle) * 52, -78 + Math.sin(angle) * 52];
  };
  const points = Array.from({ length: 12 }, (_, i) => turn(i));
  const { limbs, parts } = chain(points, (i) => 11 + Math.min(i, 5), [
    wash([0, '#F0C766'], [1, '#9A6A22']),
    wash([0, '#C98F36'], [1, '#6E4415']),
  ]);
  const [hx, hy] = turn(12.3);
  return insect(
    '#F2CF7A',
    { whole: `${limbs}M${hx} ${hy - 10}q-2 -18 -16 -22M${hx + 8} ${hy - 8}q8 -14 22 -12` },
    ...parts,
    points.map(([x, y]) => circle(x, y, 4.4, 'none', `stroke="${gold[100]}" stroke-width="1.8"`)).join('') +
      circle(0, -78, 26, wash([0, '#FFE59A'], [1, '#C08A34']), `stroke="${LINE}" stroke-width="2.4"`) +
      circle(0, -78, 20, 'none', `stroke="${gold[700]}" stroke-width="1.6"`) +
      shape('M-8 -86H8V-70H-8Z', LINE),
    [
      round(
        `${hx} ${hy - 16}, ${hx + 16} ${hy - 6}, ${hx + 14} ${hy + 12}, ${hx} ${hy + 17}, ${hx - 14} ${hy + 12}, ${hx - 16} ${hy - 6}`,
      ),
      '#6E4415',
    ],
    at(hx, hy + 1, eyes(7, 0)),
  );
}

function centipede(): string {
  const points = Array.from({ length: 11 }, (_, i): [number, number] => [Math.sin(i * 0.72) * 30, -20 - i * 10.6]);
  const { limbs, parts } = chain(points, (i) => 8 + Math.sin((i / 10) * 2.6) * 9, [
    wash([0, '#F06A4A'], [1, '#9C2416']),
    wash([0, '#B8382A'], [1, '#5E140E']),
  ]);
  const [hx] = points[10];
  return insect(
    '#F08A6A',
    { whole: `${limbs}M${hx - 6} -146q-14 -10 -26 -4M${hx + 6} -146q10 -14 24 -10M0 -10q6 14 -8 10` },
    ...parts,
    points.map(([x, y], i) => circle(x, y, 3.4, i % 2 ? gold[300] : LINE)).join(''),
    [round(`${hx} -160, ${hx + 20} -148, ${hx + 18} -128, ${hx} -120, ${hx - 18} -128, ${hx - 20} -148`), '#7C1A10'],
    at(hx, -141, eyes(9, 0, 5.6) + flick(14, -5)) +
      stroked(`M${hx - 8} -126q-2 9 6 10M${hx + 8} -126q2 9 -6 10`, gold[100], 3),
  );
}

function candle(): string {
  const points = Array.from({ length: 12 }, (_, i): [number, number] => {
    const angle = 0.5 + i * 0.5;
    const reach = 66 - i * 2.2;
    return [Math.cos(angle) * reach * 0.86, -70 + Math.sin(angle) * reach * 0.66 - i * 2];
  }).reverse();
  const { limbs, parts } = chain(points, (i) => 9 + Math.sin((i / 11) * 2.5) * 9, [
    wash([0, '#5A5F7E'], [1, '#1D2036']),
    wash([0, '#3C4060'], [1, '#12142A']),
  ]);
  const [hx, hy] = [2, -118];
  return insect(
    '#FF9A5A',
    { whole: `${limbs}M${hx - 16} ${hy - 16}q-20 -14 -18 -32M${hx + 16} ${hy - 16}q20 -14 18 -32` },
    ...parts,
    points.flatMap(([x, y], i) => (i % 2 ? [flame(x, y - 12, 0.46)] : [circle(x, y, 3.4, gold[300])])).join(''),
    [
      round(
        `${hx} ${hy - 30}, ${hx + 27} ${hy - 14}, ${hx + 22} ${hy + 18}, ${hx} ${hy + 32}, ${hx - 22} ${hy + 18}, ${hx - 27} ${hy - 14}`,
      ),
      wash([0, '#6A6F92'], [1, '#1D2036']),
    ],
    shape(band(`${hx - 24} ${hy - 2}, ${hx} ${hy - 16}, ${hx + 24} ${hy - 2}`, 1, 4, 1), gold[300]) +
      circle(
        hx,
        hy + 1,
        15,
        glow([0, '#FFF3B0'], [0.6, '#FFB53C'], [1, '#C5341E']),
        `stroke="${LINE}" stroke-width="2.4"`,
      ) +
      oval(hx, hy + 1, 3.4, 11, LINE) +
      circle(hx - 5, hy - 5, 2.6, '#FFFFFF') +
      stroked(`M${hx - 9} ${hy + 23}q9 6 18 0`, gold[300], 2.4),
  );
}

function silkworm(): string {
  const points = pts('-58 -28, -46 -44, -30 -54, -12 -54, 4 -44, 20 -38, 36 -46, 50 -62');
  const { parts } = chain(points, (i) => 17 + Math.sin((i / 7) * 3) * 7, [
    wash([0, '#FBFFF0'], [1, '#A9D0A0']),
    wash([0, '#E8F5DA'], [1, '#8DBB8A']),
  ]);
  const [hx, hy] = [58, -88];
  const mulberry = 'M-84 -22C-70 -62 10 -64 76 -34C60 0 -20 12 -56 -2C-66 4 -82 -6 -84 -22Z';
  return insect(
    '#C9E8B0',
    {},
    [mulberry, wash([0, '#8CC46A'], [1, '#2F6B3C'])],
    stroked(
      'M-80 -20Q-20 -22 72 -34M-40 -22L-22 -46M-10 -24L10 -48M-30 -21L-10 -2M4 -24L24 -6M30 -28L46 -12',
      '#24502E',
      2,
    ),
    ...parts,
    points.map(([x, y]) => circle(x, y + 9, 2.6, '#5E8F62')).join('') + shine('M-50 -56Q-30 -72 -10 -68', 4),
    [
      round(
        `${hx} ${hy - 24}, ${hx + 24} ${hy - 10}, ${hx + 20} ${hy + 16}, ${hx} ${hy + 24}, ${hx - 20} ${hy + 16}, ${hx - 24} ${hy - 10}`,
      ),
      wash([0, '#FFFFFF'], [1, '#C3E0B8']),
    ],
    at(hx, hy, eyes(9, -1, 5.4) + twice(oval(14, 9, 4.4, 3, '#F7A8B4')) + stroked('M-4 9q4 4 8 0', '#3C5B40', 2)) +
      stroked(`M${hx + 4} ${hy + 16}Q96 -60 70 -40T84 -6`, paper[50], 2) +
      stroked(`M${hx - 8} ${hy - 22}q-4 -12 -14 -12M${hx + 8} ${hy - 22}q4 -12 14 -12`, '#3C5B40', 2.8),
  );
}

function moon(): string {
  const leg =
    'M14 -70Q46 -104 62 -84L78 -56M16 -62Q52 -78 64 -50L76 -22M14 -54Q42 -52 50 -28L56 0M12 -78Q30 -122 52 -118L66 -136';
  const web = many(6, (i) => {
    const angle = (i / 6) * Math.PI;
    const [x, y] = [Math.cos(angle) * 76, Math.sin(angle) * 76];
    return `M${x.toFixed(1)} ${(-92 + y).toFixed(1)}L${(-x).toFixed(1)} ${(-92 - y).toFixed(1)}`;
  });
  return (
    circle(0, -92, 78, wash([0, '#FFF7D6'], [1, '#E4C88A']), 'opacity=".9"') +
    stroked(web, paper[50], 1.6) +
    [26, 46, 66].map((r) => circle(0, -92, r, 'none', `stroke="${paper[50]}" stroke-width="1.6"`)).join('') +
    insect(
      '#BFC7F2',
      { half: leg },
      [round('0 -66, 28 -54, 32 -26, 16 -4, -16 -4, -32 -26, -28 -54'), wash([0, '#6E6AA8'], [1, '#25244F'])],
      shape('M-6 -46A17 17 0 1 0 14 -24A14 14 0 1 1 -6 -46Z', gold[100]) + shine('M-24 -46Q-28 -30 -22 -18', 3.4),
      [round('0 -98, 20 -90, 22 -70, 0 -60, -22 -70, -20 -90'), wash([0, '#8480BC'], [1, '#34336A'])],
      eyes(8, -78, 6) +
        twice(circle(16, -86, 2.8, gold[100])) +
        flick(14, -70) +
        stroked('M0 -98V-168', paper[50], 1.8),
    )
  );
}

function golden(): string {
  const silk = wash([0, '#FFF6CF'], [0.5, '#F2C75A'], [1, '#A86E1E']);
  return insect(
    '#FFE08A',
    { half: feelers(-142, 1.1) },
    ...pair('10 -104, 36 -132, 70 -138, 82 -116, 60 -90, 22 -82', wash([0, '#FFFFFF'], [1, '#F0CF8A'])),
    twice(stroked('M18 -100Q48 -118 74 -122M40 -111L46 -126M44 -112L58 -102', gold[500], 1.8)),
    [round('0 -96, 34 -84, 44 -50, 30 -12, 0 -2, -30 -12, -44 -50, -34 -84'), silk],
    stroked(
      'M-34 -74Q0 -56 36 -76M-42 -56Q0 -36 43 -58M-42 -38Q0 -18 42 -40M-34 -20Q0 -4 34 -22M-30 -84Q10 -60 40 -40M30 -86Q-14 -60 -42 -34',
      '#B87A24',
      2,
    ) +
      shine('M-32 -62Q-36 -42 -28 -26', 5) +
      stroked('M30 -14Q62 8 78 -16T92 -52', seal[500], 3) +
      circle(92, -54, 4.4, seal[500], `stroke="${gold[100]}" stroke-width="1.6"`),
    [round('0 -144, 24 -132, 26 -108, 0 -92, -26 -108, -24 -132'), wash([0, '#FFFDF0'], [1, '#F0D694'])],
    eyes(11, -117, 6) +
      flick(17, -123) +
      twice(oval(17, -106, 4.6, 3, '#F7A8B4')) +
      stroked('M-4 -106q4 4 8 0', '#7A5220', 2) +
      shape('M0 -138L5 -131L0 -124L-5 -131Z', seal[500], `stroke="${gold[500]}" stroke-width="1.2"`),
  );
}

/** By the numbers of their figures. */
export const namedGu: Record<string, () => string> = {
  510101: firefly,
  510102: gilded,
  510103: mountain,
  510104: leaf,
  510105: moth,
  510106: dreamer,
  510107: coin,
  510108: centipede,
  510109: candle,
  510110: silkworm,
  510111: moon,
  510112: golden,
  510121: () => mother(0),
  510122: () => mother(1),
  510123: () => mother(2),
};

const MOTHER_WINGS = [
  ['#F0D2F5', '#8A5BB5', '#5B3A8C'],
  ['#FFD0DC', '#B9486E', '#7C2450'],
  ['#FFF0BC', '#D9932E', '#9A4A1E'],
];

/** The gu mother. With each stage of her soul her wings grow; at last she wears a crown and trains. */
function mother(stage: number): string {
  const [light, middle, deep] = MOTHER_WINGS[stage];
  const upper = [
    '6 -104, 34 -128, 64 -130, 70 -106, 48 -86, 16 -84',
    '6 -106, 38 -146, 80 -152, 90 -118, 62 -88, 18 -84',
    '6 -106, 42 -156, 90 -166, 100 -124, 66 -88, 18 -84',
  ][stage];
  const lower = ['12 -82, 50 -78, 64 -52, 46 -32, 20 -50', '12 -82, 58 -82, 80 -48, 58 -20, 22 -46'][
    Math.min(1, stage)
  ];
  const train = band('20 -52, 52 -22, 56 8, 78 20', 5, 12, 9, 1);
  const [eyeX, eyeY] = [50 + 10 * stage, -110 - 7 * stage];
  const eye =
    circle(eyeX, eyeY, 11 + stage, deep, `stroke="${LINE}" stroke-width="1.8"`) +
    circle(eyeX, eyeY, 6.5 + stage, gold[100]) +
    circle(eyeX, eyeY, 3.4, seal[500]);
  const egg = (x: number, y: number) =>
    circle(x, y, 11, glow([0, '#FFFCE0', 0.95], [1, light, 0])) + circle(x, y, 5, '#FFFDF0');
  const crown = 'M-15 -148L-18 -164L-8 -157L0 -170L8 -157L18 -164L15 -148Z';
  return insect(
    light,
    { half: feelers(-142, 1 + 0.15 * stage) },
    ...(stage === 2
      ? ([
          [train, middle],
          [band(mirrored('20 -52, 52 -22, 56 8, 78 20'), 5, 12, 9, 1), middle],
        ] as Piece[])
      : []),
    ...pair(lower, wash([0, middle], [1, deep])),
    twice(circle(48, -56, 6, gold[100]) + circle(48, -56, 2.8, deep)),
    ...pair(upper, wash([0, light], [1, middle])),
    twice(
      eye +
        stroked(`M14 -98Q${eyeX - 16} ${eyeY + 2} ${eyeX - 12} ${eyeY}M16 -92Q40 -92 ${eyeX} ${eyeY + 14}`, deep, 1.6),
    ),
    [round('0 -98, 24 -82, 32 -46, 20 -8, 0 0, -20 -8, -32 -46, -24 -82'), wash([0, '#FFFBEF'], [1, '#E7C9A0'])],
    stroked('M-26 -70Q0 -58 26 -70M-31 -48Q0 -36 31 -48M-28 -26Q0 -14 28 -26', '#B98A5A', 2) +
      egg(0, -76) +
      egg(-11, -54) +
      egg(12, -52) +
      egg(0, -30) +
      egg(0, -12),
    [round('0 -112, 22 -106, 26 -94, 14 -84, 0 -88, -14 -84, -26 -94, -22 -106'), wash([0, '#FFFFFF'], [1, light])],
    [round('0 -146, 22 -136, 23 -116, 0 -102, -23 -116, -22 -136'), wash([0, '#FFF8EC'], [1, '#EFD3BE'])],
    eyes(10, -122, 6) +
      flick(16, -126) +
      twice(oval(16, -112, 4.6, 3, '#F7A8B4')) +
      stroked('M-4 -111q4 4 8 0', '#7A5220', 2) +
      (stage
        ? shape(crown, gold[stage === 2 ? 100 : 300], `stroke="${LINE}" stroke-width="1.8" stroke-linejoin="round"`)
        : '') +
      circle(0, -140, 3.4, seal[500], `stroke="${gold[100]}" stroke-width="1.2"`),
  );
}
