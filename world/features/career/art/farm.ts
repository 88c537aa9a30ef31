/** The farm: its field, its plots, and the signs over them. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  oval,
  type Point,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { beingOf, draw as figure } from '../../../art/figure';
import { count } from '../../../art/marks';
import { type ObjectName, objects } from '../../../art/object';
import { wood } from '../../../art/places/land';
import { leaves, reeds, tree, willow } from '../../../art/places/plants';
import { goose, haystack } from '../../../art/places/things';
import { landscape, type Mood, mistBand, moods } from '../../../art/scene';
import { fence, house, lamp, stone } from '../../../art/scenery';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { careerTitle } from './album';
import { produce } from './crops';

const [WIDTH, HEIGHT] = [720, 1580];
/**
 * A copy of the day mood with its own sun and ground. The spread leaves the shared moods.day as it
 * was for other scenes, while the field and the grain buyer's view both take their light from this
 * one.
 */
const mood: Mood = { ...moods.day, disc: '#F6C46A', ground: '#BFC98F' };
/** Where the grass begins. */
const GRASS = 330;

/**
 * Every tuft draws from the one generator r, so another call to it, or a change of order, moves
 * whatever is drawn later.
 */
function grass(): string {
  const r = random('farm');
  const tufts = count(150, () => {
    // Tufts start at y 420. The ground laid by field fades in from y 330 and reaches its second
    // stop at 0.06 of 1250, which is y 405, so no tuft stands in the fading strip.
    const [x, y] = [between(r, 0, WIDTH), between(r, GRASS + 90, HEIGHT)];
    // About one tuft in eight bears a flower. The second r() runs only when there is one, so a
    // changed chance also shifts the places of later tufts.
    const bloom = r() < 0.12 ? circle(x + 6, y - 14, 3.6, r() < 0.5 ? '#F6D34A' : '#F1F0E2') : '';
    return (
      stroked(`M${x} ${y}q-2 -8 -8 -12M${x} ${y}v-15M${x} ${y}q3 -8 9 -11`, '#6E9453', 2.2, 'opacity=".6"') + bloom
    );
  });
  return tufts.join('');
}

/** What a tall stage shows below the beds: water for them, with a wheel and geese. */
function pond(): string {
  const r = random('farm pond');
  // The path runs past the stage on the left, the right and below (-20, 740 and 1600 against 720 ×
  // 1580), so of its outline only the bank along the top is seen.
  const shore = 'M-20 1380C120 1300 240 1330 380 1350C520 1370 620 1310 740 1330V1600H-20Z';
  // Remainders scatter the waves without the generator: wave 3 starts at x 519 and y 1410 + 201 %
  // 150 = 1461. Starts stay within 0 to 689 across and 1410 to 1559 down.
  const waves = count(16, (i) => `M${(i * 173) % 690} ${1410 + ((i * 67) % 150)}q9 -6 18 0t18 0`).join('');
  return (
    stroked(shore, '#6E8A4E', 20, 'opacity=".4"') +
    shape(shore, wash([0, '#A9CDB9'], [1, '#5F9697'])) +
    stroked(shore, paper[50], 4, 'opacity=".7"') +
    stroked(waves, paper[50], 2.4, 'opacity=".6"') +
    at(420, 1420, goose().body, 0.9) +
    at(520, 1462, goose().body, '-0.8 0.8') +
    count(6, (i) => at(596 + i * 24, 1178 + (i % 2) * 8, reeds(r).body, 0.6)).join('') +
    stone(40, 1176, 1, 'a') +
    stone(84, 1190, 0.7, 'b')
  );
}

