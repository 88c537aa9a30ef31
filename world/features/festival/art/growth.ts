// What a whole server grows: the snowman and the tree, each in four stages. Feet in the middle of the lower edge.
import {
  at,
  between,
  blob,
  circle,
  type Drawing,
  edge,
  oval,
  type Point,
  pts,
  random,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { objects } from '../../../art/object';
import { gold, ink, paper, seal } from '../../../art/tokens';

const SIZE = 650;
const EDGE = edge(6);
/**
 * The path's outline lies in the middle of its stroke: 18 reaches 9 outwards and the ink line of 6
 * reaches 3, which leaves a pale rim of 6 around each cut piece. If the ink is made wider, this
 * must grow too.
 */
const CUT = `stroke="${paper[50]}" stroke-width="18" stroke-linejoin="round"`;
const SNOW = wash([0, '#FFFFFF'], [0.6, '#EAF1F4'], [1, '#B4C9D6']);
const WOOD = '#6B4630';

/** Cut from paper: a pale rim, the ink line, and what is painted on it. */
const cut = (d: string, fill: string, more = '') => shape(d, fill, CUT) + shape(d, fill, EDGE) + more;

/**
 * Two half ovals, because an arc that ends where it starts draws nothing. The height is 0.94 of
 * the width: for y = -190 and r = 160 the ball reaches from about -340 to -40.
 */
const ballPath = (y: number, r: number) =>
  `M${-r} ${y}a${r} ${r * 0.94} 0 1 0 ${2 * r} 0a${r} ${r * 0.94} 0 1 0 ${-2 * r} 0Z`;
const ball = (y: number, r: number) =>
  cut(ballPath(y, r), SNOW) +
  stroked(
    `M${-r * 0.66} ${y + r * 0.5}Q${-r * 0.1} ${y + r * 0.84} ${r * 0.5} ${y + r * 0.62}`,
    '#9DB6C6',
    7,
    'opacity=".7"',
  ) +
  oval(-r * 0.4, y - r * 0.46, r * 0.2, r * 0.11, '#FFFFFF');

/**
 * `width` is the half width, so 270 gives a heap 540 across. The outline's last point lies at 12,
 * under the ground line, and rounds the lower side. The two shadow strokes start in proportion to
 * the heap but keep a fixed length.
 */
const heap = (width: number, height: number) =>
  cut(
    blob(
      pts(
        `${-width} 0, ${-width * 0.72} ${-height * 0.5}, ${-width * 0.2} ${-height}, ${width * 0.3} ${-height * 0.9}, ${width * 0.74} ${-height * 0.44}, ${width} 0, 0 12`,
      ),
    ),
    SNOW,
    stroked(
      `M${-width * 0.6} ${-height * 0.2}q40 26 90 8M${width * 0.16} ${-height * 0.34}q50 24 110 2`,
      '#9DB6C6',
      7,
      'opacity=".7"',
    ),
  );

/**
 * The same path in ink and then in wood at half the width; both copies must stay alike. For side
 * 1, y = -330 and length 130 it goes from (90, -330) to (220, -395), steps back by (44.2, 20.8)
 * and sets two twigs. The start at 90 is meant to be covered, so arms are drawn before the balls:
 * at that height the ball of 112 is about 90.5 to each side.
 */
const arm = (side: number, y: number, length: number) =>
  stroked(
    `M${side * 90} ${y}l${side * length} ${-length * 0.5}m${-side * length * 0.34} ${length * 0.16}l${side * length * 0.08} ${-length * 0.34}m${side * length * 0.14} ${length * 0.1}l${side * length * 0.36} ${length * 0.02}`,
    ink[900],
    20,
  ) +
  stroked(
    `M${side * 90} ${y}l${side * length} ${-length * 0.5}m${-side * length * 0.34} ${length * 0.16}l${side * length * 0.08} ${-length * 0.34}m${side * length * 0.14} ${length * 0.1}l${side * length * 0.36} ${length * 0.02}`,
    WOOD,
    10,
  );

/**
 * Offsets grow with `size` around the height `y` of the eyes, apart from the shift of 3 that puts
 * the light in them. The carrot runs from -4 to 70, so the face looks to the right.
 */
function face(y: number, size: number): string {
  const eyes = [-1, 1].map(
    (side) => circle(side * 30 * size, y, 9 * size, ink[900]) + circle(side * 30 * size - 3, y - 3, 3 * size, '#FFF'),
  );
  const cheeks = [-1, 1].map((side) => circle(side * 52 * size, y + 26 * size, 13 * size, '#F3A08C', 'opacity=".7"'));
  return (
    cheeks.join('') +
    eyes.join('') +
    shape(
      `M${-4 * size} ${y + 10 * size}L${70 * size} ${y + 24 * size}L${-2 * size} ${y + 30 * size}Z`,
      '#F08B2E',
      EDGE,
    ) +
    stroked(
      `M${-24 * size} ${y + 46 * size}Q${2 * size} ${y + 66 * size} ${30 * size} ${y + 46 * size}`,
      ink[900],
      6 * size,
    )
  );
}

/**
 * `half` is half the width of the neck. The hanging end is cut first so that the loop lies over
 * its beginning, and the gold stripes go on top of the loop.
 */
const scarf = (y: number, half: number) =>
  cut(
    ribbon(pts(`${half * 0.5} ${y + 6}, ${half * 0.74} ${y + 70}, ${half * 0.6} ${y + 132}`), [44, 46, 50]),
    seal[500],
  ) +
  cut(ribbon(pts(`${-half} ${y - 12}, 0 ${y + 16}, ${half} ${y - 12}`), [46, 52, 46]), seal[500]) +
  stroked(`M${-half * 0.5} ${y - 20}v42M0 ${y - 8}v44M${half * 0.5} ${y - 20}v42`, gold[300], 7);

const buttons = (...places: number[]) => places.map((y) => circle(8, y, 12, seal[500], EDGE)).join('');

/** A bucket that somebody has left on his head. */
const bucket = (y: number) =>
  cut(`M-62 ${y}L-46 ${y - 92}H54L70 ${y}Z`, wash([0, '#E2604A'], [1, '#9E2515'])) +
  stroked(`M-56 ${y - 30}H64`, gold[300], 9) +
  stroked(`M-46 ${y - 92}Q4 ${y - 136} 54 ${y - 92}`, ink[900], 6);

/**
 * Stage 1 is the first entry. The entries are functions, so that just the stage asked for is
 * built. Each adds its pieces from back to front: poles and cape before the snow they stand in or
 * behind, hats after the face. A piece moved within the sum changes what covers it.
 */
const snowStages: (() => string)[] = [
  () =>
    stroked('M150 -40L214 -392', ink[900], 20) +
    stroked('M150 -40L214 -392', WOOD, 10) +
    cut('M206 -378L316 -346L198 -300Z', seal[500]) +
    heap(270, 330) +
    circle(-96, -110, 44, SNOW, EDGE) +
    circle(-40, -70, 32, SNOW, EDGE) +
    at(120, -74, objects.bowl, 1.9),
  () =>
    arm(-1, -330, 130) +
    arm(1, -330, 130) +
    heap(230, 90) +
    ball(-190, 160) +
    ball(-392, 112) +
    buttons(-240, -170) +
    face(-410, 1.15) +
    bucket(-470),
  () =>
    arm(-1, -330, 170) +
    arm(1, -330, 170) +
    heap(280, 80) +
    ball(-170, 180) +
    ball(-350, 130) +
    ball(-478, 92) +
    buttons(-390, -330, -200) +
    scarf(-420, 86) +
    face(-492, 0.95) +
    cut(
      'M-150 -540Q0 -580 150 -540Q92 -632 0 -640Q-92 -632 -150 -540Z',
      '#D9A94E',
      stroked('M-112 -560Q0 -590 112 -560M-60 -610L-84 -552M60 -610L84 -552M0 -636V-566', '#8A6A34', 5),
    ),
  () =>
    cut(
      blob(pts('-110 -420, -250 -190, -280 -20, -120 0, 120 0, 280 -20, 250 -190, 110 -420')),
      wash([0, seal[500]], [1, seal[700]]),
    ) +
    stroked('M246 20L206 -600', ink[900], 22) +
    stroked('M246 20L206 -600', WOOD, 12) +
    cut('M180 -548L200 -640L232 -552L206 -520Z', '#C3D0D2') +
    arm(-1, -330, 130) +
    heap(250, 70) +
    ball(-170, 176) +
    ball(-350, 132) +
    cut(
      blob(pts('-120 -250, 0 -226, 120 -250, 112 -190, 0 -160, -112 -190')),
      gold[300],
      stroked('M-84 -214H84', gold[700], 7) + circle(0, -206, 22, seal[500], EDGE),
    ) +
    ball(-474, 90) +
    buttons(-380, -330) +
    face(-484, 0.95) +
    cut(
      'M-104 -508Q-110 -600 0 -606Q110 -600 104 -508L60 -528Q0 -540 -60 -528Z',
      wash([0, '#F6E3AF'], [1, gold[500]]),
      circle(0, -560, 17, seal[500], EDGE),
    ) +
    cut(ribbon(pts('0 -600, 20 -640, 74 -634, 108 -588'), [22, 36, 32, 2]), seal[500]),
];

/**
 * A crown of leaves around (x, y), the same each time for the same seed. Outline and strokes draw
 * from one series, so another number of outline points would also move every stroke.
 */
const leafy = (x: number, y: number, r: number, light: string, deep: string, seed: string): string => {
  const q = random(seed);
  // Eleven points round an oval, each pushed in or out by up to a tenth. With r = 120 they lie 108
  // to 132 away sideways and 86.4 to 105.6 up or down.
  const ring = Array.from({ length: 11 }, (_, i): Point => {
    const angle = (i / 11) * 2 * Math.PI;
    const far = r * between(q, 0.9, 1.1);
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.8];
  });
  const strokes = Array.from({ length: 7 }, () => {
    const [a, b] = [x + between(q, -r * 0.6, r * 0.5), y + between(q, -r * 0.4, r * 0.5)];
    return stroked(`M${a} ${b}q${r * 0.12} ${r * 0.12} ${r * 0.26} 0`, deep, 5, 'opacity=".6"');
  });
  return cut(blob(ring), wash([0, light], [1, deep]), strokes.join(''));
};

