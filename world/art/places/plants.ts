/** What grows in the places of the story, and the rocks between it, at the size of the people there. */
import {
  at,
  between,
  circle,
  edge,
  glow,
  oval,
  type Point,
  pick,
  polygon,
  pts,
  type Random,
  ribbon,
  shape,
  stroked,
  wash,
} from '../draw';
import type { Mood } from '../scene';
import * as scenery from '../scenery';
import { gold, ink, paper, seal } from '../tokens';
import { alpha, d, rock, times } from './land';
import type { Prop } from './Painting';

/** The lit and the shaded side of a plant. */
export type Leaves = readonly [light: string, dark: string];
/**
 * The light tone comes first: `foliage` runs its fill from the first to the second.
 */
export const leaves = {
  fresh: ['#9DB86F', '#4F7A52'],
  deep: ['#5F9268', '#2B5246'],
  autumn: ['#E8AE5C', '#B5602F'],
} as const satisfies Record<string, Leaves>;

/**
 * A flat dark oval around the foot. It has to come first in a body, or it would darken the plant.
 */
export const wetMark = (half: number) => oval(0, 2, half, half * 0.2, ink[900], alpha(0.17));

/**
 * Takes one number from `r` and makes a whole one of it, which gives each plant its own shape
 * while the place stays the same each time it is painted.
 */
const seedOf = (r: Random) => Math.floor(r() * 1000);

/** A tree's outline: one may pass beside the trunk, below the crown. */
const crowned = (body: string, half: number, high: number): Prop => ({
  body,
  half,
  high,
  outline: pts(
    `${-half * 0.6} ${-high}, ${half * 0.6} ${-high}, ${half} ${-high * 0.45}, 34 12, -34 12, ${-half} ${-high * 0.45}`,
  ),
});

/**
 * The size is drawn before the seed, and only if none is given, so passing a size also shifts
 * every later draw. A size of 2 measures 140 to each side and 316 up.
 */
export const pine = (r: Random, mood: Mood, size = between(r, 1.7, 2.3)) =>
  crowned(scenery.pine(0, 0, size, mood, seedOf(r)), 70 * size, 158 * size);

export const plum = (r: Random, bloom: string, size = between(r, 1.7, 2)) =>
  crowned(scenery.plum(0, 0, size, seedOf(r), bloom), 66 * size, 146 * size);

/**
 * Without an outline it counts as a full box, so unlike a tree it needs free room over its whole
 * width down to the foot.
 */
export const bamboo = (r: Random, mood: Mood, size = between(r, 1.3, 1.7)): Prop => ({
  body: scenery.bamboo(0, 0, size, mood, seedOf(r)),
  half: 56 * size,
  high: 180 * size,
});

export function willow(r: Random, size = 1): Prop {
  const lean = between(r, -24, 24);
  const trunk = shape(
    ribbon(pts(`0 4, ${lean * 0.3} -60, ${-lean * 0.4} -140, ${lean} -230`), [44, 27, 23, 14]),
    '#4A3A30',
    edge(2),
  );
  // Five boughs from one point of the trunk. The further out one ends, the lower: the tip at 8
  // lies at -322, that at 108 at -272.
  const boughs = [-104, -50, 8, 62, 108].map(
    (x) => d`M${lean * 0.3} -190Q${x * 0.35} ${-340 + Math.abs(x) * 0.4} ${x} ${-326 + Math.abs(x) * 0.5}`,
  );
  const strands = (count: number, color: string, longest: number) => {
    const hanging = times(count, (i) => {
      // One strand in each of `count` equal strips, at a random place in it, so that they spread
      // over 270 without gaps or regular steps.
      const x = ((i + r()) / count - 0.5) * 270;
      // The crown is an arch: at its sides the strands start 80 lower than in the middle.
      const y = -352 + (x / 135) ** 2 * 80 + between(r, 0, 56);
      return d`M${x * 0.66} ${y}C${x} ${y - 12} ${x * 1.06} ${y + 40} ${x * 1.06 + 8} ${y + between(r, 0.55, 1) * longest}`;
    }).join('');
    // The same lines twice: thin as twigs, then broad and dashed, which makes the leaves.
    return stroked(hanging, color, 1.4) + stroked(hanging, color, 5.4, 'stroke-dasharray="7 9"');
  };
  const crown = oval(0, -250, 160, 126, glow([0, '#5F8A55', 0.75], [0.6, '#5F8A55', 0.45], [1, '#5F8A55', 0]));
  // Dark strands hang behind the trunk and lighter ones before it. The calls run in this order and
  // share `r`, so swapping them changes the shapes as well.
  const body =
    wetMark(110) +
    crown +
    strands(26, '#47704A', 240) +
    trunk +
    stroked(boughs.join(''), '#4A3A30', 6) +
    strands(24, '#7FA35C', 190) +
    strands(16, '#B4C97C', 150);
  // The body is drawn at size 1 and scaled about its foot; the measures have to be scaled along
  // with it.
  return crowned(at(0, 0, body, size), 146 * size, 350 * size);
}

