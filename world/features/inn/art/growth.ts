/** What the inn grows into: its house for each grade, its furniture as it is sold, and the grounds of those screens. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  type Point,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { objects } from '../../../art/object';
import { alpha, d, rock, times, wood } from '../../../art/places/land';
import { plum } from '../../../art/places/plants';
import { cottage, house } from '../../../art/places/things';
import { framed } from '../../../art/poster';
import { disc, fog, moods, mountains } from '../../../art/scene';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { row } from '../../../sheets';
import { figures } from './figures';
import { lantern } from './fixtures';
import { street } from './fronts';

const HOUSE = { width: 640, height: 560, x: 320, foot: 520 };

const inn = (size: number, floors: number, sign = '客棧') => house(size, 3, { floors, sign, lit: true }).body;
const wings = (size: number, floors: number, apart: number) =>
  [-apart, apart].map((x) => at(x, -14, inn(size, floors, ''))).join('');
const lanterns = (half: number, y: number, size = 0.6) =>
  [-half, half].map((x) => at(x, y, lantern('', size))).join('');
const steps = (half: number) =>
  times(3, (i) =>
    rect(-half + i * 12, -6 + i * 9, (half - i * 12) * 2, 10, i % 2 ? rock.light : rock.plain, 2, edge(1.6)),
  ).join('');

/** The tower of the last grade has a golden top. */
const crown = (y: number) =>
  circle(0, y, 48, glow([0, '#FFE9A8', 0.8], [1, '#FFE9A8', 0])) +
  stroked(`M0 ${y + 20}V${y - 26}`, gold[500], 5) +
  [0, -12, -22].map((up, i) => circle(0, y + up, 9 - i * 2.4, gold[300], edge(1.6))).join('');

const houses = [
  at(0, 0, cottage(true).body, 1.25) +
    at(-150, -40, lantern('', 0.6)) +
    rect(-46, -156, 92, 34, wood.dark, 4, edge()) +
    text(0, -138, '客棧', { size: 24, color: gold[100], align: 'middle', gap: 3 }),
  inn(2.1, 1) + lanterns(190, -150),
  inn(2, 2) + lanterns(190, -140),
  wings(1.15, 1, 168) + inn(1.9, 2) + lanterns(250, -100),
  wings(1.25, 2, 166) + steps(170) + inn(1.85, 3) + lanterns(252, -130, 0.7),
  wings(1.3, 2, 168) + steps(190) + inn(2, 3) + at(0, -366, inn(0.84, 1, '')) + crown(-470) + lanterns(254, -150, 0.8),
];

const gradeHouse = (grade: number): Drawing | null =>
  houses[grade] ? { width: HOUSE.width, height: HOUSE.height, body: at(HOUSE.x, HOUSE.foot, houses[grade]) } : null;

const PICTURE = { width: 420, height: 308, foot: 274 };

/** A skin as the room shows it: a table with its stools. */
function furniture(skin: number): Drawing | null {
  const { assets = 0, childAssets = 0 } = row('furnitureSkin', skin) ?? {};
  const drawn = (id: number) => figures[(row('assets', id)?.url ?? '').replace('inn_', '')];
  const piece = drawn(assets);
  if (!piece) return null;
  const stool = drawn(childAssets)?.actions.stand.draw(0) ?? '';
  const scale = Math.min(1.9, 258 / piece.high, 194 / (stool ? 112 : piece.half));
  const body = (stool && [-82, 82].map((x) => at(x, -8, stool)).join('')) + piece.actions.stand.draw(0);
  return { ...PICTURE, body: at(PICTURE.width / 2, PICTURE.foot, body, scale) };
}

/** A corner of the hall, for one piece to stand in. */
function nook(width = 322, height = 250): Drawing {
  const floor = height - 84;
  const boards = times(3, (i) => d`M0 ${floor + 14 + i * 26}H${width}`).join('');
  return {
    width,
    height,
    body: clipped(
      bitten(0, 0, width, height, 9),
      rect(0, 0, width, floor, wash([0, '#C9AC7E'], [0.4, '#EADBBB'], [1, '#E2CFA6'])) +
        rect(0, floor - 20, width, 22, wood.plain, 0, edge(1.6)) +
        rect(0, floor, width, height - floor, '#C0935E') +
        stroked(boards, '#86592F', 1.6) +
        oval(width / 2, floor + 32, 136, 34, '#8FA38A', alpha(0.8)) +
        oval(width / 2, floor + 32, 124, 28, '#D9CB9A') +
        circle(width / 2, 70, 150, glow([0, '#FFF3C8', 0.6], [1, '#FFF3C8', 0])),
    ),
  };
}

