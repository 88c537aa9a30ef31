/** How people wear their hair, and what they wear on it. Those of the heroes are their own. */
import { at, blob, circle, polygon, pts, ribbon, shape, stroked } from './draw';
import type { HeadPen } from './head';
import { heroHair } from './heroHair';
import { gold, ink, seal } from './tokens';

export interface Hairdo {
  /** What falls down the back. */
  behind?(pen: HeadPen): void;
  /** What stands up from below the hair. */
  under?(pen: HeadPen): void;
  over?(pen: HeadPen): void;
  /** The outline of the hair, or '' for a bare skull. */
  cap?: string;
  /** Free locks: over the brow and beside the ear. */
  locks?: 'both' | 'side' | 'none';
  /** How far it rises over the middle of the head, if a picture of the head has to make room. */
  top?: number;
}

const jadeStone = '#8FB9A8';
const soft = (points: string) => blob(pts(points));

/** Ribbons that flutter behind a band. */
export const ends =
  (color: string): Hairdo['behind'] =>
  ({ part, wind }) => {
    for (const fall of [0, 13]) {
      const spine = `-17 -12, ${-31 - wind * 0.7} ${-4 + fall}, ${-39 - wind * 1.3} ${18 + fall - wind * 0.6}`;
      part(ribbon(pts(spine), [4, 6, 4]), color);
    }
  };
export const longFall: Hairdo['behind'] = ({ part, detail, wind }) => {
  const fall = `-5 -10, -15 12, ${-22 - wind * 0.9} 50, ${-23 - wind * 1.7} ${88 - wind}`;
  part(ribbon(pts(fall), [28, 27, 21, 2]));
  detail(stroked(`M-16 8Q${-20 - wind * 0.5} 30 ${-22 - wind} 64`, '#8E95A8', 1, 'opacity=".5"'));
};
export const tailFall: Hairdo['behind'] = ({ part, wind }) =>
  part(ribbon(pts(`-8 -22, -27 -27, ${-37 - wind * 0.4} 0, ${-34 - wind * 1.5} ${66 - wind}`), [8, 15, 17, 1]));
export const hairpin = ({ detail, robe, outline }: HeadPen) =>
  detail(
    shape('M-12 -30H5V-25H-12Z', robe[2], outline),
    stroked('M-19 -33L13 -24', ink[900], 3.6),
    stroked('M-19 -33L13 -24', gold[300], 1.8),
  );
export const blossom = (color: string) => {
  const petal = circle(0, -3.4, 2.7, color, `stroke="${ink[900]}" stroke-width=".9"`);
  return at(
    -14,
    -15,
    [0, 72, 144, 216, 288].map((turn) => at(0, 0, petal, 1, turn)).join('') + circle(0, 0, 1.7, gold[300]),
  );
};