/**
 * Each branch is three strokes over each other, pale, ink and wood: 57, 43 and 31 wide for a trunk
 * of 70. The wood's width is half the trunk's less 4, so `width` must be above 8. The trunk is cut
 * last and covers the lower ends of the branches, which start on its middle line.
 */
const trunk = (height: number, width: number, ...branches: string[]) =>
  branches
    .map(
      (path) =>
        stroked(path, paper[50], width * 0.5 + 22) +
        stroked(path, ink[900], width * 0.5 + 8) +
        stroked(path, WOOD, width * 0.5 - 4),
    )
    .join('') +
  cut(
    `M${-width * 1.3} 4Q${-width * 0.5} -30 ${-width * 0.5} ${-height * 0.4}L${-width * 0.34} ${-height}H${width * 0.34}L${width * 0.5} ${-height * 0.4}Q${width * 0.5} -30 ${width * 1.3} 4Q0 -18 ${-width * 1.3} 4Z`,
    wash([0, '#8A5D3E'], [1, '#4E3222']),
    stroked(
      `M${-width * 0.14} ${-height * 0.84}q${width * 0.2} ${height * 0.3} 0 ${height * 0.6}M${width * 0.2} ${-height * 0.6}q${-width * 0.1} ${height * 0.2} 0 ${height * 0.4}`,
      '#3B2418',
      6,
      'opacity=".7"',
    ),
  );

