// The treasure map of a new server: one picture, cut into nine pieces.
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  line,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { object } from '../../../art/object';
import { moods, mountains } from '../../../art/scene';
import { boat, house, pine } from '../../../art/scenery';
import { gold, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const SIZE = 576;
const PIECE = SIZE / 3;
const BROWN = '#6E4A2A';
const EDGE = edge();

/** Ink on old paper: hills, a river with a ferry, a path of dashes, and the cross at its end. */
function map(): string {
  const r = random('treasure map');
  const stains = Array.from({ length: 9 }, () =>
    circle(
      between(r, 0, SIZE),
      between(r, 0, SIZE),
      between(r, 40, 120),
      glow([0, '#A9793F', 0.28], [1, '#A9793F', 0]),
    ),
  );
  const river = pts('-20 380, 90 350, 190 400, 300 360, 380 420, 480 400, 600 470');
  const path = pts('96 470, 150 440, 210 300, 300 262, 360 190, 452 150');
  const waves = pts('60 372, 150 396, 262 388, 350 402, 440 424, 520 446').map(([x, y]) =>
    stroked(`M${x - 14} ${y}q7 -7 14 0t14 0`, '#5F8F98', 2.4),
  );
  const cross =
    stroked('M-17 -17L17 17M17 -17L-17 17', seal[500], 9) + stroked('M-17 -17L17 17M17 -17L-17 17', seal[700], 3);
  const needle = shape('M0 -34L8 0L0 34L-8 0Z', seal[500], EDGE) + shape('M-34 0L0 -8L34 0L0 8Z', gold[500], EDGE);
  return (
    rect(0, 0, SIZE, SIZE, wash([0, paper[200]], [1, '#D9BE8C'])) +
    stains.join('') +
    at(0, 0, mountains(SIZE, 250, 150, BROWN, 'map far', { alpha: 0.28, peaks: 5 })) +
    at(0, 40, mountains(SIZE, 210, 110, BROWN, 'map near', { alpha: 0.42, peaks: 6 })) +
    shape(ribbon(river, [52, 46, 54, 48, 56, 60, 70]), '#A9C7C2', `stroke="${BROWN}" stroke-width="2.4"`) +
    waves.join('') +
    boat(262, 398, 0.62) +
    house(104, 540, 0.72, 'map', { floors: 1, sign: '渡' }) +
    pine(520, 380, 0.72, moods.day, 'map a') +
    pine(40, 300, 0.62, moods.day, 'map b') +
    at(452, 528, object('lantern', 0, 0, 1.1)) +
    stroked(line(path), BROWN, 5, 'stroke-dasharray="14 13"') +
    circle(452, 140, 64, glow([0, gold[300], 0.75], [1, gold[300], 0])) +
    at(500, 96, object('chest', 0, 0, 1.2)) +
    at(440, 150, cross) +
    at(70, 78, circle(0, 0, 40, paper[100], `stroke="${BROWN}" stroke-width="2.4"`) + needle) +
    text(318, 536, '霽山藏寶', { size: 34, align: 'middle', color: BROWN }) +
    rect(0, 0, SIZE, SIZE, 'none', 0, `stroke="${BROWN}" stroke-width="12" opacity=".5"`)
  );
}

export function mapPiece(place: number): Drawing {
  const [column, row] = [(place - 1) % 3, Math.floor((place - 1) / 3) % 3];
  return { x: column * PIECE, y: row * PIECE, width: PIECE, height: PIECE, body: map() };
}

/** The tray on which the pieces are laid out, with the marks of their corners. */
export function mapBoard(): Drawing {
  const places = Array.from({ length: 9 }, (_, i) => {
    const [x, y] = [12 + (i % 3) * PIECE, 12 + Math.floor(i / 3) * PIECE];
    const corners = pts(
      `${x + 20} ${y + 20}, ${x + PIECE - 20} ${y + 20}, ${x + PIECE - 20} ${y + PIECE - 20}, ${x + 20} ${y + PIECE - 20}`,
    );
    return (
      shape(
        polygon(corners),
        'none',
        `stroke="${gold[700]}" stroke-width="1.6" stroke-dasharray="10 12" opacity=".6"`,
      ) + text(x + PIECE / 2, y + PIECE / 2, '一二三四五六七八九'[i], { size: 62, align: 'middle', color: '#6B3B36' })
    );
  });
  const outline = bitten(2, 2, 596, 596, 18);
  const body =
    clipped(outline, rect(0, 0, 600, 600, wash([0, lacquer[500]], [1, lacquer[700]])) + places.join('')) +
    stroked(outline, gold[500], 3) +
    pts('14 14, 586 14, 586 586, 14 586')
      .map(([x, y]) => circle(x, y, 5, gold[300], EDGE))
      .join('');
  return { width: 600, height: 600, body };
}

/** A note under a glass: there is something to follow. */
export function clueMark(): Drawing {
  const sheet =
    shape('M-30 -38H22L32 -26V38H-30Z', paper[100], EDGE) +
    stroked('M-18 -20H12M-18 -6H18M-18 8H4', BROWN, 3) +
    stroked('M-18 22H-4', seal[500], 3);
  const glass =
    stroked('M14 16L38 42', lacquer[500], 12) +
    circle(2, 4, 23, '#BFE0DC', `${EDGE.replace('2.2', '5')} fill-opacity=".55"`) +
    stroked('M-10 -4Q-6 -13 4 -14', paper[50], 4);
  const halo = circle(0, 0, 58, glow([0, gold[300], 0.8], [0.6, gold[300], 0.35], [1, gold[300], 0]));
  return { width: 116, height: 116, body: at(58, 58, halo + at(-4, -2, sheet, 0.95, -6) + at(4, 4, glass)) };
}
