// The pictures of the achievements and the bounty pass. Heads keep their left free for the title.

import { demon } from '../../../art/demon';
import { at, circle, type Drawing, edge, glow, oval, pts, rect, shape, stroked, wash } from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { noticeBoard } from '../../../art/noticeBoard';
import { type ObjectName, object } from '../../../art/object';
import { disc, fog, landscape, type Mood, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, boat, house, lamp, ledge, pine, plum, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, jade, paper, seal } from '../../../art/tokens';

const WIDTH = 720;
const GROUND = 640;
const EDGE = edge(2.4);
const { dawn, day, dusk, night } = moods;

/** The lowest stage shows only its lower 320 pixels. */
function head(seed: string, mood: Mood, things: ObjectName[], ...parts: string[]): Drawing {
  // Of the 680 pixels the lowest stage keeps those from y 360 on. The drifting things are placed
  // at 330 and above, so they belong to the taller stages; what must be seen in all stages has to
  // stand lower.
  const body =
    landscape(WIDTH, 900, mood, seed, 0.64, { x: 500, y: 480, r: 104 }) +
    drifting(seed, things, '130 210, 330 130, 450 270, 640 190, 250 330') +
    ledge(540, GROUND - 8, 440, mood, seed) +
    parts.join('');
  return { width: WIDTH, height: 680, body };
}

const standing = (id: number, x: number, size = 0.92, y = GROUND) => shadow(x, y, 80 * size) + at(x, y, hero(id), size);
/**
 * Drawn at the origin first and then placed with x mirrored, so the figure flips about its own
 * feet. Mirroring it after placing would throw it across the left edge.
 */
const facing = (id: number, x: number, size: number, y: number) => at(x, y, standing(id, 0, size, 0), '-1 1');

const wanted = { things: ['person', 'mask', 'person'], word: '賞' } as const;

export const heads = {
  daily: () =>
    head(
      'daily',
      dawn,
      ['letter', 'feather'],
      plum(706, GROUND, 1.2, 'daily'),
      house(622, GROUND, 1.05, 'daily', { lit: true, sign: '茶寮' }),
      standing(110102, 510),
    ),
  weekly: () =>
    head(
      'weekly',
      night,
      ['star', 'hourglass'],
      pine(690, GROUND, 1.2, night, 'weekly'),
      lamp(626, GROUND, 1.2, true),
      standing(110105, 540),
    ),
  growth: () =>
    head(
      'growth',
      day,
      ['book', 'scroll'],
      bamboo(690, GROUND, 1.3, day, 'growth'),
      stone(410, GROUND, 0.8, 'growth'),
      standing(110111, 490),
    ),
  travel: () =>
    head(
      'travel',
      dawn,
      ['map', 'cloud'],
      pine(690, GROUND, 1.3, dawn, 'travel'),
      reeds(400, GROUND, 0.9, dawn, 'travel'),
      standing(110108, 490),
    ),
  war: () =>
    head('war', dusk, ['swords', 'flag'], at(520, GROUND, demon(8, 0, 'brute'), '-0.9 0.9'), standing(110104, 380)),
  hidden: () =>
    head(
      'hidden',
      night,
      ['question', 'key', 'mask'],
      plum(690, GROUND, 1.5, 'hidden', paper[50]),
      object('key', 500, 470, 1.9),
    ),
  pass: () => head('bounty', dusk, ['token', 'coin'], noticeBoard(590, GROUND, 0.95, wanted), standing(110106, 430)),
};

/** The page of a limited achievement: the lowest stage shows its lower 700 pixels. */
function page(seed: string, mood: Mood, things: ObjectName[], ...parts: string[]): Drawing {
  // The lowest stage starts at y 400 here, so of the drifting things those placed at 460 and 520
  // stay in view. The mist comes last so that it lies over the parts.
  const body =
    landscape(WIDTH, 1300, mood, seed, 0.66, { x: 450, y: 690, r: 170 }) +
    drifting(seed, things, '150 240, 380 170, 600 300, 270 460, 640 520') +
    parts.join('') +
    mistBand(-40, 1040, 420, mood.mist, seed, 0.6);
  return { width: WIDTH, height: 1100, body };
}