/**
 * The box bounds the middles of the flowers, not their petals, which reach 1.12 times `size`
 * beyond: about 22 for a size of 20.
 */
const blossoms = (
  seed: string,
  count: number,
  [left, top, width, height]: number[],
  size: number,
  color: string,
): string => {
  const r = random(seed);
  return Array.from({ length: count }, () => {
    const [x, y] = [between(r, left, left + width), between(r, top, top + height)];
    // One petal is placed above the middle and turned about it in steps of 72 degrees.
    const petals = [0, 72, 144, 216, 288].map((turn) =>
      at(0, 0, circle(0, -size * 0.62, size * 0.5, color, `stroke="${seal[700]}" stroke-width="2"`), 1, turn),
    );
    // Five petals look the same again after 72 degrees, so a turn between 0 and 70 gives nearly
    // every position there is.
    return at(x, y, petals.join('') + circle(0, 0, size * 0.3, gold[300]), 1, between(r, 0, 70));
  }).join('');
};
/**
 * The cord ends at `y + drop` and the middle of the thing sits 34 lower. From -270 with a drop of
 * 24 the cord ends at -246 and the lantern hangs at -212.
 */
const hung = (x: number, y: number, thing: 'lantern' | 'bell', drop: number) =>
  stroked(`M${x} ${y}v${drop}`, gold[700], 4) + at(x, y + drop + 34, objects[thing], 1.3);

