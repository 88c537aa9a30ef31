/** The weapons, upright around their middle, about 400 high. */
import {
  at,
  circle,
  type Drawing,
  faded,
  glow,
  polygon,
  pts,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
  washAcross,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { star } from '../../../art/ui';
import { type Arm, arms, ORANGE, PURPLE } from '../arms';

const edge = `stroke="${ink[900]}" stroke-width="4" stroke-linejoin="round"`;
const thin = `stroke="${ink[900]}" stroke-width="2.6" stroke-linejoin="round"`;

/** What the smith has taken for a quality: steel, fittings, and the stone in them. */
const metals: Record<number, { steel: string[]; trim: string[]; stone: string }> = {
  3: { steel: ['#F1F4EC', '#9DB7A6'], trim: ['#C79A63', '#7A5330'], stone: jade[300] },
  4: { steel: ['#F7F2FC', '#9C93C4'], trim: ['#E4E7EE', '#8A90A6'], stone: quality[3].line },
  5: { steel: ['#FFF9E8', '#D9A85C'], trim: [gold[100], gold[500]], stone: seal[500] },
};

/** Made of something else than their like. */
const ownMetals: Record<string, (typeof metals)[number]> = {
  停雲劍: { steel: ['#FFFFFF', '#7FB2D2'], trim: ['#FFFFFF', '#A9C3D6'], stone: '#3E8FD0' },
  剪影刀: { steel: ['#5A5470', ink[900]], trim: ['#E4E7EE', '#8A90A6'], stone: seal[500] },
};

interface Make extends Arm {
  steel: string;
  trim: string;
  stone: string;
}

const gem = (x: number, y: number, r: number, color: string) =>
  circle(x, y, r, color, thin) + circle(x - r * 0.3, y - r * 0.35, r * 0.3, '#FFFFFF', 'opacity=".8"');

const tassel = (x: number, y: number, color: string = seal[500]) =>
  shape(ribbon(pts(`${x} ${y}, ${x - 14} ${y + 22}, ${x - 6} ${y + 52}`), [5, 13, 2]), color, thin) +
  shape(ribbon(pts(`${x} ${y}, ${x + 8} ${y + 20}, ${x + 14} ${y + 44}`), [4, 9, 1]), color, thin);

const grip = (top: number, bottom: number) =>
  rect(-9, top, 18, bottom - top, lacquer[500], 4, edge) +
  count(Math.floor((bottom - top) / 11), (i) =>
    stroked(`M-9 ${top + 9 + i * 11}L9 ${top + 3 + i * 11}`, gold[500], 2.4),
  ).join('');

const pole = (top: number, bottom: number, color: string = lacquer[500]) =>
  rect(-6.5, top, 13, bottom - top, washAcross([0, color], [0.4, '#8A5146'], [1, ink[900]]), 4, edge);

const band = (y: number, trim: string) => rect(-10, y, 20, 12, trim, 3, thin);

/** Waves along a blade: only the better ones have them. */
const pattern = (from: number, to: number, { color, stone }: Make) =>
  color < PURPLE
    ? ''
    : count(Math.floor((to - from) / 26), (i) =>
        stroked(`M-5 ${to - i * 26}q5 -13 10 0`, color === ORANGE ? seal[500] : stone, 2.4, 'opacity=".75"'),
      ).join('');

const guards = {
  plain: 'M-44 70Q0 54 44 70Q34 92 0 90Q-34 92 -44 70Z',
  wings: 'M-62 56Q-34 74 0 62Q34 74 62 56Q50 96 0 92Q-50 96 -62 56Z',
  cloud:
    'M-56 94C-84 92 -82 58 -56 62C-54 36 -22 34 -18 54Q0 44 18 54C22 34 54 36 56 62C82 58 84 92 56 94Q28 100 0 94Q-28 100 -56 94Z',
};

function sword(make: Make): string {
  const { name, steel, trim, stone, color } = make;
  const wing = name === '停雲劍' ? guards.cloud : color === ORANGE ? guards.wings : guards.plain;
  return (
    shape('M-15 76L-13 -152L0 -200L13 -152L15 76Z', steel, edge) +
    shape('M0 76V-196L13 -152L15 76Z', '#FFFFFF', 'opacity=".45"') +
    stroked('M0 66V-160', ink[500], 2.4, 'opacity=".6"') +
    pattern(-130, 50, make) +
    grip(88, 156) +
    shape(wing, trim, edge) +
    gem(0, 78, 9, stone) +
    circle(0, 164, 12, trim, edge) +
    tassel(0, 174, color === PURPLE ? '#3F6FA8' : seal[500])
  );
}

const curve = 'M-16 76C-18 -30 -6 -116 -44 -196C8 -176 40 -60 18 76Z';

function saber(make: Make): string {
  const { name, steel, trim, stone, color } = make;
  const teeth = color === ORANGE ? 'M18 -20l22 -16l-18 -14ZM8 -76l20 -20l-22 -10Z' : '';
  return (
    // Two blades that close like a pair of scissors.
    (name === '剪影刀' ? at(0, 0, shape(curve, paper[50], edge), '-1 1') : '') +
    (teeth && shape(teeth, steel, edge)) +
    shape(curve, steel, edge) +
    stroked('M4 66C10 -30 4 -112 -24 -168', '#FFFFFF', 7, 'opacity=".5"') +
    stroked('M-8 66C-8 -30 -4 -104 -28 -166', ink[500], 2.4, 'opacity=".6"') +
    pattern(-60, 50, make) +
    grip(88, 158) +
    shape('M-34 74H36L30 92H-28Z', trim, edge) +
    gem(0, 83, 7, stone) +
    stroked('M0 158a14 14 0 1 0 .1 0', trim, 7) +
    tassel(0, 184)
  );
}

function spear({ steel, trim, stone, color }: Make): string {
  const crescent = color === ORANGE ? shape('M8 -92C58 -84 66 -140 40 -172C46 -138 34 -118 8 -116Z', steel, edge) : '';
  return (
    pole(-110, 200) +
    crescent +
    shape('M0 -206C28 -166 22 -136 9 -108H-9C-22 -136 -28 -166 0 -206Z', steel, edge) +
    stroked('M0 -192V-118', ink[500], 2.4) +
    tassel(0, -92) +
    band(-110, trim) +
    gem(0, -104, 6, stone) +
    band(40, trim) +
    shape('M-9 184H9L0 212Z', trim, edge)
  );
}

/** What a staff bears at its head. */
const heads: Record<string, (make: Make) => string> = {
  量天秤: ({ trim }) =>
    shape('M-84 -150Q0 -176 84 -150L82 -140Q0 -164 -82 -140Z', trim, edge) +
    [-80, 80]
      .map(
        (x) =>
          stroked(`M${x} -144L${x - 22} -92M${x} -144L${x + 22} -92`, gold[700], 2.4) +
          shape(`M${x - 26} -94H${x + 26}Q${x} -66 ${x - 26} -94Z`, trim, edge),
      )
      .join('') +
    circle(0, -166, 13, trim, edge),
  提燈杖: ({ stone }) =>
    stroked('M0 -140C0 -196 58 -196 56 -150', lacquer[500], 10) +
    circle(56, -106, 54, glow([0, '#FFE08A', 0.8], [1, '#FFE08A', 0])) +
    shape('M38 -142H74Q88 -108 74 -76H38Q24 -108 38 -142Z', '#F2B24A', edge) +
    stroked('M56 -142V-76M44 -140Q36 -108 44 -78M68 -140Q76 -108 68 -78', seal[700], 2.4) +
    tassel(56, -74, stone),
  採藥杖: ({ stone }) =>
    stroked('M0 -120C-6 -170 30 -180 26 -200', '#6B4B32', 11) +
    [
      [-4, -150, -60],
      [20, -168, 50],
      [22, -192, 10],
      [2, -126, 70],
    ]
      .map(([x, y, angle]) =>
        at(x, y, shape('M0 0C-18 -14 -14 -40 0 -54C14 -40 18 -14 0 0Z', '#6FA35A', thin), 1, angle),
      )
      .join('') +
    gem(-12, -112, 9, stone),
  七星杖: ({ trim, stone }) =>
    circle(0, -142, 78, glow([0, '#9CC8FF', 0.7], [1, '#9CC8FF', 0])) +
    stroked('M0 -84C-64 -96 -64 -196 0 -200C64 -196 64 -96 0 -84', ink[900], 17) +
    stroked('M0 -84C-64 -96 -64 -196 0 -200C64 -196 64 -96 0 -84', trim, 10) +
    count(7, (i) => {
      const [x, y] = turn(-Math.PI / 2 + (i * 2 * Math.PI) / 7, 49);
      return star(x, y - 142, 11);
    }).join('') +
    gem(0, -142, 20, stone),
};

const staff = (make: Make): string =>
  pole(-130, 200, '#5A3A28') +
  heads[make.name](make) +
  band(-110, make.trim) +
  band(-20, make.trim) +
  shape('M-10 186H10L6 208H-6Z', make.trim, edge);

function brush({ name, trim, stone, color }: Make): string {
  const beads = count(6, (i) => circle(0, -30 + i * 26, 13, i % 2 ? '#B5713C' : '#D79A52', thin)).join('');
  const drops = [
    [-44, -150, 6],
    [40, -176, 8],
    [50, -130, 4],
  ]
    .map(([x, y, r]) => circle(x, y, r, ink[900]))
    .join('');
  return (
    pole(-84, 190, color === ORANGE ? seal[700] : '#6B4B32') +
    (name === '撥珠筆' ? beads : count(3, (i) => band(-30 + i * 70, trim)).join('')) +
    shape(
      'M-17 -84C-34 -128 -6 -150 6 -206C12 -164 38 -128 17 -84Z',
      wash([0, ink[900]], [0.6, ink[700]], [1, paper[100]]),
      edge,
    ) +
    stroked('M-6 -98C-12 -130 2 -146 6 -176M6 -98C10 -124 12 -136 10 -156', ink[300], 2, 'opacity=".6"') +
    shape('M-19 -90H19L14 -64H-14Z', trim, edge) +
    gem(0, -77, 6, stone) +
    (color === ORANGE ? drops : '') +
    stroked('M0 190a9 9 0 1 0 .1 0', trim, 5) +
    tassel(0, 206, stone)
  );
}

function fan({ name, trim, stone, color }: Make): string {
  const ribs = 9;
  const angle = (i: number) => -Math.PI / 2 + ((i - (ribs - 1) / 2) * Math.PI) / 10.5;
  const tip = (i: number, r: number) => turn(angle(i), r);
  const isLeaf = name === '蒲葉扇';
  const folds = count(ribs - 1, (i) => {
    const fill = isLeaf
      ? ['#9CC27A', '#7FA862'][i % 2]
      : [
          ['#DDEBF6', '#B7D0E6'],
          [paper[50], paper[200]],
        ][color === PURPLE ? 0 : 1][i % 2];
    return shape(
      polygon([
        tip(i, 62),
        tip(i, isLeaf ? 214 : 200),
        tip(i + 0.5, isLeaf ? 232 : 206),
        tip(i + 1, isLeaf ? 214 : 200),
        tip(i + 1, 62),
      ]),
      fill,
      thin,
    );
  }).join('');
  const rain = count(16, (i) => {
    const [x, y] = turn(angle((i * 0.51) % (ribs - 1)), 96 + ((i * 37) % 88));
    return stroked(`M${x} ${y}l-5 15`, '#3F6FA8', 2.6, 'opacity=".7"');
  }).join('');
  const spokes = count(ribs, (i) => {
    const [x, y] = tip(i, 68);
    return stroked(`M0 0L${x} ${y}`, ink[900], 9) + stroked(`M0 0L${x} ${y}`, '#B58B5A', 5);
  }).join('');
  return at(
    0,
    100,
    folds + (isLeaf ? '' : rain) + spokes + gem(0, 0, 13, stone) + tassel(0, 12, trim === '' ? seal[500] : stone),
  );
}

const kinds: Record<Arm['kind'], (make: Make) => string> = { sword, saber, spear, staff, brush, fan };

function bodyOf(arm: Arm): string {
  const { steel, trim, stone } = ownMetals[arm.name] ?? metals[arm.color];
  return kinds[arm.kind]({
    ...arm,
    steel: washAcross([0, steel[0]], [1, steel[1]]),
    trim: wash([0, trim[0]], [1, trim[1]]),
    stone,
  });
}

const SIZE = { width: 320, height: 480 };

/** As it floats: leaning, in the light of its quality. */
export function armPicture(id: number): Drawing | null {
  const arm = arms.find((one) => one.id === id);
  if (!arm) return null;
  const light = quality[arm.color - 1].pale;
  const halo = glow([0, light, 0.75], [0.6, light, 0.25], [1, light, 0]);
  const [size, lean] = { fan: [0.74, 0], brush: [0.9, 16] }[arm.kind as string] ?? [1, 16];
  return { ...SIZE, body: circle(160, 240, 158, halo) + at(160, 240, bodyOf(arm), size, lean) };
}

/** Where nobody holds a weapon. */
export const armShade = (): Drawing => ({
  ...SIZE,
  body: faded(0.28, at(160, 240, bodyOf({ ...arms[0], color: 4 }), 1, 16)),
});

/** For the cells of the bag, each as a thing. So small, it needs a broader pen. */
export const armThings: Record<string, string> = Object.fromEntries(
  arms.map((arm) => {
    const body = bodyOf(arm)
      .replaceAll('stroke-width="4"', 'stroke-width="9"')
      .replaceAll('stroke-width="2.6"', 'stroke-width="7"');
    return [`arm_${arm.id}`, arm.kind === 'fan' ? at(0, 2, body, 0.17) : at(0, 0, body, 0.19, 42)];
  }),
);
