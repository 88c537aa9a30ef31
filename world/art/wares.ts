/** The skins of what is claimed and bought: cards, marks, chests, and the fittings of a shop. */
import type { SkinName } from '@/component/layout/skins';
import { at, circle, clipped, type Drawing, edge, faded, glow, oval, rect, shape, stroked, text, wash } from './draw';
import { object } from './object';
import { gold, ink, jade, lacquer, paper, seal } from './tokens';
import { bitten, diamond, stamp } from './ui';

type Draw = (w: number, h: number) => string;

const HEAD = 46;
const inked = edge(2.4);
const cut = (d: string, fill: string) => shape(d, fill, inked);

const card =
  (top: string, foot: string, head: boolean): Draw =>
  (w, h) => {
    const outline = bitten(0, 0, w, h, 13);
    const band = rect(0, 0, w, HEAD, wash([0, lacquer[500]], [1, lacquer[700]])) + rect(0, HEAD, w, 2.5, gold[500]);
    return (
      shape(bitten(0, 5, w, h, 13), ink[900], 'opacity=".35"') +
      shape(outline, wash([0, top], [1, foot])) +
      stroked(bitten(6, 6, w - 12, h - 12, 10), paper.line, 1.3) +
      (head ? clipped(outline, band) : '') +
      stroked(outline, lacquer[700], 2.5)
    );
  };

const chestBody =
  oval(42, 76, 36, 6, ink[900], 'opacity=".25"') +
  cut('M10 44H74L72 74H12Z', '#94432D') +
  shape('M12 64H72L71 73H13Z', '#6E2C20') +
  cut('M18 44H26V74H19ZM58 44H66L65 74H58Z', gold[300]) +
  cut('M8 70H20V77H8ZM64 70H76V77H64Z', gold[500]);

const chest: Draw = () =>
  chestBody +
  cut('M8 46V34C8 12 76 12 76 34V46Z', '#A84B30') +
  stroked('M30 25Q42 21 54 25', '#E59A72', 2.6) +
  cut('M18 46V23L26 20V46ZM58 46V20L66 23V46Z', gold[300]) +
  cut('M6 42H78V49H6Z', gold[300]) +
  cut('M42 36L52 42V53L42 61L32 53V42Z', gold[100]) +
  circle(42, 47, 4.4, jade[500], edge(1.8));

const chestOpen: Draw = () =>
  cut('M14 40L8 16C10 4 74 4 76 16L70 40Z', '#A84B30') +
  cut('M19 38L15 19C20 12 64 12 69 19L65 38Z', '#5A231C') +
  cut('M14 36H70L76 46H8Z', lacquer[900]) +
  chestBody +
  cut('M6 44H78V51H6Z', gold[300]) +
  cut('M35 48H49V56L42 61L35 56Z', gold[100]) +
  cut('M36 4H48V13L42 17L36 13Z', gold[100]);

const shelf: Draw = (w) => {
  const bracket = cut('M0 0H34Q34 8 24 9Q24 18 13 18Q13 27 0 26Z', lacquer[500]) + circle(8, 9, 2.6, gold[300]);
  return (
    rect(8, 26, w - 16, 9, ink[900], 0, 'opacity=".22"') +
    at(30, 27, bracket) +
    at(w - 30, 27, bracket, '-1 1') +
    cut(`M14 2H${w - 14}L${w - 2} 15H2Z`, '#B9794A') +
    cut(`M2 15H${w - 2}V29H2Z`, '#7A3E27') +
    stroked(`M26 22H${w - 26}`, gold[500], 1.4) +
    [14, w - 14].map((x) => shape(diamond(x, 22, 4.4), gold[300])).join('')
  );
};