const [WIDTH, HEIGHT] = [720, 1100];

/** A street by day, wide enough for any of the houses, which stands at its end. */
function infoGround(): Drawing {
  const foot = HEIGHT - 210;
  const { day } = moods;
  const r = random('innInfo');
  const cobbles = times(46, () =>
    oval(r() * WIDTH, foot + 30 + r() * 170, 14 + r() * 18, 4 + r() * 2, ink[900], alpha(0.09)),
  );
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, day.sky[0]], [0.8, day.sky[1]])) +
      disc(360, foot - 330, 190, { ...day, disc: seal[500] }, 'inn') +
      mountains(WIDTH, foot - 20, 330, day.hill, 'innFar', { alpha: 0.35, peaks: 3 }) +
      fog(WIDTH, foot - 190, 150, day.mist, 0.8) +
      mountains(WIDTH, foot, 170, day.hill, 'innNear', { alpha: 0.6, peaks: 5 }) +
      fog(WIDTH, foot - 90, 120, day.mist, 0.9) +
      rect(0, foot, WIDTH, HEIGHT - foot, wash([0, '#E2CFA0'], [1, '#CDB686'])) +
      cobbles.join('') +
      at(44, foot + 26, plum(r, '#EE9C9A', 1.5).body) +
      at(690, foot + 40, plum(r, '#EFA595', 1.3).body),
  };
}

/** The night in which the inn's stars are lit. */
function starGround(): Drawing {
  const [width, height] = [720, 1410];
  const { night } = moods;
  const r = random('innStars');
  const foot = height - 190;
  const stars = times(190, () => circle(r() * width, r() * foot, 0.7 + r() * 1.7, paper[50], alpha(0.3 + r() * 0.6)));
  const river: Point[] = pts('-60 900, 120 720, 330 620, 520 400, 800 160');
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#0F1626'], [0.6, '#2A3A58'], [1, '#51667F'])) +
      shape(ribbon(river, [120, 190, 230, 190, 120]), '#8FA6D0', alpha(0.13)) +
      shape(ribbon(river, [40, 80, 100, 80, 40]), '#C9D6F0', alpha(0.12)) +
      stars.join('') +
      mountains(width, foot - 40, 300, night.hill, 'innStarFar', { alpha: 0.5, peaks: 4 }) +
      fog(width, foot - 190, 150, night.mist, 0.5) +
      mountains(width, foot + 20, 170, night.hill, 'innStarNear', { alpha: 0.9, peaks: 5 }) +
      rect(0, foot + 10, width, height - foot, night.hill) +
      fog(width, foot - 100, 130, night.mist, 0.6),
  };
}

const PANES = 4;

/** The wall of the hall where the staff waits, with the gallery over it. */
function staffGround(): Drawing {
  const [width, height, floor] = [720, 960, 660];
  const lattice = (x: number, y: number, wide: number, high: number) =>
    rect(x, y, wide, high, '#FFDF9E', 0, 'stroke="#7A3226" stroke-width="8"') +
    stroked(
      times(5, (n) => d`M${x + ((n + 1) * wide) / 6} ${y}v${high}`).join('') +
        times(2, (n) => d`M${x} ${y + ((n + 1) * high) / 3}h${wide}`).join(''),
      '#7A3226',
      2.6,
    );
  const windows = times(PANES, (i) => lattice(44 + i * 168, 424, 128, 118) + lattice(44 + i * 168, 60, 128, 130));
  const boards = times(8, (i) => d`M0 ${floor + 18 + i * 42}H${width}`).join('');
  const joints = times(8, (i) => d`M${80 + ((i * 227) % 560)} ${floor + 18 + i * 42}v42`).join('');
  const balusters = times(24, (i) => rect(i * 30 + 10, 230, 9, 70, '#7A3226', 0, edge(1.4)));
  return {
    width,
    height,
    body:
      rect(
        0,
        0,
        width,
        floor,
        wash([0, '#6B4A34'], [0.3, '#8A6244'], [0.5, '#C9AC7E'], [0.6, '#EADBBB'], [1, '#E2CFA6']),
      ) +
      windows.join('') +
      balusters.join('') +
      rect(-4, 218, width + 8, 14, wood.plain, 0, edge()) +
      rect(0, 300, width, 36, '#7A3226', 0, edge()) +
      times(6, (i) => rect(i * 122 + 14, 308, 80, 20, jade[700], 9, `stroke="${gold[300]}" stroke-width="1.6"`)).join(
        '',
      ) +
      rect(0, floor - 66, width, 68, wood.plain, 0, edge()) +
      times(11, (i) => rect(i * 68 + 8, floor - 54, 52, 42, wood.dark, 4, alpha(0.35))).join('') +
      rect(0, floor, width, height - floor, '#C0935E') +
      stroked(boards + joints, '#86592F', 1.6, alpha(0.7)) +
      rect(0, floor, width, 70, wash([0, ink[900], 0.3], [1, ink[900], 0])) +
      [190, 360, 530].map((x, i) => at(x, 336, lantern('迎賓客'[i], 0.86))).join('') +
      oval(360, floor + 130, 380, 150, glow([0, '#FFE9A8', 0.5], [1, '#FFE9A8', 0])),
  };
}