/** The owner's yard at the top, the dog's path below it, and the ground for nine beds. */
export function field(): Drawing {
  // Shared by the willow, the tree and the haystack in that order; swapping them below changes the
  // shape of each.
  const r = random('farm yard');
  const way = 'M-30 690C90 640 150 560 270 560C420 556 560 700 760 756';
  // Painted from back to front. The landscape is 470 high and the ground begins at 330, so they
  // overlap, and the ground's clear upper edge lets the hills run into it. The mist comes last to
  // veil that seam. The path is stroked twice, 74 wide and then 58, which leaves a darker rim of 8
  // on either side.
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      landscape(WIDTH, 470, mood, 'farm', 0.74, { x: 520, y: 250, r: 62 }) +
      rect(
        0,
        GRASS,
        WIDTH,
        HEIGHT - GRASS,
        wash([0, '#DCE0B4', 0], [0.06, '#CBD39C'], [0.5, '#A9BE78'], [1, '#7E9C5C']),
      ) +
      grass() +
      at(664, 520, willow(r, 0.6).body) +
      house(560, 520, 1.5, 'farmhouse', { sign: '田', lit: true }) +
      at(52, 480, tree(r, leaves.fresh, 0.95).body) +
      at(150, 560, haystack(r).body, 0.86) +
      fence(-10, 500, 150) +
      stroked(way, '#B99F6C', 74, 'opacity=".5"') +
      stroked(way, '#E3D3A4', 58) +
      lamp(470, 590, 1.1, true) +
      pond() +
      mistBand(-60, 400, 320, mood.mist, 'farm', 0.7) +
      mistBand(430, 372, 320, mood.mist, 'farm2', 0.6),
  };
}

/** The trodden ground on which all beds lie. */
export function beds(): Drawing {
  // The corners keep 12 units from the edge of the 744 × 560 picture, just enough for half of the
  // 22 wide rim.
  const diamond = 'M372 12L732 280L372 548L12 280Z';
  const body =
    stroked(diamond, '#6E8A4E', 22, 'opacity=".5"') +
    shape(diamond, wash([0, '#C9AE7A'], [1, '#A98B59']), 'opacity=".75"');
  return { width: 744, height: 560, body };
}

/** A cell of the client, with the plot's diamond in its middle. */
const [CELL, CELL_HIGH] = [290, 190];
/**
 * Half the width and half the height of a plot's diamond, and the thickness of the earth seen
 * below its front edges.
 */
const [HALF, RISE, DEEP] = [114, 74, 16];
/**
 * The diamond around (0, 0), widened by `grow`. Sideways it grows 1.5 times as much, close to the
 * ratio 114 : 74, so the sides stay nearly parallel: outline(5) reaches 79 up and 121.5 across.
 */
const outline = (grow = 0) => `M0 ${-RISE - grow}L${HALF + grow * 1.5} 0L0 ${RISE + grow}L${-HALF - grow * 1.5} 0Z`;

/**
 * Keyed by the plot's level. A level that is missing here has no picture, since land then returns
 * null.
 */
const SOILS: Record<number, [light: string, dark: string, rim: string]> = {
  0: ['#B9AE88', '#9C9170', '#7C7355'],
  1: ['#9A6B42', '#7A5030', '#8F6540'],
  2: ['#7E5230', '#5C3820', '#9A9F94'],
  3: ['#5E3E33', '#3E2721', '#DDB973'],
};
/**
 * Takes the place of light and dark when a plot is dry; the rim keeps the colour of its level, so
 * the level can still be told.
 */
const DRY: [string, string] = ['#CDAE7C', '#B08F5C'];

