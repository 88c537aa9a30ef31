/** The paintings behind the gu's screens: the garden where they are kept, and the hall of the furnace. */
import { at, circle, clipped, type Drawing, edge, glow, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { count, turn } from '../../../art/marks';
import { disc, fog, moods, mountains } from '../../../art/scene';
import { bamboo, fireflies, lamp, plum } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { kinds } from '../kinds';

const WIDTH = 720;
const WOOD = '#5E3524';
const GREENISH = '#EEF7A0';
const { night } = moods;
const figure = (assetsId: number) => draw(beingOf(String(assetsId)));

const GLASS = 'M-30 -78H30L34 -66C44 -52 46 -14 36 0H-36C-46 -14 -44 -52 -34 -66Z';

/** A jar with a gu in it; its foot is at (x, y). */
function jar(x: number, y: number, size: number, assetsId: number, light: string): string {
  return at(
    x,
    y,
    circle(0, -40, 74, glow([0, light, 0.5], [1, light, 0])) +
      shape(GLASS, wash([0, '#DDEBE4', 0.3], [1, light, 0.32])) +
      clipped(GLASS, at(0, -2, figure(assetsId), 0.38)) +
      shape(GLASS, 'none', edge(2.2, '#BFD8D0')) +
      stroked('M-26 -60C-34 -44 -34 -22 -28 -10', '#FFFFFF', 3, 'opacity=".5"') +
      shape('M-33 -90Q0 -102 33 -90L30 -76H-30Z', seal[500], edge(2)) +
      stroked('M-31 -78H31', gold[300], 3) +
      shape('M-8 -74H8V-62L0 -66L-8 -62Z', paper[100], edge(1.4)),
    size,
  );
}

/** A garden by night, with the jars on their board. */
export function garden(): Drawing {
  const height = 360;
  const board = 178;
  const jars = [6, 1, 8, 11, 4, 2].map((i, place) => {
    const { assetsId, color } = kinds[i];
    return jar(70 + place * 116, board, place % 2 ? 0.88 : 1.06, assetsId, quality[color - 1].line);
  });
  return {
    width: WIDTH,
    height,
    body:
      rect(0, 0, WIDTH, height, wash([0, night.sky[0]], [1, night.sky[1]])) +
      disc(560, 62, 46, night, 'gu garden') +
      mountains(WIDTH, 190, 140, night.hill, 'gu garden', { alpha: 0.6, peaks: 5 }) +
      fog(WIDTH, 96, 100, night.mist, 0.6) +
      bamboo(24, 190, 1.1, night, 3) +
      bamboo(706, 190, 1.1, night, 8) +
      plum(392, 190, 0.9, 5, '#F7A8B4') +
      fireflies(WIDTH, 10, 190, 22, GREENISH) +
      rect(-4, board - 2, 728, 16, WOOD, 0, edge(2.4)) +
      rect(0, board + 1, 720, 2.4, gold[500]) +
      jars.join('') +
      rect(0, board + 14, WIDTH, height - board, wash([0, ink[900], 0.7], [1, ink[900]])),
  };
}

/** A gu on its card, without frame and name. */
export function photo(id: string): Drawing | null {
  const kind = kinds.find((one) => one.id === Number(id));
  if (!kind) return null;
  const [width, height] = [206, 290];
  const { line, deep } = quality[kind.color - 1];
  const view =
    rect(0, 0, width, height, wash([0, '#F2E8CF'], [1, '#CDBB90'])) +
    rect(0, 0, width, height, line, 0, 'opacity=".26"') +
    circle(103, 106, 78, wash([0, line], [1, deep])) +
    circle(103, 106, 88, 'none', `stroke="${line}" stroke-width="2" opacity=".6" stroke-dasharray="120 14"`) +
    mountains(width, 224, 70, deep, kind.name, { alpha: 0.4, peaks: 3 }) +
    fog(width, 160, 60, '#F2E8CF', 0.5) +
    oval(103, 206, 60, 9, ink[900], 'opacity=".25"') +
    at(103, 208, figure(kind.assetsId), 1.06) +
    rect(0, 190, width, 100, wash([0, ink[900], 0], [0.45, ink[900], 0.82]));
  return { width, height, body: clipped(bitten(1, 1, width - 2, height - 2, 13), view) };
}

/** The belly of the furnace, around its middle. */
function cauldron(): string {
  const bronze = wash([0, '#6FA596'], [0.5, '#2F6259'], [1, '#12302E']);
  const face =
    stroked('M-96 -6q10 -30 40 -26q20 4 18 24M96 -6q-10 -30 -40 -26q-20 4 -18 24', gold[300], 5) +
    circle(-60, 4, 13, gold[300], edge(2.4)) +
    circle(60, 4, 13, gold[300], edge(2.4)) +
    circle(-60, 4, 5, seal[500]) +
    circle(60, 4, 5, seal[500]) +
    stroked('M-70 58Q0 92 70 58M-40 70l8 18M40 70l-8 18M-6 76l6 16l6 -16', gold[300], 5);
  const ear = 'M-172 -86C-206 -98 -214 -160 -176 -170L-150 -166C-176 -156 -172 -118 -150 -108Z';
  const foot = 'M-128 118L-150 214H-108L-84 134Z';
  return (
    [ear, foot].map((d) => shape(d, bronze, edge(4)) + at(0, 0, shape(d, bronze, edge(4)), '-1 1')).join('') +
    shape('M-22 134L-18 226H18L22 134Z', bronze, edge(4)) +
    shape('M-186 -84C-196 20 -150 140 0 146C150 140 196 20 186 -84Z', bronze, edge(4)) +
    shape('M-182 -52Q0 -16 182 -52L184 -32Q0 6 -184 -32Z', '#1B433F', 'opacity=".7"') +
    stroked('M-182 -54Q0 -18 182 -54M-184 -30Q0 8 184 -30', gold[500], 3) +
    count(11, (i) =>
      at(-150 + i * 30, -38 + Math.cos((i - 5) / 3.4) * 14, stroked('M-8 6V-6H6V4H-2V-1', gold[300], 2.4)),
    ).join('') +
    face +
    stroked('M-166 -10C-160 50 -130 96 -96 116', '#BFE8DC', 7, 'opacity=".35"') +
    oval(0, -84, 190, 40, '#0E2624', edge(4)) +
    oval(0, -84, 168, 30, glow([0, '#FFF3B0'], [0.4, '#B9F26A'], [1, '#1E6A4F'])) +
    stroked('M-190 -84A190 40 0 0 0 190 -84', gold[500], 4)
  );
}

/** The hall of the furnace. It is seen from its foot up, as far as the stage reaches. */
export function hall(): Drawing {
  const height = 1580;
  // The client knows where the mouth is.
  const [middle, floor] = [830, 1090];
  const shelf = (left: number, y: number, gus: number[], size: number) =>
    rect(left - 10, y, 216, 14, WOOD, 0, edge(3)) +
    rect(left - 10, y + 3, 216, 2, gold[500]) +
    gus
      .map((i, place) => jar(left + 46 + place * 104, y, size, kinds[i].assetsId, quality[kinds[i].color - 1].line))
      .join('');
  const planks = count(13, (i) => `M${360 + (i - 6) * 60} ${floor}L${360 + (i - 6) * 150} ${height}`).join('');
  return {
    width: WIDTH,
    height,
    body:
      rect(0, 0, WIDTH, height, wash([0, '#12141F'], [0.4, '#1F2B33'], [1, '#12141F'])) +
      circle(360, middle - 60, 420, glow([0, '#8FE0A0', 0.55], [1, '#2F6259', 0])) +
      [60, 660]
        .map((x) => rect(x - 16, 0, 32, floor, lacquer[500], 0, edge(3)) + rect(x - 10, 0, 4, floor, '#7C3A30'))
        .join('') +
      circle(360, 330, 150, wash([0, night.sky[0]], [1, night.sky[1]]), edge(12, lacquer[500])) +
      clipped(
        'M210 330a150 150 0 1 0 300 0a150 150 0 1 0 -300 0Z',
        disc(400, 300, 62, night, 'gu hall') +
          at(210, 0, mountains(300, 430, 120, night.hill, 'gu hall', { alpha: 0.8, peaks: 3 })),
      ) +
      circle(360, 330, 143, 'none', `stroke="${gold[500]}" stroke-width="2.5"`) +
      [390, 545, 700]
        .map(
          (y, i) =>
            shelf(
              -4,
              y,
              [
                [3, 9],
                [8, 4],
                [6, 0],
              ][i],
              0.8,
            ) +
            shelf(
              518,
              y,
              [
                [10, 5],
                [2, 11],
                [7, 1],
              ][i],
              0.8,
            ),
        )
        .join('') +
      rect(0, floor, WIDTH, height - floor, wash([0, '#3A2A26'], [1, '#1A1416'])) +
      stroked(planks, '#120D0F', 3, 'opacity=".6"') +
      oval(360, floor + 6, 300, 60, '#20333A', edge(3)) +
      oval(360, floor - 4, 284, 52, wash([0, '#4C6A6B'], [1, '#2A3F44']), `stroke="${gold[500]}" stroke-width="3"`) +
      count(8, (i) => {
        const [dx, dy] = turn((i / 8) * 2 * Math.PI, 1);
        return circle(360 + dx * 250, floor - 4 + dy * 44, 5, gold[300]);
      }).join('') +
      at(360, middle + 60, cauldron(), 0.94) +
      lamp(44, floor + 40, 1.3, true) +
      lamp(650, floor + 40, 1.3, true) +
      fireflies(WIDTH, 120, 860, 34, GREENISH),
  };
}

/** The light over the furnace, which swells and fades. */
export const furnaceLight = (): Drawing => ({
  width: 480,
  height: 480,
  body: circle(240, 240, 240, glow([0, '#F6FFB0', 0.9], [0.35, '#9EF07A', 0.5], [1, '#3FA56A', 0])),
});

/** The light that swells behind a gu. */
export const aura = (): Drawing => ({
  width: 480,
  height: 480,
  body:
    circle(240, 240, 236, glow([0.3, '#FFF7D0', 0], [0.62, '#FFF3B0', 0.6], [0.7, '#FFF3B0', 0.2], [1, '#FFF3B0', 0])) +
    count(12, (i) => {
      const [dx, dy] = turn((i / 12) * 2 * Math.PI, 1);
      return circle(240 + dx * 152, 240 + dy * 152, i % 2 ? 3 : 5, '#FFFBE0');
    }).join(''),
});

const PLATES = [quality[0], quality[1], quality[2], quality[3], quality[4]];

/** Behind the name of an attribute, in the colour of the band that it has reached: 1 white to 5 orange. */
export function plate(band: string): Drawing | null {
  const color = PLATES[Number(band) - 1];
  if (!color) return null;
  const outline = 'M8 1H92L99 19L92 37H8L1 19Z';
  return {
    width: 100,
    height: 38,
    body:
      shape(outline, wash([0, color.line], [1, color.deep]), edge(2, lacquer[900])) +
      stroked('M10 5H90', '#FFFFFF', 1.6, 'opacity=".4"'),
  };
}

/** The stamp of a mutated gu. */
export const mutated = (write: (glyph: string) => string): Drawing => ({
  width: 72,
  height: 72,
  body:
    circle(36, 36, 35, glow([0.5, '#C77DFF', 0.7], [1, '#C77DFF', 0])) +
    shape(
      'M36 6L44 14L56 12L57 24L67 31L61 42L64 54L52 56L45 66L36 59L27 66L20 56L8 54L11 42L5 31L15 24L16 12L28 14Z',
      wash([0, '#9B5BE0'], [1, '#4B1F86']),
      edge(),
    ) +
    at(36, 37, write('異')),
});

/** The lock beside an attribute. */
export function lock(isShut: boolean): Drawing {
  const [metal, line] = isShut ? [wash([0, gold[100]], [1, gold[500]]), gold[700]] : ['#D8CBB0', '#A98C5C'];
  const bow = isShut ? 'M14 22V15a8 8 0 0 1 16 0V22' : 'M14 22V13a8 8 0 0 1 16 0';
  return {
    width: 44,
    height: 44,
    body:
      stroked(bow, line, 5) +
      rect(9, 21, 26, 18, metal, 4, edge(2, line)) +
      circle(22, 28, 2.8, line) +
      stroked('M22 29V34', line, 2.4),
  };
}

/** Turns the wash page to what a wash offers, or to what counts. */
export const turnButton = (write: (glyph: string) => string, glyph: string): Drawing => ({
  width: 56,
  height: 56,
  body:
    circle(28, 28, 26, wash([0, ink[500]], [1, ink[900]]), edge(2.4, gold[500])) +
    stroked('M12 20A18 18 0 0 1 42 16M44 36A18 18 0 0 1 14 40', gold[300], 2.6) +
    stroked('M42 8V17H33M14 48V39H23', gold[300], 2.6) +
    at(28, 29, write(glyph), 0.7),
});

const GLYPHS = ['甲', '鱗', '百', '絲'];
const GROUNDS = ['#3E6E96', '#6F56A0', '#A83A2C', jade[500]];

export function typeMark(type: string, write: (glyph: string) => string): Drawing | null {
  const i = Number(type) - 1;
  if (!GLYPHS[i]) return null;
  const body =
    circle(36, 37, 33, ink[900], 'opacity=".35"') +
    circle(36, 35, 32, GROUNDS[i], edge(2.4)) +
    circle(36, 35, 27, 'none', `stroke="${gold[300]}" stroke-width="1.6"`) +
    at(36, 36, write(GLYPHS[i]));
  return { width: 72, height: 72, body };
}
