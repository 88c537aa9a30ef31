/** What farms grow: on the plot, in the store, and in the album. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { count } from '../../../art/marks';
import { landscape, moods } from '../../../art/scene';
import { gold, ink, paper, quality } from '../../../art/tokens';
import { row } from '../../../sheets';

const cut = (path: string, fill: string, width = 2.2) => shape(path, fill, edge(width));
const line = (path: string, color: string = ink[900], width = 2) => stroked(path, color, width);
const [LEAF, DARK, PALE] = ['#6FA152', '#3F7040', '#A9C97A'];

/** A leaf that stands on (0, 0). */
const leaf = (size: number, lean: number, fill: string) =>
  at(0, 0, cut('M0 0C-15 -12 -15 -34 0 -48C15 -34 15 -12 0 0Z', fill) + line('M0 -4V-38', DARK, 1.6), size, lean);

/** The harvest, each in a box of 64 around (0, 0). */
export const produce: Record<number, string> = {
  1:
    cut('M-29 8C-32 -12 -18 -26 0 -26C18 -26 32 -12 29 8C24 24 -24 24 -29 8Z', PALE) +
    cut('M-20 12C-26 -6 -14 -22 0 -22C14 -22 26 -6 20 12C12 22 -12 22 -20 12Z', '#DCEBB8') +
    line('M0 18C-2 4 -2 -8 0 -20M-3 8C-10 2 -13 -4 -14 -10M3 8C10 2 13 -4 14 -10', LEAF, 2.4) +
    circle(-8, -16, 2.6, paper[50]) +
    circle(10, -13, 2, paper[50]),
  2:
    at(0, -10, leaf(0.46, -32, LEAF) + leaf(0.46, 32, LEAF) + leaf(0.54, 0, PALE)) +
    cut('M-19 0C-20 -12 -8 -15 0 -12C8 -15 20 -12 19 0C18 14 6 20 2 31C-6 20 -18 14 -19 0Z', '#C93C50') +
    line('M-12 -3Q-13 4 -8 10', '#F3B6BC', 3),
  3:
    line('M-4 30C-2 6 0 -8 12 -24M0 30C2 8 4 -2 20 -12M-8 30C-8 8 -8 -8 -6 -26', '#B98A2E', 3) +
    [
      [12, -24, 40],
      [20, -12, 70],
      [-6, -26, -8],
    ]
      .map(([x, y, lean]) =>
        at(
          x,
          y,
          count(7, (i) =>
            at(i % 2 ? 4 : -4, i * 4 - 4, oval(0, 0, 3.4, 5.4, gold[300], edge(1.2)), 1, i % 2 ? -26 : 26),
          ).join(''),
          1,
          lean,
        ),
      )
      .join(''),
  4:
    circle(0, 4, 31, glow([0, '#FFC65E', 0.7], [1, '#FFC65E', 0])) +
    cut('M-27 4C-28 -14 -12 -18 0 -14C12 -18 28 -14 27 4C26 22 12 26 0 23C-12 26 -26 22 -27 4Z', '#E8862E') +
    line('M-12 -13C-18 0 -16 16 -9 23M12 -13C18 0 16 16 9 23M0 -14V23', '#A8521A', 2) +
    cut('M-4 -14C-5 -22 2 -24 8 -26L10 -21C5 -20 4 -18 4 -14Z', DARK) +
    oval(-15, -2, 3, 7, '#FFE0A0'),
  5:
    cut('M-4 -14C12 -16 22 4 17 18C13 30 -8 30 -14 18C-19 6 -10 -2 -8 -12Z', '#6A4A97') +
    line('M-8 6Q-11 14 -6 20', '#B9A0DA', 3) +
    cut('M-14 -10C-12 -20 4 -24 10 -14L4 -9L0 -13L-5 -7L-8 -11Z', LEAF) +
    line('M-2 -18Q-4 -26 2 -29', DARK, 4),
  6:
    cut('M0 -14C-14 -28 -30 -8 -22 8C-16 20 -6 26 0 28C6 26 16 20 22 8C30 -8 14 -28 0 -14Z', '#F0A59A') +
    shape('M0 -13C12 -26 28 -8 21 7C16 18 6 25 1 27Q14 8 0 -13Z', '#D9606A', 'opacity=".6"') +
    line('M0 -13Q-8 4 1 25', '#B9503F', 1.8) +
    at(2, -15, leaf(0.42, 62, LEAF) + leaf(0.34, -50, PALE)),
};

type Ripeness = 'green' | 'ripe' | 'mutant';

const tuft = (color: string) =>
  [-44, 40, -20, 18, 0].map((lean, i) => leaf(0.82 + i * 0.05, lean, i % 2 ? color : PALE)).join('');
const fruits = (id: number, places: number[][], size: number) =>
  places.map(([x, y, lean = 0]) => at(x, y, produce[id], size, lean)).join('');

