/** Twelve fish, each to be known by its outline, its colours and one mark. They look to the left and are 66 long. */
import { at, circle, edge, glow, type Point, pts, ribbon, shape, stroked, wash } from '../../../art/draw';
import { gold, ink, paper, seal } from '../../../art/tokens';

/**
 * Each tail is drawn from its joint at x 0 towards the right, so that fish can set it at the root
 * of any body.
 */
const tails = {
  fork: 'M0 -3L17 -17Q12 0 17 17L0 3Z',
  fan: 'M0 -3Q14 -18 18 -9Q14 0 18 9Q14 18 0 3Z',
  veil: 'M0 -4C12 -20 24 -22 33 -15C25 -10 24 -5 30 0C24 5 25 13 31 19C20 22 10 16 0 4Z',
  moon: 'M0 -3Q6 -16 20 -22Q12 0 20 22Q6 16 0 3Z',
};

/**
 * The farthest x of each path above. A tail that is redrawn needs its number changed too, or the
 * fish will no longer come out 66 long.
 */
const TAIL_LENGTHS: Record<keyof typeof tails, number> = { fork: 17, fan: 18, veil: 33, moon: 20 };
const LENGTH = 66;

/**
 * Measures and paths are in the fish's own units around the middle of its body, with the nose at
 * -long. The scale to the common length comes only at the end.
 */
interface Kind {
  /** Half its length, and half its height. */
  long: number;
  high: number;
  back: string;
  belly: string;
  fin: string;
  tail: keyof typeof tails;
  /** What lies behind the body, and what lies on it. */
  behind?: string;
  /**
   * Painted over the body and not clipped to it, so marks must keep within the outline unless,
   * like whiskers, they are meant to leave it.
   */
  marks?: string;
  eye?: string;
}

const dots = (places: Point[], r: number, color: string) => places.map(([x, y]) => circle(x, y, r, color)).join('');
/**
 * Two tapering hairs from nearly the same spot: one goes `reach` to the left and 12 down, the
 * other half as far but 19 down. From (-24, 1) with a reach of 11 the first ends at (-35, 13).
 */
const whiskers = (x: number, y: number, reach: number) =>
  shape(
    ribbon(pts(`${x} ${y}, ${x - 6} ${y + 8}, ${x - reach} ${y + 12}`), [1.8, 2.2, 0.3]) +
      ribbon(pts(`${x + 3} ${y + 2}, ${x + 1} ${y + 11}, ${x - reach * 0.5} ${y + 19}`), [1.8, 2.2, 0.3]),
    ink[900],
  );

/**
 * `behind` does not count towards the length of a fish, so a wide glow or moon leaves the scale
 * alone. A kind whose whiskers pass the nose needs an entry in BEARDED.
 */