export const pages: Record<string, () => Drawing> = {
  18050101: () =>
    page(
      'seven',
      dawn,
      ['letter', 'flower'],
      ledge(470, 980, 520, dawn, 'seven'),
      plum(660, 990, 2, 'seven'),
      standing(110102, 350, 1.45, 990),
      facing(110107, 540, 1.45, 990),
    ),
  // The dark band runs from 930 to the lower edge at 1100. The hero is painted before the boat, so
  // the boat covers him where they meet, and he has no shadow since `standing` is not used.
  18050201: () =>
    page(
      'moon',
      night,
      ['lantern', 'feather'],
      rect(0, 930, WIDTH, 170, night.hill, 0, 'opacity=".85"'),
      fog(WIDTH, 890, 80, night.mist, 0.6),
      at(340, 985, hero(110110), 1.25),
      boat(470, 1000, 2.3),
      reeds(680, 1090, 2, night, 'moon'),
    ),
  18050301: () =>
    page(
      'ring',
      dusk,
      ['swords', 'flag'],
      ledge(450, 980, 580, dusk, 'ring'),
      lamp(690, 984, 1.6, true),
      standing(110104, 310, 1.45, 990),
      facing(110109, 560, 1.45, 990),
    ),
};

/**
 * The outline goes from the middle to the rim, the long way round the ellipse and back, which
 * leaves a narrow notch open at the right. Leaf and veins share the origin, so `size` scales them
 * together.
 */
const pad = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    shape('M0 0L44 -13A64 20 0 1 0 60 -6Z', jade[500], EDGE) +
      stroked('M0 0L-44 -8M0 0L-36 12M0 0L22 14', jade[300], 1.6),
    size,
  );

/** A pond by night. Its lotus, the clouds and the turning light are pictures of their own. */
export function pond(): Drawing {
  // Two half waves of 28 each: `t` mirrors the curve before it, so the line rises, then dips, 56
  // wide in all.
  const ripple = ([x, y]: number[]) => stroked(`M${x} ${y}q14 -8 28 0t28 0`, gold[300], 2, 'opacity=".45"');
  // The water starts at 640 and is 940 high, which ends it exactly at 1580. The pads grow from 0.7
  // to 1.0 in the order of their points.
  const body =
    landscape(WIDTH, 1000, night, 'pond', 0.68, { x: 360, y: 530, r: 122 }) +
    rect(0, 640, WIDTH, 940, wash([0, jade[700]], [0.3, ink[700]], [1, ink[900]])) +
    fog(WIDTH, 600, 80, night.mist, 0.7) +
    oval(360, 690, 210, 30, gold[300], 'opacity=".16"') +
    pts('120 672, 540 668, 230 742, 470 760, 620 724, 60 780').map(ripple).join('') +
    pts('100 706, 596 694, 510 784, 170 792')
      .map(([x, y], i) => pad(x, y, 0.7 + 0.1 * i))
      .join('') +
    reeds(26, 720, 1.5, night, 'pond') +
    reeds(700, 716, 1.3, night, 'shore');
  return { width: WIDTH, height: 1580, body };
}

