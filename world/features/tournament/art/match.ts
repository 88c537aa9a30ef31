/** What shows while an opponent is looked for, and when he is found. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { times } from '../../../art/places/land';
import { fog, mountains } from '../../../art/scene';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { coil } from './dragon';

/** Two halves that chase each other, in a ring of signs. */
export function matchDisc(): Drawing {
  const size = 520;
  const signs = times(8, (i) =>
    at(
      0,
      0,
      times(3, (k) => {
        const y = -212 + k * 16;
        return (i >> k) & 1
          ? rect(-27, y, 54, 9, gold[100], 2)
          : rect(-27, y, 23, 9, gold[100], 2) + rect(4, y, 23, 9, gold[100], 2);
      }).join(''),
      1,
      i * 45,
    ),
  ).join('');
  const body =
    circle(0, 0, 246, wash([0, lacquer[500]], [1, lacquer[900]]), `stroke="${gold[300]}" stroke-width="5"`) +
    circle(0, 0, 232, 'none', `stroke="${gold[500]}" stroke-width="1.6"`) +
    signs +
    circle(0, 0, 156, jade[700], `stroke="${gold[300]}" stroke-width="4"`) +
    shape('M0 -154A154 154 0 0 1 0 154A77 77 0 0 1 0 0A77 77 0 0 0 0 -154Z', seal[500]) +
    circle(0, -77, 20, seal[500], edge(2)) +
    circle(0, 77, 20, jade[700], edge(2)) +
    circle(0, 0, 156, 'none', `stroke="${ink[900]}" stroke-width="3"`);
  return { width: size, height: size, body: at(size / 2, size / 2, body) };
}

/** The upper half is the opponent's, in ink, and the lower one the player's, in the colours of dawn. */
export function matchHalf(isTop: boolean): Drawing {
  const [width, height] = [720, 900];
  const outline = isTop ? `M0 0H${width}V${height - 140}L0 ${height}Z` : `M${width} 0V${height}H0V140Z`;
  const [hill, mist] = isTop ? ['#141C2C', '#7F93AE'] : ['#5A1E1A', '#F0C08A'];
  const view = isTop
    ? rect(0, 0, width, height, wash([0, '#1C2740'], [0.7, '#41587C'], [1, '#1A2234'])) +
      circle(500, 420, 190, glow([0, '#C4D4F0', 0.65], [1, '#C4D4F0', 0])) +
      circle(500, 420, 120, '#D7E2F2', 'opacity=".75"')
    : rect(0, 0, width, height, wash([0, '#F2B26E'], [0.5, '#D9683F'], [1, '#6E1F1A'])) +
      circle(220, 330, 220, glow([0, '#FFF0C8', 0.8], [1, '#FFF0C8', 0])) +
      circle(220, 330, 130, '#FFE7B4', 'opacity=".85"');
  const body =
    clipped(
      outline,
      view +
        mountains(width, isTop ? 760 : 560, 300, hill, `match${isTop}`, { alpha: 0.5, peaks: 5, steep: 1.2 }) +
        fog(width, isTop ? 640 : 450, 200, mist, 0.5) +
        mountains(width, isTop ? 900 : 760, 240, hill, `match${isTop}2`, { alpha: 0.75, peaks: 4, steep: 1 }) +
        fog(width, isTop ? 790 : 640, 180, mist, 0.4),
    ) +
    (isTop
      ? stroked(`M0 ${height - 2}L${width} ${height - 142}`, gold[300], 7)
      : stroked(`M0 142L${width} 2`, gold[300], 7));
  return { width, height, body };
}

/** A stroke of light along the edge between them. */
export function matchLight(): Drawing {
  const [width, height] = [720, 260];
  const body =
    shape('M-360 76Q-60 -8 360 -78Q70 30 -360 76Z', '#FFF6D8') +
    shape('M-360 72Q-40 -30 360 -74Q30 4 -360 72Z', '#FFD65A', 'opacity=".8"') +
    circle(0, 0, 124, glow([0, '#FFF3C4', 0.95], [0.5, '#FFD65A', 0.5], [1, '#FFD65A', 0])) +
    circle(0, 0, 62, wash([0, seal[300]], [1, seal[700]]), `stroke="${gold[100]}" stroke-width="5"`) +
    text(0, 4, '戰', { size: 74, align: 'middle', color: paper[50] });
  return { width, height, body: at(width / 2, height / 2, body) };
}

/** A tier of the preliminaries, with the sign of its name: the higher, the more of the dragon shows. */
export const tierBadge = (signs: string) => (id: string) => {
  const index = Number(id) - 1;
  const sign = signs[index];
  if (!sign) return null;
  const tint = quality[index + 1];
  const size = 140;
  const wings = times(index, (i) => {
    const y = 26 - i * 15;
    const wing = `M40 ${y}Q${62 + i * 2} ${y - 8} ${66 - i} ${y - 24}Q52 ${y - 16} 38 ${y - 14}Z`;
    return shape(wing, gold[300], edge(1.8)) + `<g transform="scale(-1 1)">${shape(wing, gold[300], edge(1.8))}</g>`;
  }).join('');
  const body =
    wings +
    at(0, 48, coil(pts('-52 8, -24 -10, 0 8, 24 -10, 52 8'), [8, 16, 20, 16, 8]), 1) +
    shape('M-42 -44L0 -62L42 -44V16Q40 42 0 58Q-40 42 -42 16Z', wash([0, tint.line], [1, tint.deep]), edge(3)) +
    shape('M-33 -37L0 -51L33 -37V14Q31 34 0 47Q-31 34 -33 14Z', 'none', `stroke="${gold[100]}" stroke-width="2"`) +
    oval(0, -4, 26, 26, glow([0, paper[50], 0.5], [1, paper[50], 0])) +
    text(0, 0, sign, { size: 46, align: 'middle', color: paper[50] });
  return { width: size, height: size, body: at(size / 2, size / 2 + 2, body) };
};