const kinds: Record<number, Kind> = {
  1: {
    long: 22,
    high: 13,
    back: '#5E8F7C',
    belly: '#E9EBD2',
    fin: '#4B7567',
    tail: 'fork',
    marks: stroked('M-8 -5q4 4 0 8M0 -6q4 5 0 10M8 -5q4 4 0 8', '#3D6357', 1.4),
  },
  2: {
    long: 26,
    high: 6.5,
    back: '#9FB7BE',
    belly: '#F6F6EC',
    fin: '#8AA2AA',
    tail: 'fork',
    marks: stroked('M-16 0H17', '#6F8B96', 1.6),
  },
  3: {
    long: 21,
    high: 12,
    back: '#D9694A',
    belly: '#FBE9CF',
    fin: '#E8957A',
    tail: 'veil',
    marks: shape('M-6 -11Q4 -12 6 -5Q-2 0 -8 -4ZM8 -7Q15 -6 14 0Q9 2 7 -2Z', '#F8F2E0') + whiskers(-20, 3, 5),
  },
  4: {
    long: 25,
    high: 12,
    back: '#343B49',
    belly: '#A9A28F',
    fin: '#262B36',
    tail: 'fan',
    marks: dots(pts('-4 -4, 4 -6, 11 -3, 1 0'), 1.8, '#171A21') + whiskers(-24, 1, 11),
    eye: '#F2C95A',
  },
  5: {
    long: 23,
    high: 14,
    back: '#27486B',
    belly: '#FFD65A',
    fin: '#C5341E',
    tail: 'fan',
    behind: circle(-2, 9, 27, glow([0, '#FFE79A', 0.9], [1, '#FFC94A', 0])),
    marks:
      circle(-1, 6, 8, glow([0, '#FFFBE2'], [0.5, '#FFE27A'], [1, '#FFB93C', 0])) +
      stroked('M-8 -9L-5 -5M0 -11L2 -6M8 -9L9 -5', '#9FC2DD', 1.8),
  },
  6: {
    long: 28,
    high: 8,
    back: '#6B7F3E',
    belly: '#DDD7A4',
    fin: '#55672F',
    tail: 'fan',
    marks: shape('M-13 -6l5 5l5 -6ZM-2 -7l5 6l5 -6ZM9 -6l4 5l4 -4Z', '#3F4D22'),
  },
  7: {
    long: 21,
    high: 17,
    back: '#7D8C96',
    belly: '#F4F2E4',
    fin: '#5C6B76',
    tail: 'fork',
    marks: stroked('M-9 -8Q4 -12 16 -4M-11 -3Q4 -7 17 -1M-11 2Q4 0 17 1', '#E3A93A', 1.8),
  },
  8: {
    long: 25,
    high: 15,
    back: '#4A4F5C',
    belly: '#C9C4B4',
    fin: '#3A3F4A',
    tail: 'fork',
    marks:
      shape('M-25 1C-21 -12 -14 -16 -6 -15Q-1 -2 -7 13C-15 14 -21 9 -25 1Z', '#7C828E', edge(1.8)) +
      dots(pts('-9 -10, -6 -3, -7 4, -10 10'), 1.3, '#D6D9DE'),
    eye: '#E8705A',
  },
  9: {
    long: 30,
    high: 9,
    back: '#31506E',
    belly: '#DDE6EC',
    fin: '#233C55',
    tail: 'moon',
    behind: shape('M-2 -21A13 13 0 1 0 15 -7A11 11 0 0 1 -2 -21Z', '#F6E3AF', edge(1.8)),
    marks: shape('M-18 -5l4 -4l4 4ZM-8 -7l4 -4l4 4ZM2 -7l4 -4l4 4ZM12 -5l4 -4l4 4Z', '#8FB2CE', edge(1.2)),
  },
  10: {
    long: 24,
    high: 11,
    back: '#8FB8CF',
    belly: '#FFFFFF',
    fin: '#BFDDEA',
    tail: 'moon',
    behind: shape(
      'M-6 -6Q0 -30 20 -29Q13 -16 14 -5ZM-4 7Q4 27 22 26Q14 15 12 6Z',
      wash([0, '#FFFFFF'], [1, '#9CC6DB']),
      edge(1.8),
    ),
    marks: stroked('M-2 -3l4 6M2 -3l-4 6M10 -2l3 4M13 -2l-3 4', '#5F93B0', 1.3),
  },
  11: {
    long: 26,
    high: 11,
    back: '#8E1F12',
    belly: '#F6D27A',
    fin: '#DDB973',
    tail: 'moon',
    behind:
      shape('M-18 -7C-16 -18 -24 -22 -21 -29C-15 -25 -12 -18 -11 -9Z', gold[300], edge(1.6)) +
      shape('M-9 -9l4 -9l5 8l5 -8l4 8l5 -6l2 8Z', seal[500], edge(1.6)),
    marks:
      stroked('M-7 -4q5 4 0 9M1 -5q5 5 0 10M9 -4q5 4 0 8', gold[100], 1.8) +
      shape(ribbon(pts('-25 2, -34 -4, -33 -14, -27 -17'), [2.6, 2.4, 1.8, 0.4]), gold[300], edge(0.8)) +
      shape(ribbon(pts('-23 5, -31 9, -36 5'), [2.6, 2.2, 0.4]), gold[300], edge(0.8)),
    eye: '#FFD65A',
  },
  12: {
    long: 20,
    high: 10,
    back: '#C9D6DC',
    belly: '#EEF3F5',
    fin: '#B4C4CC',
    tail: 'fork',
    marks: stroked('M-12 0H12M-8 0V-6M-3 0V-7M2 0V-7M7 0V-5M-8 0V5M-3 0V6M2 0V6M7 0V4', '#7F97A3', 1.3),
  },
};