export function lotus(): Drawing {
  // A petal grows from the origin up to y -156, so a turn swings it about its base and the petals
  // of a fan share one root.
  const petal = (turn: number, size: number, tip: string) =>
    at(
      0,
      0,
      shape(
        'M0 0C-58 -34 -48 -112 0 -156C48 -112 58 -34 0 0Z',
        wash([0, tip], [0.7, paper[50]], [1, paper[200]]),
        EDGE,
      ) + stroked('M0 -20V-118M-14 -30Q-26 -70 -14 -108M14 -30Q26 -70 14 -108', seal[300], 1.2, 'opacity=".5"'),
      size,
      turn,
    );
  const fan = (turns: number[], size: number, tip: string) => turns.map((turn) => petal(turn, size, tip)).join('');
  // The order makes the depth: back petals, the golden middle, then the front petals over it. The
  // tallest petal is 1.16 times 156, about 181, so with the root at 216 its tip lies near y 35,
  // inside the picture.
  const flower =
    fan([-82, 82, -54, 54, -20, 20], 1.04, seal[300]) +
    petal(0, 1.16, seal[300]) +
    oval(0, -84, 38, 15, gold[300], EDGE) +
    [-20, 0, 20].map((x) => circle(x, -85, 4, gold[700])).join('') +
    fan([-66, 66, -34, 34], 0.82, '#F0A08C') +
    petal(0, 0.52, '#F0A08C');
  return { width: 400, height: 260, body: pad(130, 222, 1.6) + pad(280, 226, 1.5) + at(200, 216, flower) };
}

export function roundLight(): Drawing {
  // The 24 rays at steps of 15 degrees close the circle. Long ones reach 236 from the middle and
  // short ones 196, less than the 240 to the edge, so none is cut off when the picture turns.
  const ray = (_: unknown, i: number) =>
    at(240, 240, shape(`M-5 -146L0 ${i % 2 ? -196 : -236}L5 -146Z`, gold[100], 'opacity=".5"'), 1, i * 15);
  const ring = circle(
    240,
    240,
    176,
    'none',
    `stroke="${gold[300]}" stroke-width="2" stroke-dasharray="3 12" opacity=".7"`,
  );
  return { width: 480, height: 480, body: Array.from({ length: 24 }, ray).join('') + ring };
}

export const cloud = (): Drawing => ({ width: 270, height: 90, body: mistBand(10, 24, 230, night.mist, 'cloud', 0.9) });

/**
 * The glow fades to nothing at radius 15, half the width, so the spot has no hard edge.
 */
export const lightSpot = (): Drawing => ({
  width: 30,
  height: 30,
  body: circle(15, 15, 15, glow([0, gold[100], 0.7], [1, gold[300], 0])) + circle(15, 15, 3.5, paper[50]),
});

/** High above the peaks, where those float who have found the most. */
export function heights(): Drawing {
  // Painted from far to near. The last wash starts transparent at y 1180 and is solid after 0.4 of
  // its 400, at 1340, so the foot of the mountains sinks into the dark.
  const body =
    rect(0, 0, WIDTH, 1580, wash([0, ink[900]], [0.35, night.sky[0]], [0.75, night.sky[1]])) +
    disc(360, 640, 88, night, 'heights') +
    mountains(WIDTH, 1120, 380, night.hill, 'far', { alpha: 0.5, peaks: 5 }) +
    fog(WIDTH, 940, 240, night.mist, 0.6) +
    mountains(WIDTH, 1300, 300, ink[900], 'near', { alpha: 0.85, peaks: 4 }) +
    mistBand(-60, 700, 320, night.mist, 'left', 0.4) +
    mistBand(470, 330, 300, night.mist, 'right', 0.4) +
    rect(0, 1180, WIDTH, 400, wash([0, ink[900], 0], [0.4, ink[900]]));
  return { width: WIDTH, height: 1580, body };
}

/**
 * The green oval reaches 78 to either side of 100, the same 22 to 178 as the rock's upper corners,
 * so it hides the flat upper edge.
 */
export const floatingRock = (): Drawing => ({
  width: 200,
  height: 110,
  body:
    shape('M22 26L44 62L70 70L98 106L124 72L156 60L178 26Z', wash([0, ink[500]], [1, ink[700]]), EDGE) +
    oval(100, 25, 78, 17, jade[500], EDGE) +
    oval(100, 23, 58, 10, jade[300], 'opacity=".5"'),
});