/**
 * Built once and shared by all four trees. It reaches to 14 below the ground line, and the trunk
 * is drawn over it.
 */
const earth = cut(
  blob(pts('-210 0, -130 -44, 0 -58, 140 -44, 214 0, 0 14')),
  wash([0, '#8A6B4A'], [1, '#5A4230']),
  stroked('M-110 -20q30 10 60 0M30 -26q36 12 74 0', '#3F2C1F', 6, 'opacity=".6"'),
);

/**
 * Same order and numbering as the snowman's stages. The outer crowns come before the middle ones
 * and so lie behind them; blossoms, lanterns and bells follow the leaves, which would otherwise
 * hide them.
 */
const treeStages: (() => string)[] = [
  () =>
    earth +
    stroked('M0 -46Q-16 -220 12 -360', ink[900], 30) +
    stroked('M0 -46Q-16 -220 12 -360', '#6E9E4E', 18) +
    cut(
      blob(pts('4 -340, 70 -470, 210 -520, 196 -400, 100 -330')),
      wash([0, '#A9D36E'], [1, '#5C9A4A']),
      stroked('M24 -348Q110 -400 186 -496', '#3F6B34', 6),
    ) +
    cut(
      blob(pts('-2 -300, -90 -400, -220 -420, -190 -310, -90 -262')),
      wash([0, '#B9DD7E'], [1, '#6BA655']),
      stroked('M-16 -296Q-110 -330 -200 -402', '#3F6B34', 6),
    ) +
    cut(blob(pts('10 -352, -20 -430, 14 -500, 46 -430')), '#C6E58C'),
  () =>
    earth +
    trunk(330, 70, 'M0 -230L110 -330', 'M0 -200L-100 -310') +
    leafy(-110, -380, 120, '#9CCB66', '#4B8442', 'sapling1') +
    leafy(120, -396, 126, '#8FC25C', '#467D3E', 'sapling2') +
    leafy(0, -500, 146, '#B5DC7C', '#5C9A4A', 'sapling3'),
  () =>
    earth +
    trunk(350, 96, 'M0 -260L170 -370', 'M0 -240L-170 -360') +
    leafy(-180, -370, 120, '#F4B7B4', '#C9606A', 'bloom1') +
    leafy(186, -386, 124, '#F2AEB0', '#C35865', 'bloom2') +
    leafy(-80, -480, 140, '#F8C8C2', '#D3717A', 'bloom3') +
    leafy(98, -506, 136, '#FAD3CB', '#D97C84', 'bloom4') +
    blossoms('bloom', 26, [-250, -590, 500, 250], 20, '#FFF1EC'),
  () =>
    earth +
    trunk(380, 150, 'M0 -270L210 -360', 'M0 -250L-210 -350', 'M0 -330L60 -470') +
    leafy(-220, -360, 118, '#7FB25A', '#2F6138', 'old1') +
    leafy(222, -372, 120, '#79AC55', '#2C5C35', 'old2') +
    leafy(-120, -470, 142, '#94C468', '#3B7341', 'old3') +
    leafy(136, -486, 142, '#8DBE62', '#37703E', 'old4') +
    leafy(0, -512, 128, '#B0D87C', '#4F8A49', 'old5') +
    blossoms('old', 16, [-260, -590, 520, 230], 18, '#F9DF9A') +
    hung(-214, -270, 'lantern', 24) +
    hung(214, -282, 'lantern', 34) +
    hung(-96, -372, 'bell', 20) +
    hung(110, -380, 'bell', 16) +
    cut(
      ribbon(pts('-76 -190, 0 -168, 76 -190'), [34, 38, 34]),
      seal[500],
      stroked('M-40 -196v34M40 -196v34', gold[300], 6),
    ),
];