/** It sleeps wherever nothing is for sale. */
const shelfCat: Draw = (w, h) =>
  oval(w / 2, h - 2, w / 2 - 6, 4, ink[900], 'opacity=".25"') +
  cut('M104 66C124 66 124 40 108 42C101 43 103 52 109 51C113 53 108 58 100 57Z', '#D98A4A') +
  cut('M18 72C12 40 42 26 70 28C98 30 114 50 108 72Z', paper[50]) +
  clipped(
    'M18 72C12 40 42 26 70 28C98 30 114 50 108 72Z',
    shape('M58 24C56 44 76 50 88 40L98 26ZM96 56C86 58 88 76 98 76L116 74V52Z', '#D98A4A'),
  ) +
  cut('M40 72Q42 62 54 64Q62 66 60 72Z', paper[50]) +
  cut('M8 52C5 38 9 24 11 17L22 27Q32 23 42 27L53 17C55 24 59 38 56 52C52 70 12 70 8 52Z', paper[50]) +
  shape('M12 20L21 29Q12 34 10 42Q8 30 12 20Z', '#D98A4A') +
  stroked('M17 46Q22 51 27 46M37 46Q42 51 47 46', ink[900], 2.4) +
  shape('M29 52H35L32 56Z', seal[300]) +
  stroked('M32 56Q29 60 26 58M32 56Q35 60 38 58', ink[900], 1.6) +
  stroked('M16 64Q32 74 48 64', seal[500], 4.4) +
  circle(32, 70, 4, gold[300], edge(1.6));

const shelfPlant: Draw = (w, h) => {
  const tuft = (x: number, y: number, k: number, color: string) =>
    at(x, y, cut('M-26 8C-32 -2 -22 -12 -13 -10C-9 -20 9 -20 13 -10C24 -12 32 -1 25 8Q0 14 -26 8Z', color), k);
  return (
    oval(w / 2, h - 2, 34, 4, ink[900], 'opacity=".25"') +
    stroked('M52 84C44 66 70 60 60 36M56 62Q40 58 30 48', ink[900], 10) +
    stroked('M52 84C44 66 70 60 60 36M56 62Q40 58 30 48', '#8A5430', 5) +
    tuft(30, 44, 0.9, '#4F7D4A') +
    tuft(76, 50, 0.8, '#5E9553') +
    tuft(58, 24, 1.1, '#6C9A55') +
    [20, 38, 50, 66, 84].map((x, i) => circle(x, [40, 44, 20, 26, 48][i], 3.2, '#E58A92', edge(1.2))).join('') +
    cut('M22 86H82L74 108H30Z', '#3C6E8C') +
    cut('M18 80H86V88H18Z', '#4F85A4') +
    stroked('M32 98Q42 92 52 98T72 98', paper[100], 2)
  );
};

const shelfJars: Draw = (w, h) =>
  oval(w / 2, h - 2, w / 2 - 8, 4, ink[900], 'opacity=".25"') +
  cut('M66 78H118V88H66Z', '#2F5674') +
  cut('M70 68H112V78H70Z', seal[700]) +
  stroked('M74 83H110M78 73H104', gold[300], 1.8) +
  object('tea', 92, 45, 0.78) +
  object('jar', 36, 53, 1.24);

const shelfVase: Draw = (w, h) =>
  oval(w / 2, h - 2, 36, 4, ink[900], 'opacity=".25"') +
  object('scroll', 36, 34, 0.92) +
  object('feather', 66, 30, 1) +
  cut('M36 46H68Q66 56 72 62C88 76 82 108 64 110H40C22 108 16 76 32 62Q38 56 36 46Z', paper[50]) +
  stroked('M26 78Q52 90 78 78M28 100H76', '#3C6E8C', 2.4) +
  shape('M52 84C44 78 46 68 52 66C58 68 60 78 52 84ZM40 94C36 86 42 82 50 88ZM64 94C68 86 62 82 54 88Z', '#3C6E8C') +
  cut('M32 42H72V50H32Z', '#4F85A4');

const cord = (w: number, from: number, to: number) =>
  stroked(`M${w / 2} ${from}V${to}`, ink[900], 5) + stroked(`M${w / 2} ${from}V${to}`, seal[300], 2.4);