/** One cloud of leaves with a scalloped rim. */
function foliage(r: Random, x: number, y: number, reach: number, [light, dark]: Leaves): string {
  // Eleven points around a flattened circle, clockwise on the screen. The arcs below turn the same
  // way and therefore bulge outwards; with the points reversed they would bite into the leaves.
  const rim = times(11, (i): Point => {
    const [angle, far] = [(i / 11) * Math.PI * 2, reach * between(r, 0.88, 1.06)];
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.66];
  });
  // Each arc ends at the next point, and the first point comes last to close the rim.
  const arcs = [...rim.slice(1), rim[0]].map(([px, py]) => d`A${reach * 0.3} ${reach * 0.28} 0 0 1 ${px} ${py}`);
  const marks = times(7, () => d`M${x + between(r, -0.7, 0.5) * reach} ${y + between(r, -0.5, 0.2) * reach}q5 -7 11 0`);
  return (
    shape(
      `${d`M${rim[0][0]} ${rim[0][1]}`}${arcs.join('')}Z`,
      wash([0, light], [1, dark]),
      'stroke="#22382F" stroke-opacity=".7" stroke-width="1.6"',
    ) + stroked(marks.join(''), paper[50], 1.8, alpha(0.35))
  );
}

export function bush(r: Random, colors: Leaves, bloom = ''): Prop {
  const size = between(r, 30, 44);
  // Places in units of the size. The upper cloud is painted first, so the two lower ones overlap
  // it.
  const clouds = pts('0 -0.95, -0.8 -0.5, 0.75 -0.45').map(([x, y]) => foliage(r, x * size, y * size, size, colors));
  // Without a bloom nothing is drawn from `r` either.
  const flowers = times(bloom ? 12 : 0, () =>
    circle(between(r, -1.3, 1.3) * size, -between(r, 0.3, 1.2) * size, 4, bloom),
  );
  return { body: wetMark(size * 1.9) + clouds.join('') + flowers.join(''), half: size * 1.7, high: size * 1.6 };
}

export function tree(r: Random, colors: Leaves, size = between(r, 0.85, 1.15)): Prop {
  const lean = between(r, -14, 14);
  const trunk =
    shape(ribbon(pts(`0 4, ${lean} -60, 0 -150`), [32, 20, 15]), '#4A3A30', edge(2)) +
    stroked(d`M${lean} -70L-52 -140M${lean} -84L54 -150`, '#4A3A30', 8);
  // From the top downwards, so that lower clouds cover the edges of those above and the ends of
  // the branches.
  const clouds = pts('0 -250, -58 -212, 60 -206, -84 -156, 0 -180, 82 -150').map(([x, y]) =>
    foliage(r, x + between(r, -8, 8), y + between(r, -8, 8), between(r, 50, 64), colors),
  );
  return crowned(at(0, 0, wetMark(96) + trunk + clouds.join(''), size.toFixed(2)), 134 * size, 290 * size);
}

/** A clump of reeds; the wind has combed their plumes to the right. */
export function reeds(r: Random, high = between(r, 100, 170)): Prop {
  const stalks = times(9, (i) => {
    // Feet stand 8 apart from -32 to 32, each moved by up to 4; the tips lean outwards and always
    // a little to the right.
    const [foot, tall] = [(i - 4) * 8 + between(r, -4, 4), high * between(r, 0.55, 0.9)];
    return { foot, tall, tip: foot * 1.3 + between(r, 0, 16) };
  });
  const stems = stalks.map(({ foot, tall, tip }) => d`M${foot} 0Q${foot} ${-tall * 0.6} ${tip} ${-tall}`);
  const blades = (count: number) =>
    times(count, () => {
      // A blade goes up to its tip and comes back to the other side of its foot, so it is a filled
      // shape and not a line.
      const [x, reach, up] = [between(r, -32, 32), between(r, -34, 38), high * between(r, 0.25, 0.55)];
      return d`M${x - 4} 2Q${x} ${-up * 0.8} ${x + reach} ${-up}Q${x + 6} ${-up * 0.6} ${x + 5} 2Z`;
    }).join('');
  // Every second stalk gets its plume here, so that one half can lie behind the front blades and
  // the other before them. The empty strings keep the index in step with the stalks.
  const plumes = (parity: number) =>
    stalks
      .map(({ tall, tip }, i) =>
        i % 2 === parity ? d`M${tip} ${4 - tall}c-6 -22 10 -36 34 -34c-10 6 -16 26 -34 34Z` : '',
      )
      .join('');
  const rim = 'stroke="#A98C5C" stroke-width="1"';
  const body =
    wetMark(46) +
    shape(blades(8), '#4F7350') +
    stroked(stems.join(''), '#7C8A52', 2.2) +
    shape(plumes(1), '#E3CB98', rim) +
    shape(blades(7), pick(r, ['#86A262', '#9DAD68', '#749659'])) +
    shape(plumes(0), paper[50], rim);
  return { body, half: 44, high };
}