/** The bed of a plot: furrows, or cracks when it is dry, in a frame that tells its level. */
export function land(level: number, isDry: boolean): Drawing | null {
  const soil = SOILS[level];
  if (!soil) return null;
  const [light, dark] = isDry ? DRY : soil;
  // Each furrow starts on the upper left side and ends on the lower right one, parallel to the
  // other two. For i = 0, t is 0.1: it runs from (-102.6, -7.4) to (11.4, 66.6).
  const rows = count(5, (i) => {
    const t = (i + 0.5) / 5;
    return `M${-HALF + HALF * t} ${-RISE * t}l${HALF} ${RISE}`;
  }).join('');
  const cracks = 'M-60 -6L-34 4L-40 20L-16 30M-20 -34L-4 -18L-16 2L8 12L4 34M30 -30L40 -10L64 -4M40 -10L34 12L52 18';
  // Sine and cosine strew the weeds within 62 across and 34 down from the middle. Nothing is
  // random here, so the plot looks the same whenever it is drawn.
  const weeds = count(9, (i) => {
    const [x, y] = [Math.sin(i * 2.2) * 62, Math.cos(i * 1.7) * 34];
    return stroked(`M${x} ${y}q-2 -9 -9 -14M${x} ${y}v-18M${x} ${y}q3 -9 9 -12`, '#6E8A4E', 3);
  }).join('');
  // The light line lies 3 higher than the broad dark one, which makes a ridge with its shadow.
  const furrows = stroked(rows, dark, 9) + at(0, -3, stroked(rows, light, 3, 'opacity=".7"'));
  // Used from level 1 on. Level 0 shows weeds whether it is dry or not, and only its colours
  // change.
  const bed = isDry ? stroked(cracks, '#7A5A34', 3.4) + stroked(cracks, '#E6CE9E', 1.2) : furrows;
  const corners: Point[] = [
    [0, -RISE - 4],
    [HALF + 6, 0],
    [0, RISE + 4],
    [-HALF - 6, 0],
  ];
  const gems = corners.map(([x, y]) => circle(x, y, 6, jade[300], edge(1.8))).join('');
  // The two front faces of the bed, from y 79 at the lower corner down to 95. The rim is painted
  // afterwards and covers their upper edge.
  const side = `M${-HALF - 6} 0L0 ${RISE + 5}L${HALF + 6} 0V${DEEP}L0 ${RISE + 5 + DEEP}L${-HALF - 6} ${DEEP}Z`;
  // The middle of the diamond lies at y 83, 12 above that of the cell, so the side, which reaches
  // 95 below it, ends at 178 of 190. The highlight in `light` uses the same point; move both or it
  // slips off the plot. The clip cuts off furrows and weeds that cross the outline.
  return {
    width: CELL,
    height: CELL_HIGH,
    body: at(
      CELL / 2,
      CELL_HIGH / 2 - 12,
      shape(side, dark, edge(2)) +
        shape(outline(5), soil[2], edge(2)) +
        clipped(outline(), shape(outline(), wash([0, light], [1, dark])) + (level ? bed : weeds)) +
        stroked(outline(), ink[900], 1.6, 'opacity=".6"') +
        (level === 3 ? gems : ''),
    ),
  };
}

/** Lies on the plot under the player's finger. */
export const light = (): Drawing => ({
  width: CELL,
  height: CELL_HIGH,
  body: at(CELL / 2, CELL_HIGH / 2 - 12, shape(outline(), '#FFF7D0', 'opacity=".32"')),
});

/** What has just been sown. */
export const seedling = (): Drawing => ({
  width: 120,
  height: 70,
  body: at(
    60,
    46,
    [
      [0, -20],
      [-40, 0],
      [40, 0],
      [0, 18],
    ]
      .map(([x, y]) =>
        at(
          x,
          y,
          oval(0, 1, 15, 6, '#5C3820', edge(1.4)) +
            stroked('M0 0V-9', '#3F7040', 3) +
            shape(
              'M0 -8C-12 -8 -13 -18 -10 -20C-3 -20 0 -14 0 -8C0 -14 3 -20 10 -20C13 -18 12 -8 0 -8Z',
              '#A9C97A',
              edge(1.4),
            ),
        ),
      )
      .join(''),
  ),
});

/**
 * The sign's picture must be drawn around (0, 0) and fit the inner disc of radius 26. The pointer
 * is painted before the disc, which hides its top, and its tip comes to y 77 of 80.
 */