/**
 * Stage numbers start at 1. Anything without an entry, such as 0, 5 or a word, falls back to the
 * first stage. The stages are drawn with the ground at y = 0, and everything scales with `size`:
 * at 650 the factor is 650 / 706, about 0.92, the ground lies at 633.75, and a hat top at -640
 * comes to about 44 from the upper edge.
 */
const drawn = (stages: (() => string)[], stage: string, size: number): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size * 0.975, (stages[Number(stage) - 1] ?? stages[0])(), size / (SIZE + 56)),
});

export const snowStage = (stage: string, size = SIZE) => drawn(snowStages, stage, size);
export const treeStage = (stage: string, size = SIZE) => drawn(treeStages, stage, size);

/** On which it stands. */
export const snowMound = (): Drawing => ({
  width: 700,
  height: 150,
  body:
    oval(350, 100, 340, 46, '#6C8794', 'opacity=".4"') +
    at(
      350,
      118,
      shape(blob(pts('-330 0, -200 -46, 0 -66, 210 -44, 330 0, 0 26')), SNOW, 'stroke="#9DB6C6" stroke-width="5"'),
    ),
});
/**
 * The outline and its place are those of the snow mound, so either carries its figure at the same
 * height. The blades of grass are outside `at` and count from the picture's corner.
 */
export const treeMound = (): Drawing => ({
  width: 700,
  height: 150,
  body:
    at(
      350,
      118,
      shape(
        blob(pts('-330 0, -200 -46, 0 -66, 210 -44, 330 0, 0 26')),
        wash([0, '#A9CB74'], [1, '#5F8F4B']),
        'stroke="#3F6B34" stroke-width="5"',
      ),
    ) + stroked('M120 98q10 -24 24 -30M130 100q2 -26 -8 -40M560 100q10 -24 24 -30M570 102q2 -26 -8 -40', '#3F6B34', 5),
});

/** Falls from the leaves. */
export const dew = (): Drawing => ({
  width: 26,
  height: 34,
  body:
    shape(
      'M13 2C18 12 24 17 24 23A11 10 0 0 1 2 23C2 17 8 12 13 2Z',
      wash([0, '#EAFBFF'], [1, '#6FC3DA']),
      'stroke="#FFFFFF" stroke-width="1.6"',
    ) + circle(9, 22, 3, '#FFFFFF'),
});