/** One plant, with its root at (0, 0). */
const plants: Record<number, (isGreen: boolean) => string> = {
  1: (isGreen) => tuft(LEAF) + (isGreen ? '' : at(0, -24, produce[1], 0.92)),
  2: (isGreen) =>
    (isGreen ? '' : at(0, -16, produce[2], 0.7)) + at(0, isGreen ? 0 : -25, tuft(LEAF), isGreen ? 1 : 0.8),
  3: (isGreen) =>
    isGreen
      ? count(7, (i) => line(`M${i * 5 - 15} 0Q${i * 7 - 21} -30 ${i * 12 - 36} -56`, i % 2 ? LEAF : PALE, 4)).join('')
      : at(-9, -28, produce[3], 0.9) + at(11, -26, produce[3], '-0.9 0.9'),
  4: (isGreen) =>
    line('M-28 0C-10 -22 10 -4 28 -20', DARK, 4) +
    at(-18, -6, leaf(0.7, -40, LEAF)) +
    at(14, -8, leaf(0.7, 36, LEAF)) +
    at(0, -8, leaf(0.8, 0, PALE)) +
    (isGreen
      ? circle(10, -10, 6, '#F6D34A', edge(1.6))
      : fruits(
          4,
          [
            [-13, -16],
            [16, -14],
          ],
          0.66,
        )),
  5: (isGreen) =>
    line('M0 0V-50M0 -22L-18 -38M0 -30L18 -46', DARK, 4.4) +
    [
      [0, -46, 0],
      [-16, -36, -50],
      [17, -44, 48],
    ]
      .map(([x, y, lean]) => at(x, y, leaf(0.6, lean, LEAF)))
      .join('') +
    (isGreen
      ? circle(-8, -30, 4, '#B9A0DA', edge(1.4))
      : fruits(
          5,
          [
            [-17, -18, 8],
            [15, -24, -8],
          ],
          0.64,
        )),
  6: (isGreen) =>
    line('M0 0C-4 -16 4 -26 0 -40M0 -28L-18 -44M0 -30L18 -48', '#7A5030', 6) +
    cut('M-34 -44C-44 -62 -26 -78 -12 -74C-4 -90 22 -88 24 -74C42 -72 44 -50 30 -44C18 -34 -20 -34 -34 -44Z', LEAF) +
    line('M-22 -56q8 -6 14 0M6 -68q8 -5 14 1', PALE, 3) +
    (isGreen
      ? ''
      : fruits(
          6,
          [
            [-19, -50],
            [4, -64],
            [21, -50],
          ],
          0.42,
        )),
};

/** Where the plants of a plot stand, from the back to the front, around its middle. */
const ROWS = [
  [0, -26],
  [-48, -2],
  [48, -2],
  [0, 20],
];

/** All that grows on one plot. `t` sways it. */
export function planted(id: number, ripeness: Ripeness, t: number): string {
  const isMutant = ripeness === 'mutant';
  const size = (isMutant ? 1 : ripeness === 'ripe' ? 0.86 : 0.66) * (id === 6 ? 0.9 : 1);
  const plants4 = ROWS.map(([x, y], i) => {
    const sway = Math.sin((t + i / 4) * 2 * Math.PI) * (isMutant ? 4 : 2.4);
    return (
      oval(x, y + 1, 24 * size, 6 * size, ink[900], 'opacity=".2"') +
      at(x, y, plants[id](ripeness === 'green'), size, sway)
    );
  });
  if (!isMutant) return plants4.join('');
  const sparks = count(7, (i) => {
    const age = (t + i / 7) % 1;
    const [x, y] = [Math.sin(i * 2.4) * 72, 14 - age * 104];
    return shape(
      `M${x} ${y - 7}L${x + 2} ${y}L${x} ${y + 7}L${x - 2} ${y}Z`,
      gold[100],
      `opacity="${(1 - age).toFixed(2)}"`,
    );
  });
  return circle(0, -24, 96, glow([0, '#FFDF7A', 0.6], [1, '#FFDF7A', 0])) + plants4.join('') + sparks.join('');
}

/** A paper bag with the picture of what will come out of it. */
const packet = (id: number) =>
  cut('M-19 -24H19L22 27H-22Z', '#D9B87C') +
  cut('M-21 -27H21L18 -17H-18Z', '#B98F5C') +
  circle(0, 5, 15, paper[50], edge(1.6)) +
  at(0, 5, produce[id], 0.4);

const ids = Object.keys(produce).map(Number);
export const farmThings: Record<string, string> = Object.fromEntries(
  ids.flatMap((id) => [
    [`crop_${id}`, produce[id]],
    [`seed_${id}`, packet(id)],
  ]),
);

/** A page of the album: the crop before its field. */
export function cropPhoto(id: string): Drawing | null {
  const kind = row('plantPhoto', Number(id));
  if (!kind) return null;
  const [width, height] = [360, 220];
  const { line: bright, deep } = quality[kind.color! - 1];
  const mood = { ...moods.day, disc: bright };
  const r = random(`crop${id}`);
  const furrows = count(4, (i) => {
    const y = 142 + i * 22;
    const green = count(9, (k) =>
      at(k * 44 + between(r, 0, 14) - 4, y, leaf(0.3 + i * 0.07, between(r, -18, 18), LEAF)),
    );
    return stroked(`M-10 ${y}Q180 ${y - 8} 370 ${y}`, '#8A6240', 12 + i * 2) + green.join('');
  });
  return {
    width,
    height,
    body:
      landscape(width, 160, mood, `crop${id}`, 0.7, { x: 186, y: 92, r: 70 }) +
      rect(0, 118, width, 110, wash([0, '#C3C98A'], [1, '#8FA35E'])) +
      furrows.join('') +
      circle(182, 116, 120, glow([0, paper[50], 0.55], [1, paper[50], 0])) +
      oval(182, 192, 78, 12, ink[900], 'opacity=".25"') +
      at(182, 120, produce[Number(id)], 2.3) +
      rect(0, 0, width, height, deep, 0, 'opacity=".06"'),
  };
}