export const wareSkins = {
  wareCard: card(paper[50], paper[100], true),
  wareCardDue: card('#FAEBC0', '#F3D795', true),
  wareSlip: card(paper[50], paper[100], false),
  wareDisc: (w) =>
    circle(w / 2, w / 2, w * 0.43, wash([0, '#FFFFFF'], [0.6, '#FFFFFF', 0.7], [1, '#FFFFFF', 0.1])) +
    stroked(`M${w * 0.04} ${w * 0.62}A${w * 0.475} ${w * 0.475} 0 1 1 ${w * 0.94} ${w * 0.68}`, '#FFFFFF', 2.6),
  wareCover: (w, h) => shape(bitten(0, 0, w, h, 10), lacquer[900], 'opacity=".5"'),
  wareLight: (w, h) => {
    const outline = bitten(-2, -2, w + 4, h + 4, 13);
    return (
      stroked(outline, gold[300], 13, 'opacity=".5"') +
      stroked(outline, seal[500], 8) +
      stroked(outline, gold[100], 2.6)
    );
  },
  rowGrand: (w, h) =>
    shape(bitten(0, 0, w, h, 9), wash([0, lacquer[500]], [1, lacquer[700]]), edge(2.5)) +
    stroked(bitten(5, 5, w - 10, h - 10, 8), gold[300], 1.6),
  doneSlip: (w, h) =>
    at(
      w / 2,
      h / 2,
      shape(stamp(w, h, 'done'), paper[50], edge(4, seal[500])) +
        stroked(stamp(w - 12, h - 12, 'done1'), seal[500], 1.4),
    ),
  tick: () => shape('M4 23L12 16L21 26Q31 11 46 3L49 8Q34 21 23 41Q15 30 4 23Z', '#B9E07A', edge(3)),
  wareTag: (w, h) => shape(`M0 0H${w}L${w - 8} ${h / 2}L${w} ${h}H0Z`, jade[700], edge(1.6, gold[300])),
  chest,
  chestOpen,
  shelf,
  shelfCat,
  shelfPlant,
  shelfJars,
  shelfVase,
  hangingCoin: (w, h) => cord(w, 2, h - 2) + object('coin', w / 2, h / 2 + 2, 0.8),
  hangingLantern: (w, h) =>
    faded(0.5, circle(w / 2, h / 2, w / 2, glow([0.5, '#FFD978'], [1, '#FFD978', 0]))) +
    cord(w, 2, h / 2) +
    object('lantern', w / 2, h / 2 + 1, 1.15),
  rule: (w) =>
    circle(w / 2, w / 2 + 3, w / 2 - 1, ink[900], 'opacity=".4"') +
    circle(w / 2, w / 2, w / 2 - 2, wash([0, lacquer[500]], [1, lacquer[900]]), edge(2.6, gold[300])) +
    text(w / 2, w / 2, '?', { size: 34, align: 'middle', color: gold[100] }),
} satisfies Partial<Record<SkinName, Draw>>;

/** The tiled roof over a shop's popup, with its corners turned up. */
export function shopEave(): Drawing {
  const [width, height] = [720, 136];
  const rim = 'M4 62Q40 98 120 100H600Q680 98 716 62';
  const roof = `M4 62Q70 62 104 16H616Q650 62 716 62Q680 98 600 100H120Q40 98 4 62Z`;
  const ribs = Array.from({ length: 27 }, (_, i) => (i - 13) * 25).map((x) =>
    stroked(`M${360 + x * 0.8} 18Q${360 + x * 0.85} 70 ${360 + x * 1.04} 104`, '#5B6B80', 4),
  );
  const tileEnds = Array.from({ length: 23 }, (_, i) => (i - 11) * 26).map((x) => {
    const y = 100 - Math.max(0, Math.abs(x) - 235) ** 2 / 420;
    return circle(360 + x, y, 7, '#45566A', inked) + circle(360 + x, y, 2.4, gold[300]);
  });
  const body =
    rect(26, 100, 668, 34, ink[900], 0, 'opacity=".25"') +
    cut('M24 78H696V126H24Z', lacquer[500]) +
    stroked('M34 118H686', gold[500], 1.6) +
    shape(roof, wash([0, '#232B3A'], [1, '#3C4B60'])) +
    clipped(roof, ribs.join('')) +
    stroked(roof, ink[900], 3) +
    stroked(rim, ink[900], 9) +
    stroked(rim, gold[500], 4) +
    tileEnds.join('') +
    cut('M84 3Q96 10 110 9H610Q624 10 636 3Q634 23 612 23H108Q86 23 84 3Z', gold[500]);
  return { width, height, body };
}
