/*
 * Holds the key poses of a figure and works out the poses between them. An action lists poses with
 * their moments from 0 to 1; `poseAt` finds the two around a moment, eases between them and lets
 * `blend` mix them joint by joint. This works because all poses have the same joints with the same
 * number of points. Many poses are spread from another and share its arrays, so they must be
 * treated as read-only; `blend` builds new objects and arrays.
 */
import { type Point, pts } from './draw';

/** Where the joints of a figure are. It stands with its feet at (0, 0), is about 200 high and looks to the right. */
export interface Pose {
  /**
   * y grows downwards, so a joint above the ground has a negative y: -88 is 88 above the feet.
   */
  hip: Point;
  neck: Point;
  head: Point;
  /** Degrees. */
  tilt: number;
  /** Shoulder, elbow, hand. */
  near: Point[];
  /**
   * In the same order as `near`. Mixing pairs points by their place in the list, so a swapped
   * elbow and hand would cross over in motion.
   */
  far: Point[];
  /** The near one, the far one. */
  feet: Point[];
  /** How far hair and hems fly behind. */
  wind: number;
  /** Degrees from upright. */
  weapon: number;
}

/**
 * Base of `breath`, `cast` and `guard`: what they leave out, they take from here.
 */
const idle: Pose = {
  hip: [0, -88],
  neck: [1, -138],
  head: [3, -164],
  tilt: 0,
  near: pts('-15 -130, -30 -108, -33 -84'),
  far: pts('14 -130, 27 -110, 23 -88'),
  feet: pts('-13 -2, 12 -4'),
  wind: 5,
  weapon: -17,
};
/**
 * The feet are those of `idle` and stay put, while the hip rises by 0.5, the neck by 2.5 and the
 * head by 3.
 */
const breath: Pose = {
  ...idle,
  hip: [0, -88.5],
  neck: [1, -140.5],
  head: [3.4, -167],
  tilt: 1,
  near: pts('-15.5 -132.5, -31.5 -109.5, -34 -85'),
  far: pts('14.5 -132.5, 28 -111, 24 -89'),
  wind: 9,
  weapon: -15,
};
/** How a fighter waits for his turn: low, the weapon before him. */
const stance: Pose = {
  hip: [-2, -83],
  neck: [4, -132],
  head: [8, -158],
  tilt: 2,
  near: pts('-12 -124, -12 -99, 14 -94'),
  far: pts('17 -124, 30 -104, 44 -110'),
  feet: pts('-26 -2, 21 -4'),
  wind: 10,
  weapon: 32,
};
const poised: Pose = {
  ...stance,
  hip: [-2, -80],
  neck: [5, -128],
  head: [9, -154],
  near: pts('-11 -120, -12 -95, 14 -91'),
  far: pts('18 -120, 31 -100, 45 -107'),
  wind: 16,
  weapon: 35,
};
const attack: Pose = {
  hip: [4, -76],
  neck: [26, -123],
  head: [37, -148],
  tilt: 8,
  near: pts('13 -113, 46 -113, 76 -119'),
  far: pts('34 -112, 4 -100, -22 -116'),
  feet: pts('-48 -3, 42 -3'),
  wind: 34,
  weapon: 70,
};
const ready: Pose = {
  hip: [-8, -80],
  neck: [-12, -129],
  head: [-8, -155],
  tilt: -5,
  near: pts('-27 -121, -54 -124, -58 -150'),
  far: pts('0 -121, 26 -122, 44 -112'),
  feet: pts('-30 -2, 20 -4'),
  wind: 2,
  weapon: -62,
};
/**
 * Feet, hip and the far arm stay as in `attack`, so the blow swings through with the near arm and
 * the weapon alone, from 70 to 112 degrees.
 */
const follow: Pose = { ...attack, near: pts('13 -111, 42 -98, 66 -84'), weapon: 112, wind: 24, tilt: 12 };
const cast: Pose = {
  ...idle,
  neck: [0, -141],
  head: [2, -168],
  tilt: -4,
  near: pts('-15 -133, -42 -148, -46 -180'),
  far: pts('15 -133, 40 -140, 56 -158'),
  feet: pts('-20 -2, 18 -4'),
  wind: 24,
  weapon: 6,
};
/**
 * The wind is negative because the body is thrown back and hair and hems fly forward.
 */
const hurt: Pose = {
  hip: [-8, -82],
  neck: [-24, -126],
  head: [-31, -150],
  tilt: -16,
  near: pts('-39 -117, -42 -92, -20 -78'),
  far: pts('-11 -120, 14 -112, 26 -96'),
  feet: pts('-24 -2, 16 -4'),
  wind: -12,
  weapon: 24,
};
const guard: Pose = {
  ...idle,
  hip: [-4, -80],
  neck: [-5, -129],
  head: [0, -154],
  tilt: 3,
  near: pts('-20 -121, 4 -104, 24 -122'),
  far: pts('9 -121, 28 -108, 34 -128'),
  feet: pts('-26 -2, 20 -4'),
  weapon: -4,
};
const kneel: Pose = {
  hip: [-10, -48],
  neck: [6, -90],
  head: [22, -112],
  tilt: 26,
  near: pts('-8 -84, -4 -58, 14 -38'),
  far: pts('17 -82, 34 -60, 36 -38'),
  feet: pts('-46 -3, 20 -4'),
  wind: 6,
  weapon: 84,
};
const fallen: Pose = {
  hip: [-20, -20],
  neck: [30, -20],
  head: [56, -19],
  tilt: 78,
  near: pts('20 -28, 38 -14, 62 -6'),
  far: pts('26 -10, 46 -6, 66 -4'),
  feet: pts('-72 -3, -64 -8'),
  wind: -4,
  weapon: 96,
};
/**
 * `near` and `far` are feet. `arm` goes from 1 to -1 and swings the arms against each other: at 1
 * the near hand is at x = 22 and the far one at 2, at -1 they are at -38 and 54. `rise` lifts all
 * but the feet.
 */