/** Those that give a wick: golden among the green ones, and tied with a red thread. */
export function oldReeds(): string {
  // Nothing is random here: these look the same wherever they stand. The result is a bare body,
  // without the measures of a Prop.
  const stalks = [-30, -14, 0, 16, 30].map((lean, i) => {
    // The middle is the highest: 92 at a lean of 0, 74 at 30 to either side, with 4 more for every
    // second stalk.
    const tall = 92 - Math.abs(lean) * 0.6 + (i % 2) * 4;
    const stem = d`M${lean * 0.5} 0Q0 -40 ${lean} ${-tall}`;
    const plume = shape('M0 4C-14 -14 -4 -32 14 -38C10 -24 14 -8 0 4Z', gold[100], edge(1.8));
    // The broad dark stroke shows on both sides of the gold one as its outline. The plume sits on
    // the tip and is turned with the lean, by 21 for a lean of 30.
    return stroked(stem, ink[900], 7) + stroked(stem, gold[300], 3.6) + at(lean, -tall, plume, 1, lean * 0.7);
  });
  const blades = shape('M-8 0Q-20 -40 -48 -46Q-28 -28 -20 0ZM8 0Q22 -44 50 -52Q30 -28 20 0Z', '#B5B060', edge(1.8));
  // The thread comes last, since it runs around all the stalks.
  return blades + stalks.join('') + stroked('M-11 -38H11M8 -38l14 10M8 -38l16 -4', seal[500], 5);
}

/** Blue and green at the top, bare at the foot, as in the old landscapes. */
export function boulder(r: Random, half = between(r, 30, 58), high = half * between(r, 0.9, 1.3)): Prop {
  // Drawn once, because outline, shade and the line from the peak all use them and have to meet at
  // the same points.
  const [peak, shoulder] = [between(r, -0.35, 0.1) * half, between(r, 0.5, 0.75) * high];
  const outline = pts(
    `${-half} 0, ${-half * 0.86} ${-shoulder}, ${peak} ${-high}, ${half * 0.55} ${-high * 0.86}, ${half} ${-shoulder * 0.5}, ${half * 0.9} 4, 0 9`,
  );
  // Follows the right side of the outline corner by corner; a change to one needs the same change
  // to the other.
  const shade = d`M${half * 0.55} ${-high * 0.86}L${half} ${-shoulder * 0.5}L${half * 0.9} 4L${half * 0.1} 8L${half * 0.3} ${-shoulder * 0.7}Z`;
  const body =
    wetMark(half * 1.3) +
    shape(polygon(outline), wash([0, '#7FA593'], [0.45, rock.plain], [1, '#7B7D6E']), edge(2)) +
    shape(shade, ink[900], alpha(0.2)) +
    stroked(d`M${peak} ${-high}l${half * 0.1} ${high * 0.35}l${-half * 0.3} ${high * 0.3}`, ink[900], 1.5, alpha(0.45));
  // The outline above serves the drawing alone. The prop carries none, so it is measured as a box.
  return { body, half, high };
}

/** A pillar of rock with shrubs on its ledges. Side by side they are a cliff. */
export function crag(r: Random, half: number, high: number): Prop {
  // One side from the foot up, with -1 for the left and 1 for the right. Each side draws its own
  // ledge, so the two differ.
  const side = (way: number) => {
    const ledge = between(r, 0.42, 0.7);
    // Pairs of height and width, as shares of the whole. At `ledge` the width jumps from 0.94 to
    // 0.72: with a ledge of 0.5, half 100 and high 400, the edge goes from about (94, -176) to
    // (72, -200).
    const steps = [0, 1.04, ledge - 0.06, 0.94, ledge, 0.72, 0.84, 0.62, 0.96, 0.34];
    return times(5, (i): Point => [way * half * (steps[i * 2 + 1] + between(r, -0.06, 0.06)), -high * steps[i * 2]]);
  };
  const [left, right] = [side(-1), side(1)];
  const peak: Point = [between(r, -0.2, 0.1) * half, -high];
  // Up the left, over the peak and down the right. `toReversed` makes a copy, since the shade and
  // the shrubs below need `right` still running upwards.
  const outline = [...left, peak, ...right.toReversed(), [0, 12] as Point];
  const shade = polygon([...right, peak, [half * 0.3, -high * 0.7], [half * 0.14, -high * 0.4], [half * 0.36, 8]]);
  const cracks = times(6, () => {
    const [x, y] = [between(r, -0.5, 0.5) * half, -between(r, 0.3, 0.8) * high];
    return d`M${x} ${y}l-4 ${high * 0.1}l8 6l-5 ${high * 0.14}`;
  });
  // Index 2 is the inner point of a ledge and 4 the highest point of a side. Each of the three
  // places has a shrub a little more often than not.
  const shrubs = [left[2], right[2], left[4]].map(([x, y]) =>
    r() < 0.55 ? foliage(r, x, y, between(r, 26, 40), leaves.deep) : '',
  );
  const body =
    wetMark(half * 1.25) +
    shape(polygon(outline), wash([0, '#5FA596'], [0.4, '#4F8590'], [1, '#93A39A']), edge(2.4)) +
    shape(shade, ink[900], alpha(0.24)) +
    stroked(cracks.join(''), ink[900], 2, alpha(0.4)) +
    shrubs.join('');
  return { body, half, high };
}
