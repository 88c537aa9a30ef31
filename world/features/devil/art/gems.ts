/** Devil stones as they lie in the hand, and the marks of their tiers. */
import { at, circle, glow, type Point, polygon, pts, shape, stroked } from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { gold, ink } from '../../../art/tokens';

interface Cut {
  /** From the light to the shade. */
  colors: [string, string, string];
  outline: string;
  /** Where the facets meet. */
  heart: Point;
}

const cuts: Record<string, Cut> = {
  glimmer: { colors: ['#D5F0BE', '#7DB661', '#3F6B35'], outline: '0 -18, 14 -4, 9 16, -9 16, -14 -4', heart: [-2, 2] },
  azure: { colors: ['#D2EBFA', '#5FA3DA', '#2B5683'], outline: '0 -21, 17 -8, 13 18, -13 18, -17 -8', heart: [-2, 0] },
  violet: {
    colors: ['#EAD8FA', '#AE7FDB', '#5B3A80'],
    outline: '2 -26, 18 -6, 10 22, -12 20, -18 -4',
    heart: [-1, -2],
  },
  flame: {
    colors: ['#FFE7B0', '#F0782E', '#962B16'],
    outline: '3 -30, 14 -13, 20 6, 11 24, -10 24, -20 6, -9 -8',
    heart: [0, 4],
  },
  deep: {
    colors: ['#CFF4F0', '#2F9BA8', '#14485E'],
    outline: '0 -28, 17 -17, 24 2, 13 21, -13 21, -24 2, -17 -17',
    heart: [-3, -3],
  },
  peak: {
    colors: ['#FBF0C6', '#C79A3E', '#6A4A1C'],
    outline: '-8 -27, 9 -27, 23 0, 12 25, -12 25, -23 0',
    heart: [0, -6],
  },
  crimson: {
    colors: ['#FFD0C4', '#D8362A', '#6E1414'],
    outline: '0 -29, 21 -14, 21 13, 0 28, -21 13, -21 -14',
    heart: [-3, -4],
  },
};

const edge = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;

/** A cut stone: its facets are light at the upper left. The higher tiers are set in gold, the highest shines. */
function gem({ colors: [light, middle, dark], outline, heart }: Cut, tier: number): string {
  const points = pts(outline);
  const facets = points.map((point, i) => {
    const next = points[(i + 1) % points.length];
    const [x, y] = [(point[0] + next[0]) / 2, (point[1] + next[1]) / 2];
    const lit = -(x + 1.4 * y);
    return shape(polygon([point, next, heart]), lit > 12 ? light : lit > -14 ? middle : dark);
  });
  const rays = count(12, (i) => {
    const a = (i * Math.PI) / 6;
    return stroked(`M${turn(a, 24).join(' ')}L${turn(a, i % 2 ? 30 : 33).join(' ')}`, gold[100], 2.6);
  });
  const claws = [0.5, 2.64, 3.9, 5.5].map((a) => circle(...turn(a, 21), 3.4, gold[300], edge));
  const body =
    shape(polygon(points), dark, edge) +
    facets.join('') +
    stroked(points.map((point) => `M${point.join(' ')}L${heart.join(' ')}`).join(''), ink[900], 0.9, 'opacity=".45"') +
    shape(polygon(points), 'none', edge);
  if (!tier) return body;
  const ring = circle(0, 0, 25, 'none', `stroke="${ink[900]}" stroke-width="6"`);
  return (
    (tier > 1 ? circle(0, 0, 32, glow([0, light, 0.9], [1, light, 0])) + rays.join('') : '') +
    ring +
    circle(0, 0, 25, 'none', `stroke="${gold[300]}" stroke-width="3.2"`) +
    at(0, 0, body, 0.82) +
    claws.join('')
  );
}

/** By the names under which the sheets know them: "gem_flame", "gem_flame_1". */
export const gems: Record<string, string> = Object.fromEntries(
  Object.entries(cuts).flatMap(([name, cut]) =>
    [0, 1, 2].map((tier) => [tier ? `gem_${name}_${tier}` : `gem_${name}`, gem(cut, tier)]),
  ),
);

/** The marks around the badge of a hero's stones, from the faintest on. */
const markLooks: [cut: string, tier: number][] = [
  ['glimmer', 0],
  ['azure', 0],
  ['violet', 0],
  ['flame', 0],
  ['crimson', 0],
  ['flame', 1],
  ['flame', 2],
];

export const chainMark = (level: number) => {
  const [cut, tier] = markLooks[level - 1] ?? markLooks[0];
  return { width: 40, height: 40, body: at(20, 20, gem(cuts[cut], tier), tier ? 0.56 : 0.6) };
};

/** A stone as the icon of a tab. */
export const gemIcon = (name: string) => ({ width: 88, height: 88, body: at(44, 44, gems[name], 1.1) });