const badge = (body: string, fill: string): Drawing => ({
  width: 72,
  height: 80,
  body: at(
    36,
    35,
    circle(0, 3, 32, ink[900], 'opacity=".3"') +
      shape('M-9 26L0 42L9 26Z', fill, edge(2.4)) +
      circle(0, 0, 31, fill, edge(2.4)) +
      circle(0, 0, 26, paper[50], `stroke="${gold[500]}" stroke-width="1.8"`) +
      body,
  ),
});
/**
 * Strokes have no outline of their own, so the handle is laid in ink first and in wood over it: 8
 * against 4.6 leaves 1.7 of ink on each side. The worm is made the same way.
 */
const sickle =
  stroked('M-9 17L2 0', ink[900], 8) +
  stroked('M-9 17L2 0', wood.light, 4.6) +
  shape('M-2 -1C-14 -18 6 -26 18 -11C8 -16 0 -12 5 2Z', '#C3D0D2', edge(2));
const worm =
  stroked('M-17 8C-12 -4 -4 -4 0 5C4 14 12 12 15 0', ink[900], 14) +
  stroked('M-17 8C-12 -4 -4 -4 0 5C4 14 12 12 15 0', '#8DBB4F', 9.6) +
  circle(15, -5, 8, '#A9D06A', edge(2)) +
  circle(17, -7, 2.2, ink[900]);

/**
 * Functions, so a sign is drawn only when it is asked for. The first three share the badge; the
 * other two have sizes and anchors of their own, and the post of `unlock` stands near the lower
 * edge.
 */
export const signs: Record<string, () => Drawing> = {
  reap: () => badge(sickle, '#DDB973'),
  water: () => badge(at(0, 0, objects.drop, 0.72), '#5B9CC4'),
  worm: () => badge(worm, '#7DB661'),
  upgrade: () => ({
    width: 52,
    height: 52,
    body: at(
      26,
      26,
      circle(0, 0, 23, seal[500], edge()) +
        circle(0, 0, 18.6, 'none', `stroke="${gold[300]}" stroke-width="1.6"`) +
        shape('M0 -13L12 1H5V12H-5V1H-12Z', paper[50], edge(1.6)),
    ),
  }),
  unlock: () => ({
    width: 116,
    height: 84,
    body: at(
      58,
      76,
      stroked('M0 4V-26', ink[900], 11) +
        stroked('M0 4V-26', wood.plain, 7) +
        rect(-52, -68, 104, 46, wood.light, 6, edge(2.4)) +
        stroked('M-44 -60H44M-44 -30H44', wood.dark, 1.6, 'opacity=".5"') +
        text(0, -45, '開墾', { size: 30, align: 'middle', color: seal[700] }),
    ),
  }),
};

const TITLES = ['扶犁人', '荷鋤客', '桑麻翁', '稷下農', '五穀君'];
export const farmerTitle = (number: string) => careerTitle(TITLES, number);

/** A round button that stands on the field. */
export const farmButton = (thing: ObjectName | 'crop'): Drawing => ({
  width: 88,
  height: 88,
  body: at(
    44,
    44,
    circle(0, 3, 38, ink[900], 'opacity=".3"') +
      circle(0, 0, 38, ink[900], `fill-opacity=".78" stroke="${gold[300]}" stroke-width="2.4"`) +
      at(0, -6, thing === 'crop' ? produce[4] : objects[thing], 0.8),
  ),
});

/** Who buys crops, behind his sacks. */
export function grainBuyer(): Drawing {
  const [width, height] = [624, 150];
  // The buyer's origin is at y 240, far below the 150 of the view, so only his upper part is seen.
  // The crops stand 44 apart, every second one 8 higher.
  const view =
    landscape(width, 150, mood, 'grain buyer', 0.7, { x: 480, y: 60, r: 44 }) +
    rect(0, 110, width, 40, wash([0, '#B98F5C'], [1, '#6E4A2E'])) +
    at(112, 240, figure(beingOf('hero_110122')), 1) +
    count(4, (i) => at(462 + i * 44, 112 - (i % 2) * 8, produce[[4, 1, 6, 2][i]], 0.76)).join('');
  // Without this clip the buyer would hang out below the banner.
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), view) };
}