export const hairdos = {
  long: { behind: longFall, over: ({ detail }) => detail(blossom('#F3B9A4')) },
  tail: { behind: tailFall, over: hairpin },
  knot: { under: ({ part }) => part(soft('-13 -31, -6 -42, 5 -39, 7 -29, -3 -24')), locks: 'none', over: hairpin },
  buns: {
    top: 42,
    under: ({ part }) => {
      part(soft('-27 -20, -23 -33, -10 -33, -7 -21, -17 -13'));
      part(soft('8 -29, 12 -39, 23 -36, 24 -24, 15 -18'));
    },
    over: ({ detail }) => detail(blossom(seal[500])),
  },
  hat: {
    top: 40,
    locks: 'side',
    over: ({ part, detail, outline }) => {
      part(soft('-39 -9, -20 -24, 2 -41, 24 -26, 42 -8, 22 -12, 2 -14, -20 -13'), '#D9B66E');
      detail(
        stroked('M2 -39L-30 -12M2 -39L-14 -13M2 -39L2 -14M2 -39L18 -13M2 -39L33 -12', '#8A6532', 1.1),
        shape('M-6 -33L2 -41L10 -33Q2 -29 -6 -33Z', seal[500], outline),
        stroked('M-14 -12Q-12 8 4 21M20 -12Q20 6 10 19', seal[500], 1.3),
      );
    },
  },
  cap: {
    top: 46,
    locks: 'none',
    behind: ends(ink[700]),
    over: ({ part, detail, outline, robe }) => {
      part(soft('-21 -14, -20 -40, 0 -47, 18 -41, 20 -15, 2 -20'), ink[700]);
      detail(
        shape(ribbon(pts('-21 -13, 0 -20, 20 -15'), [6, 6, 6]), robe[2], outline),
        circle(8, -19, 3.4, jadeStone, outline),
      );
    },
  },
  hood: {
    locks: 'none',
    over: ({ part, detail, robe }) => {
      part(
        soft('-9 24, -24 14, -29 -10, -16 -33, 8 -37, 24 -24, 25 -6, 19 -13, 9 -19, -2 -17, -9 -8, -11 4, -8 14'),
        robe[0],
      );
      detail(stroked('M19 -13Q10 -21 -1 -18Q-10 -12 -11 4L-8 14', robe[2], 2.2));
    },
  },
  crown: {
    top: 42,
    behind: longFall,
    over: ({ part, detail, outline }) => {
      part(polygon(pts('-8 -25, -11 -36, -4 -32, 1 -44, 6 -32, 13 -35, 11 -24, 2 -27')), gold[300]);
      detail(circle(1.4, -30.4, 2.6, seal[500], outline));
    },
  },
  braid: {
    over: ({ part, detail, outline, wind }) => {
      part(ribbon(pts(`-13 2, -20 22, -15 44, ${-13 - wind * 0.4} 66`), [13, 14, 12, 5]));
      const tie = polygon(
        pts(`${-19 - wind * 0.4} 59, ${-7 - wind * 0.4} 61, ${-8 - wind * 0.4} 67, ${-19 - wind * 0.4} 65`),
      );
      detail(
        stroked('M-20 14L-12 20M-23 26L-12 31M-21 38L-10 42M-18 50L-10 53', '#8E95A8', 1.4, 'opacity=".7"'),
        shape(tie, seal[500], outline),
      );
    },
  },
  /** A child's: shaved but for what a ribbon can hold. */
  tufts: {
    top: 40,
    cap: '-14 -4, -19 -12, -11 -25, 6 -27, 17.6 -18, 19 -9, 10 -14, 2 -12, -6 -15, -10 -8',
    locks: 'none',
    under: ({ part }) => {
      part(soft('-20 -16, -31 -20, -30 -33, -19 -33, -12 -23'));
      part(soft('9 -25, 13 -37, 24 -38, 25 -27, 17 -19'));
    },
    over: ({ detail, outline }) =>
      detail(
        shape(soft('-20 -22, -15 -27, -11 -22, -16 -17'), seal[500], outline),
        shape(soft('9 -27, 14 -29, 18 -24, 13 -20'), seal[500], outline),
      ),
  },
  /** A workman's cloth, knotted over the brow. */
  kerchief: {
    locks: 'none',
    over: ({ part, detail, robe, outline }) => {
      part(soft('-22 2, -23 -14, -11 -31, 8 -32, 21 -21, 21 -10, 8 -15, -6 -13, -14 -4'), robe[1]);
      part(soft('14 -17, 17 -32, 25 -34, 22 -22'), robe[1]);
      part(soft('16 -16, 30 -24, 33 -17, 20 -11'), robe[1]);
      detail(circle(17, -16, 4, robe[1], outline), stroked('M-18 -7Q-6 -19 12 -18', robe[2], 1.8));
    },
  },
  bald: {
    cap: '',
    locks: 'none',
    under: ({ part, detail, look }) => {
      part(soft('-12 6, -20 2, -20.5 -12, -10 -25, 6 -26, 17 -17, 18 -9, 8 -14, -4 -12, -8 -4'), look.skin);
      detail(...[-4, 2, 8].map((x) => circle(x, -20 + Math.abs(x - 2) * 0.3, 1.3, '#8A4A3A')));
    },
  },
  ...heroHair,
} satisfies Record<string, Hairdo>;

export type Hair = keyof typeof hairdos;