const stride = (near: Point, far: Point, arm: number, rise: number): Pose => ({
  hip: [4, -84 - rise],
  neck: [15, -132 - rise],
  head: [22, -157 - rise],
  tilt: 6,
  near: pts(`0 ${-123 - rise}, ${-12 + arm * 14} ${-100 - rise}, ${-8 + arm * 30} ${-82 - rise}`),
  far: pts(`25 ${-124 - rise}, ${24 - arm * 14} ${-102 - rise}, ${28 - arm * 26} ${-86 - rise}`),
  feet: [near, far],
  wind: 26 + rise,
  weapon: -48 + arm * 12,
});
/**
 * The second two repeat the first two with the feet exchanged and `arm` negated. The near arm is
 * forward while the near foot is behind, and the body rises by 5 as the feet pass.
 */
const strides = [
  stride([-34, -14], [34, -3], 1, 0),
  stride([-12, -24], [6, -3], 0.3, 5),
  stride([34, -3], [-34, -14], -1, 0),
  stride([6, -3], [-12, -24], -0.3, 5),
];
const cheer: Pose = { ...cast, near: pts('-15 -132, -34 -152, -30 -184'), far: idle.far, weapon: -8, wind: 14 };

type Key = [at: number, pose: Pose];
/**
 * `poseAt` needs at least two keys, in rising order without equal moments, the first at 0 and the
 * last at 1.
 */
interface Action {
  /** From 0 to 1. */
  keys: Key[];
  /** Frames, and ticks of 40 ms for each. */
  total: number;
  /**
   * An attack has 10 frames of 2 ticks, which makes 800 ms.
   */
  speed: number;
  /** Frame on which a blow lands. */
  key?: number;
  /**
   * Looping actions end on the pose they start with, so that nothing jumps when they begin again.
   */
  loop?: boolean;
}
const keys = (...list: Key[]) => list;

/** What figures can do. */
export const actions = {
  stand: { total: 8, speed: 8, loop: true, keys: keys([0, idle], [0.5, breath], [1, idle]) },
  run: {
    total: 8,
    speed: 2,
    loop: true,
    keys: keys([0, strides[0]], [0.25, strides[1]], [0.5, strides[2]], [0.75, strides[3]], [1, strides[0]]),
  },
  attack: {
    total: 10,
    speed: 2,
    key: 4,
    keys: keys([0, stance], [0.25, ready], [0.42, attack], [0.6, follow], [0.75, follow], [1, stance]),
  },
  skill: {
    total: 10,
    speed: 2,
    key: 5,
    keys: keys([0, stance], [0.35, cast], [0.75, { ...cast, wind: 32 }], [1, stance]),
  },
  prepare: {
    total: 6,
    speed: 5,
    loop: true,
    keys: keys([0, stance], [0.5, poised], [1, stance]),
  },
  hurt: { total: 5, speed: 2, keys: keys([0, hurt], [0.4, { ...hurt, wind: -20, tilt: -20 }], [1, stance]) },
  defend: { total: 5, speed: 3, keys: keys([0, guard], [0.7, { ...guard, wind: -8 }], [1, stance]) },
  dead: { total: 8, speed: 2, keys: keys([0, hurt], [0.45, kneel], [0.9, fallen], [1, fallen]) },
  win: { total: 8, speed: 5, loop: true, keys: keys([0, cheer], [0.5, { ...cheer, wind: 22, tilt: 0 }], [1, cheer]) },
} satisfies Record<string, Action>;
export type ActionName = keyof typeof actions;

/**
 * Goes down through lists until it meets numbers. `a` sets the shape, so `b` needs a number
 * wherever `a` has one.
 */
const mixed = (a: any, b: any, t: number): any =>
  typeof a === 'number' ? a + (b - a) * t : a.map((v: unknown, i: number) => mixed(v, b[i], t));
export const blend = (a: Pose, b: Pose, t: number): Pose =>
  Object.fromEntries(Object.entries(a).map(([joint, v]) => [joint, mixed(v, b[joint as keyof Pose], t)])) as any;

/** The pose at a moment from 0 to 1. */
export function poseAt(name: ActionName, moment: number): Pose {
  const { keys } = actions[name] as Action;
  // At moment 0 the first key itself is found, and the 1 keeps a key before it. A moment above 1
  // finds none and would land on the first pair, so callers must stay within the range.
  const next = Math.max(
    1,
    keys.findIndex(([at]) => at >= moment),
  );
  const [from, a] = keys[next - 1];
  const [to, b] = keys[next];
  const t = (moment - from) / (to - from);
  // Cosine easing, slow at both ends: a quarter of the way gives 0.15, half gives 0.5. In
  // `attack`, moment 0.4 lies between 0.25 and 0.42, so t is 0.88 and the blow is 0.97 complete.
  return blend(a, b, (1 - Math.cos(Math.PI * t)) / 2);
}
export const standing = idle;