/** How far whiskers reach before the nose. */
const BEARDED: Record<number, number> = { 3: 3, 4: 9, 11: 11 };

/**
 * Keys that are whole numbers come out in rising order, however the kinds are arranged above.
 */
export const fishIds = Object.keys(kinds).map(Number);

/**
 * The id must be one of fishIds: for another there is no kind to take apart, and the call throws.
 */
export function fish(id: number): string {
  const { long: l, high: h, back, belly, fin, tail, behind = '', marks = '', eye = paper[50] } = kinds[id];
  const root = l * 0.68;
  // The full extent from whiskers to tail tip. Fish 1 has its nose at -22 and its root at 14.96,
  // so with a fork of 17 it ends at 31.96; that makes 53.96, and a scale of about 1.22.
  const [nose, end] = [-l - (BEARDED[id] ?? 0), root + TAIL_LENGTHS[tail]];
  const scale = LENGTH / (end - nose);
  // The outline begins and closes at the nose. It ends 2 past the root and 6.8 high there, so the
  // body, painted after the tail, covers the joint.
  const body = `M${-l} 1C${-l * 0.72} ${-h * 0.9} ${-l * 0.2} ${-h * 1.12} ${l * 0.16} ${-h * 0.88}Q${l * 0.5} ${-h * 0.5} ${root + 2} -3.4V3.4Q${l * 0.4} ${h * 0.72} ${l * 0.1} ${h * 0.92}C${-l * 0.24} ${h * 1.1} ${-l * 0.74} ${h * 0.8} ${-l} 1Z`;
  // Both fins start inside the body's outline and are painted before it, so their lower edges are
  // hidden and they seem to grow out of it.
  const dorsal = `M${-l * 0.24} ${-h * 0.8}Q${-l * 0.02} ${-h * 1.6} ${l * 0.34} ${-h * 1.3}Q${l * 0.26} ${-h * 0.9} ${l * 0.44} ${-h * 0.5}Z`;
  const lower = `M${l * 0.02} ${h * 0.8}Q${l * 0.1} ${h * 1.5} ${l * 0.32} ${h * 1.35}L${l * 0.34} ${h * 0.55}Z`;
  const cheek = `M${-l * 0.5} ${-h * 0.55}Q${-l * 0.28} 0 ${-l * 0.5} ${h * 0.6}`;
  // Fish 8 has an eye a little farther back, at -16.5 instead of -17.5, to suit the plate over its
  // head.
  const glance = id === 8 ? -l * 0.66 : -l * 0.7;
  // The order is what makes the layers: tail and fins under the body, marks on it, then cheek and
  // eye so that no mark hides them, and the side fin on top.
  const whole =
    behind +
    at(root, 0, shape(tails[tail], fin, edge())) +
    shape(dorsal, fin, edge(1.8)) +
    shape(lower, fin, edge(1.8)) +
    shape(body, wash([0, back], [0.45, back], [0.62, belly], [1, belly]), edge()) +
    marks +
    stroked(cheek, ink[900], 1.6) +
    circle(glance, -h * 0.18, 3, eye, edge(1.2)) +
    circle(glance - 0.5, -h * 0.18, 1.5, ink[900]) +
    shape(
      `M${-l * 0.34} 2Q${-l * 0.1} ${h * 0.2} ${-l * 0.02} ${h * 0.62}Q${-l * 0.26} ${h * 0.6} ${-l * 0.34} 2Z`,
      fin,
      edge(1.4),
    );
  // Shifts the scaled fish so that its whole extent, not its body, is centred. Fish 1 moves by
  // -4.98 × 1.22, about -6.1, and then reaches from -33 to 33.
  return at((-(nose + end) / 2) * scale, 0, whole, scale);
}