/** A tree with coins for leaves, its foot at (0, 0) and 200 high at size 1. */
export function moneyTree(size: number): string {
  const fruit = pts('-66 -96, -40 -134, -8 -160, 30 -150, 60 -118, 74 -84, -30 -92, 24 -102, 0 -126, -58 -62, 56 -58');
  const boughs = fruit.map(([x, y]) => d`M0 -44Q${x * 0.16} ${y + 14} ${x} ${y - 6}`).join('');
  return at(
    0,
    0,
    circle(0, -108, 112, glow([0, '#FFF3B8', 0.85], [1, '#FFE08A', 0])) +
      stroked('M0 0Q-8 -30 0 -50', ink[900], 17) +
      stroked(boughs, ink[900], 8) +
      stroked('M0 0Q-8 -30 0 -50', gold[500], 12) +
      stroked(boughs, gold[500], 4.4) +
      fruit
        .map(
          ([x, y], i) =>
            stroked(d`M${x} ${y - 6}V${y + 6}`, seal[500], 2) +
            at(x, y + 12, i % 4 === 1 ? objects.jade : objects.coin, 0.5),
        )
        .join('') +
      [-30, 30, 0].map((x) => at(x, x ? -4 : -12, objects.ingot, 0.62)).join('') +
      shape('M-54 -4H54L44 26Q0 36 -44 26Z', wash([0, seal[500]], [1, seal[700]]), edge()) +
      rect(-60, -10, 120, 12, gold[300], 5, edge(1.8)) +
      text(0, 14, '招財', { size: 21, color: gold[100], align: 'middle', gap: 2 }),
    size,
  );
}

const drawPoster = (): Drawing => ({
  width: 648,
  height: 430,
  body:
    street(648, 430, 'night', 560) +
    disc(300, 190, 130, { ...moods.night, disc: '#F6E3AF' }, 'innDraw') +
    rect(0, 360, 648, 70, wash([0, '#55606A'], [1, '#3A4450'])),
});
const drawTree = (): Drawing => ({ width: 648, height: 430, body: at(300, 372, moneyTree(1.62)) });

const star = 'M0 -40L11.4 -14.2L39 -12L17.6 5.6L25 33L0 17.6L-25 33L-17.6 5.6L-39 -12L-11.4 -14.2Z';
export const node = (lit: boolean): Drawing => ({
  width: 84,
  height: 84,
  body:
    (lit ? circle(42, 42, 42, glow([0, '#FFE9A8', 0.95], [1, '#FFE08A', 0])) : '') +
    at(
      42,
      44,
      shape(star, lit ? wash([0, '#FFF3B8'], [1, gold[500]]) : wash([0, '#5B6B88'], [1, '#36435C']), edge(3)),
      0.7,
    ),
});

export const growthPictures = {
  'inn/grade/*.png': (grade: string) => gradeHouse(Number(grade)),
  'inn/furniture/*.png': (skin: string) => furniture(Number(skin)),
  'ui/bg/inn_nook_bg.png': () => nook(),
  'ui/bg/inn_info_bg.jpg': infoGround,
  'ui/bg/inn_star_bg.jpg': starGround,
  'ui/bg/inn_staff_bg.jpg': staffGround,
  'ui/bg/inn_draw_bg.png': () => framed(drawPoster()),
  'ui/bg/inn_draw_bg_front.png': () => framed(drawTree()),
  'ui/growth/inn_on.png': () => node(true),
  'ui/growth/inn_off.png': () => node(false),
};
