/** Each hero is known by what he wears on his head, also where it is no larger than a fingertip. */
import { at, blob, circle, oval, polygon, pts, ribbon, shape, stroked, wash } from './draw';
import type { Hairdo } from './hair';
import type { HeadPen } from './head';
import { gold, ink, paper, seal } from './tokens';

const soft = (points: string) => blob(pts(points));
const sharp = (points: string) => polygon(pts(points));
const bone = '#E9DFC6';
const iron = '#8A929C';

/** Locks down the back, from the nape to `low`. */
const falls =
  (low: number, width = 24): Hairdo['behind'] =>
  ({ part, wind }) =>
    part(
      ribbon(pts(`-5 -10, -15 12, ${-20 - wind * 0.8} ${low * 0.55}, ${-21 - wind * 1.5} ${low - wind}`), [
        28,
        width + 2,
        width * 0.8,
        2,
      ]),
    );
const star = (x: number, y: number, r: number, color: string) =>
  shape(
    sharp(
      Array.from({ length: 8 }, (_, i) => {
        const reach = i % 2 ? r * 0.4 : r;
        const a = (i * Math.PI) / 4;
        return `${(x + Math.sin(a) * reach).toFixed(1)} ${(y - Math.cos(a) * reach).toFixed(1)}`;
      }).join(', '),
    ),
    color,
  );
const lantern = (x: number, y: number, pen: HeadPen) => {
  pen.part(
    soft(
      `${x - 11} ${y}, ${x - 7} ${y - 10}, ${x + 7} ${y - 10}, ${x + 11} ${y}, ${x + 7} ${y + 10}, ${x - 7} ${y + 10}`,
    ),
    '#F2772E',
  );
  pen.detail(
    oval(x, y, 5, 8.6, '#FFD66B'),
    stroked(`M${x} ${y - 10}V${y + 10}`, '#FFF3C4', 1.6),
    shape(
      `M${x - 5} ${y - 12.5}H${x + 5}V${y - 8.5}H${x - 5}ZM${x - 5} ${y + 8.5}H${x + 5}V${y + 12.5}H${x - 5}Z`,
      gold[300],
      pen.outline,
    ),
  );
};
const feathers =
  (color: string): Hairdo['behind'] =>
  ({ part, wind }) => {
    for (const [x, y, fall] of [
      [-30, 26, 0],
      [-34, 10, 0],
      [-35, -8, 1],
    ]) {
      part(ribbon(pts(`-8 -6, ${x * 0.7} ${y * 0.6}, ${x - wind * 0.6} ${y - fall}`), [20, 15, 0.6]), color);
    }
  };

export const heroHair = {
  /** Cropped and wild under a red band. */
  band: {
    top: 38,
    behind: ({ part, wind, look }) => {
      for (const fall of [0, 13]) {
        const spine = `-17 -12, ${-31 - wind * 0.7} ${-4 + fall}, ${-39 - wind * 1.3} ${18 + fall - wind * 0.6}`;
        part(ribbon(pts(spine), [4, 6, 4]), look.accent ?? seal[500]);
      }
    },
    under: ({ part }) => part(soft('-16 -18, -20 -34, -9 -29, -5 -41, 3 -31, 13 -37, 14 -25, 20 -22, 4 -18')),
    over: ({ detail, outline, look }) =>
      detail(
        shape(ribbon(pts('-21 -9, -4 -17, 19 -15'), [6, 6.4, 6]), look.accent ?? seal[500], outline),
        circle(12, -16, 3.2, gold[300], outline),
      ),
  },
  /** 老刀: a patch over the eye that he lost. */
  patch: {
    locks: 'none',
    behind: ({ part, wind }) => part(ribbon(pts(`-14 -4, -24 10, ${-25 - wind} 34`), [14, 13, 2])),
    under: ({ part }) => part(soft('-19 -16, -24 -27, -12 -28, -8 -36, 2 -29, 14 -34, 15 -25, 22 -20, 4 -18')),
    over: ({ detail, outline }) =>
      detail(
        stroked('M-20 -12L18.4 -8', ink[900], 2.6),
        shape(soft('-8 -5, 0 -8, 7 -5, 6 5, 0 9.6, -7 5'), ink[900], outline),
        stroked('M-4 -3Q0 -5.6 4 -3', '#6B7180', 1.1),
        stroked('M11 7L18 15M13 12L16 9', '#A5523F', 1.6),
      ),
  },
  /** 鵝帳房: the goose sits on his cap and reads along. */
  goose: {
    top: 54,
    locks: 'none',
    over: ({ part, detail }) => {
      part(soft('-21 -8, -22 -22, -8 -28, 12 -28, 20 -21, 20 -11, 2 -16'), ink[700]);
      detail(stroked('M-20 -11Q0 -20 19 -13', gold[300], 2.4));
      part(soft('-38 -35, -26 -34, -14 -40, 0 -38, 6 -30, -2 -22, -18 -21, -30 -26'), '#FBF8EF');
      part(ribbon(pts('-2 -28, 5 -36, 3 -45, 7 -50'), [12, 8, 7.4, 9]), '#FBF8EF');
      part(soft('12 -54, 26 -47, 25 -43, 12 -45'), '#F08B2E');
      part(soft('-1 -49, 3 -57, 12 -56, 15 -49, 10 -43, 2 -43'), '#FBF8EF');
      detail(
        circle(8.6, -50.6, 1.8, ink[900]),
        stroked('M-28 -29Q-16 -22 -6 -28M-20 -32Q-11 -28 -4 -33', '#A9A28E', 1.8),
      );
    },
  },
  /** 柳三更: wrapped in black, with a willow's leaf for a badge. */
  night: {
    locks: 'none',
    behind: ({ part, wind }) => {
      part(ribbon(pts(`-16 -8, ${-32 - wind} -4, ${-44 - wind * 1.4} 12`), [6, 10, 7]), ink[700]);
      part(ribbon(pts(`-16 -6, ${-28 - wind} 10, ${-34 - wind * 1.4} 32`), [6, 10, 7]), ink[700]);
    },
    over: ({ part, detail }) => {
      part(soft('-13 20, -22 6, -23 -14, -10 -31, 9 -32, 22 -20, 21 -6, 12 -9, -2 -8, -10 -2, -11 8'), '#272B38');
      part(soft('-12 6, 2 8, 18.6 6, 17 15, 8 23, -2 21, -11 14'), '#272B38');
      detail(
        shape('M-2 -13Q6 -26 20 -23Q14 -11 -2 -13Z', '#8CC061'),
        stroked('M-1 -13.4Q8 -18 18 -22', '#3E6B2C', 1.2),
        stroked('M-4 13Q6 15 15 11', '#5B6274', 1.2),
      );
    },
  },
  /** 白鷺生: an egret's plumes. */
  egret: {
    top: 40,
    behind: ({ part, wind }) => {
      part(ribbon(pts(`-8 -22, -26 -20, ${-33 - wind * 0.4} 6, ${-30 - wind * 1.5} ${62 - wind}`), [8, 15, 16, 1]));
      for (const [x, y] of [
        [-44, -34],
        [-48, -20],
        [-46, -5],
      ]) {
        part(ribbon(pts(`-4 -24, ${x * 0.6} ${y - 10}, ${x - wind * 0.8} ${y + 4}`), [3, 6, 0.5]), '#FFFFFF');
      }
    },
    over: ({ detail, outline }) =>
      detail(shape('M-14 -29L-2 -33L2 -26L-11 -22Z', '#5FA3DA', outline), circle(-6, -27.6, 2, '#FFF')),
  },
  /** 青螺: her hair is wound like a shell. */
  shell: {
    top: 52,
    locks: 'side',
    under: ({ part, detail }) => {
      part(soft('-24 -22, -26 -40, -12 -54, 6 -52, 14 -38, 10 -24, -6 -18'));
      detail(
        stroked(
          'M9 -29Q11 -47 -6 -48Q-20 -46 -20 -33Q-18 -23 -7 -25Q2 -28 0 -36Q-4 -42 -10 -37Q-11 -33 -7 -33',
          '#BDE6DA',
          2.6,
        ),
      );
    },
    over: ({ detail, outline }) =>
      detail(...[-12, -4, 4, 12].map((x, i) => circle(x, [-19, -23, -23.6, -21][i], 2.6, '#FFF8EC', outline))),
  },
  /** 樵隱: a twig holds his hair. */
  twig: {
    top: 42,
    locks: 'none',
    under: ({ part }) => part(soft('-14 -24, -11 -37, 2 -37, 7 -25, -3 -20')),
    over: ({ detail }) =>
      detail(
        stroked('M-25 -20L22 -34', ink[900], 5.4),
        stroked('M-25 -20L22 -34', '#8A5A32', 3),
        ...[
          [20, -34, 16],
          [17, -32, 96],
          [-22, -21, -130],
          [-20, -22, -60],
          [11, -31, -24],
        ].map(([x, y, turn]) =>
          at(x, y, shape('M0 0Q-8 -9 0 -18Q8 -9 0 0Z', '#7DB661', `stroke="${ink[900]}" stroke-width="1.5"`), 1, turn),
        ),
      ),
  },
  /** 鐵梨: short, with iron over the brow. */
  iron: {
    cap: '-15 21, -24 8, -24 -14, -11 -28, 8 -30, 20 -21, 21 -6, 16.5 -11, 9 -16.5, 0 -15.6, -6.4 -9, -7 0, -8 12, -9 21',
    locks: 'none',
    over: ({ part, detail, outline }) => {
      part(soft('-24 4, -33 9, -29 17, -18 16'));
      part(soft('15 -10, 23 -6, 24 6, 20.4 14, 18 2'));
      detail(
        shape(ribbon(pts('-22 -9, -4 -16, 20 -13.6'), [9, 10, 9]), iron, outline),
        stroked('M-18 -12Q-4 -19 17 -16.6', '#DCE2E6', 1.6),
        ...[-12, 0, 12].map((x, i) => circle(x, [-13, -16, -14.6][i], 1.7, ink[900])),
      );
    },
  },
  /** 沈無聲: he listens, his eyes are bound. */
  bound: {
    locks: 'side',
    behind: (pen) => {
      falls(86, 22)?.(pen);
      const { part, wind } = pen;
      part(ribbon(pts(`-18 0, ${-34 - wind} 2, ${-46 - wind * 1.5} 20`), [7, 8, 6]), '#FBF8EF');
      part(ribbon(pts(`-18 2, ${-30 - wind} 16, ${-34 - wind * 1.5} 40`), [6, 8, 6]), '#FBF8EF');
    },
    over: ({ detail, outline }) =>
      detail(
        shape(ribbon(pts('-21 -2, -4 1.6, 18.6 1'), [9, 12, 11]), '#FBF8EF', outline),
        stroked('M-17 -1.4Q-2 3.6 17 2.6', '#B7C4CF', 1.3),
      ),
  },
  /** 燈娘: two small lanterns for buns. */
  lanterns: {
    top: 50,
    locks: 'both',
    behind: falls(70, 20),
    over: (pen) => {
      lantern(-20, -29, pen);
      lantern(15, -37, pen);
    },
  },
  /** 紙衣: cut out with scissors, cheeks and all. */
  cutout: {
    top: 52,
    cap: '',
    locks: 'none',
    over: ({ part, detail }) => {
      part(sharp('-9 17, -23 17, -24 -16, -14 -28, 10 -28, 22 -18, 22 6, 17 6, 17 -7, -8 -7'));
      part(sharp('-27 -17, -2 -54, 25 -17, 2 -23'), '#FFFFFF');
      detail(
        shape('M-2 -54L2 -23L25 -17Z', '#D9DDE2'),
        circle(0, -31, 4.6, seal[500]),
        circle(-3, 10, 4.4, '#E8705A'),
        circle(15, 9.4, 2.8, '#E8705A'),
      );
    },
  },
  /** 裴長風: a general's helmet. */
  helmet: {
    top: 56,
    locks: 'none',
    behind: ({ part, wind }) =>
      part(ribbon(pts(`0 -46, -20 -54, ${-36 - wind * 0.6} -40, ${-42 - wind} -14`), [6, 15, 16, 1]), seal[500]),
    over: ({ part, detail, outline }) => {
      part('M-3 -38L0 -54L4 -38Z', gold[300]);
      part(soft('-13 22, -22 12, -22 -8, -12 -10, -9 0, -9 14'), '#5C6672');
      part(soft('-23 -8, -19 -28, 0 -40, 17 -30, 22 -10, 0 -18'), iron);
      detail(
        stroked('M0 -38V-18M-12 -32Q-14 -22 -13 -14M12 -32Q14 -24 13 -16', '#5C6672', 2),
        shape(ribbon(pts('-24 -7, -2 -17, 23 -9'), [6, 7, 6]), gold[300], outline),
        shape('M0 -25L7 -17L3 -9L-3 -10L-6 -17Z', seal[500], outline),
        stroked('M-18 4H-12M-18 10H-12', gold[300], 1.6),
      );
    },
  },
  /** 葉下珠: under a leaf, with its berries. */
  leaf: {
    top: 44,
    locks: 'side',
    behind: falls(64, 18),
    over: ({ part, detail, outline }) => {
      part(soft('-40 4, -36 -20, -14 -38, 8 -42, 30 -30, 42 -4, 27 -13, 12 -12, 0 -17, -14 -10, -26 -9'), '#7DB661');
      detail(
        stroked('M6 -38Q-18 -28 -34 -4M6 -38Q-4 -28 -12 -14M6 -38Q8 -26 11 -15M6 -38Q26 -26 36 -10', '#3F7A3A', 2),
        stroked('M6 -39Q8 -46 15 -48', ink[900], 5),
        stroked('M6 -39Q8 -46 15 -48', '#3F7A3A', 2.6),
        circle(-23, -3, 4, seal[500], outline),
        circle(-16, 2, 3.4, seal[500], outline),
      );
    },
  },
  /** 燕歸遲: a swallow's tail. */
  swallow: {
    top: 38,
    locks: 'both',
    behind: ({ part, wind }) => {
      part(ribbon(pts(`-6 -18, -24 -30, ${-42 - wind} -46`), [15, 14, 0.5]));
      part(ribbon(pts(`-8 -12, -26 -12, ${-46 - wind} -16`), [15, 13, 0.5]));
    },
    over: ({ detail, outline }) =>
      detail(
        shape(soft('-25 -20, -17 -29, -8 -24, -9 -14, -18 -10'), '#FFF6E2', outline),
        shape(soft('-20 -19, -15 -24, -12 -20, -16 -15'), '#C96B3C'),
        shape(ribbon(pts('-9 -8, 4 -15.4, 19 -12.6'), [1, 5, 4]), '#C96B3C', outline),
      ),
  },
  /** 半卷: he has read himself short-sighted. */
  scholar: {
    top: 50,
    locks: 'none',
    over: ({ part, detail, outline }) => {
      part(sharp('-22 -11, -20 -46, 16 -50, 22 -14, 0 -19'), '#9A6B3E');
      detail(
        shape('M2 -48L16 -50L22 -14L4 -18Z', '#7A4F2C'),
        shape('M-14 -41H-6V-22L-14 -20Z', paper[50], outline),
        stroked('M-12 -37H-8M-12 -33H-8M-12 -29H-8', ink[700], 1.2),
        stroked('M-9 0L-14 -2M6.6 1H8', gold[700], 1.8),
        circle(0, 2, 7, '#FFFFFF', `fill-opacity=".25" stroke="${gold[700]}" stroke-width="2.4"`),
        circle(13.4, 2, 5.6, '#FFFFFF', `fill-opacity=".25" stroke="${gold[700]}" stroke-width="2.4"`),
      );
    },
  },
  /** 渡鴉: a raven looks out over his brow. */
  raven: {
    top: 40,
    locks: 'none',
    behind: feathers('#20232F'),
    over: ({ part, detail }) => {
      part(sharp('10 -30, 37 -16, 12 -8'), '#A9A08C');
      part(
        soft(
          '-10 25, -19 21, -20 13, -27 10, -25 -2, -30 -10, -22 -19, -18 -31, 6 -36, 22 -26, 25 -11, 12 -13, -2 -13, -9 -5, -10 8',
        ),
        '#262A38',
      );
      detail(
        circle(11, -22, 4.2, '#FFD65A'),
        circle(12, -22, 1.9, ink[900]),
        stroked('M24 -20L35 -16.4', ink[900], 1.3),
        stroked('M-20 -10Q-16 -24 -2 -29M-22 2Q-18 -8 -12 -14', '#6B79A0', 1.8),
      );
    },
  },
  /** 蓑衣客: nobody has seen his eyes. */
  angler: {
    top: 36,
    locks: 'none',
    over: ({ part, detail }) => {
      part(soft('-46 6, -24 -16, 1 -37, 26 -18, 48 4, 24 3, 2 4, -22 5'), '#C79A50');
      detail(
        stroked('M1 -35L-36 3M1 -35L-20 3M1 -35L-2 2M1 -35L18 2M1 -35L38 2', '#7D5626', 1.5),
        stroked('M-24 -9Q2 -17 27 -9M-12 -22Q2 -27 15 -22', '#7D5626', 1.3),
      );
    },
  },
  /** 墨君: ink that has put on horns. */
  horns: {
    top: 52,
    locks: 'none',
    cap: '-10 24, -16 17, -19 30, -23 14, -26 2, -22 -14, -11 -28, 8 -30, 20 -21, 23 -2, 20.6 13, 18 -4, 14 -11, 9 -14, 6 -5, 1 -14, -5 -11, -8 -2, -10 12',
    behind: falls(92, 28),
    under: ({ part, detail }) => {
      part(ribbon(pts('-10 -24, -24 -36, -21 -54'), [13, 9, 0.6]), bone);
      part(ribbon(pts('12 -26, 26 -36, 26 -54'), [12, 8, 0.6]), bone);
      detail(stroked('M-21 -28L-14 -33M-25 -36L-19 -38M17 -35L23 -30M22 -41L28 -38', '#A08F6C', 1.4));
    },
    over: ({ detail }) => detail(shape('M5 -13Q9 -7 5 -4Q1 -7 5 -13Z', ink[900])),
  },
  /** 霜娘子: a crown that never melts. */
  ice: {
    top: 56,
    locks: 'both',
    behind: falls(90, 26),
    over: ({ part, detail, look }) => {
      const side = look.accent ?? '#9FD3EE';
      for (const [points, color] of [
        ['-18 -18, -30 -42, -9 -25', side],
        ['-11 -22, -13 -55, 1 -27', '#C6E8F7'],
        ['7 -25, 20 -50, 19 -19', side],
        ['-3 -24, 5 -60, 12 -24', '#EAF8FF'],
      ]) {
        part(sharp(points), color);
      }
      detail(
        stroked('M5 -54V-28M-11 -46L-7 -28M18 -42L15 -24M-25 -36L-15 -23', '#FFFFFF', 1.6),
        star(4, -14, 4, '#5FA3DA'),
      );
    },
  },
  /** 藺千山: a lion's mane under a ridge of bronze. */
  mane: {
    top: 40,
    locks: 'none',
    behind: ({ part, wind }) =>
      part(
        sharp(
          `0 -36, -14 -34, -22 -36, -27 -24, -37 -20, -34 -8, -42 2, -34 10, ${-40 - wind * 0.5} 24, -29 26, ${-30 - wind * 0.6} 44, -12 36, 8 30`,
        ),
      ),
    over: ({ part, detail, outline, look }) => {
      part(sharp('-11 -12, -24 -14, -29 2, -23 8, -26 20, -15 20, -10 30, -8 14, -11 6'));
      part(sharp('14 -18, 26 -12, 30 2, 25 8, 26 18, 19 16, 18.6 4, 18 -8'));
      part(sharp('-21 -8, -12 -24, -5 -17, 4 -37, 12 -18, 17 -23, 23 -9, 0 -13'), look.accent ?? '#C98B3C');
      detail(
        stroked('M4 -32L1 -18M4 -32L8 -20M-12 -20L-13 -12M17 -19L17 -12', '#7A4F1E', 1.8),
        circle(4, -15, 2.4, seal[500], outline),
      );
    },
  },
  /** 朱砂: she is the colour that finishes a picture. */
  cinnabar: {
    top: 42,
    locks: 'both',
    behind: falls(98, 26),
    under: ({ detail }) =>
      detail(
        ...[-34, 22].map((turn) =>
          at(
            -6,
            -20,
            shape('M-2 0V-24H2V0Z', gold[300], `stroke="${ink[900]}" stroke-width="1.6"`) +
              shape('M-3.4 -23C-5 -30 -1 -33 0 -39C2 -33 5 -30 3.4 -23Z', ink[900]),
            1,
            turn,
          ),
        ),
      ),
    over: ({ detail }) => detail(shape('M5 -14Q8.6 -9 5 -6Q1.4 -9 5 -14Z', seal[500])),
  },
  /** 謝停雲: a cloud stands still over him. */
  cloud: {
    top: 50,
    locks: 'side',
    behind: (pen) => {
      pen.part(
        soft(
          '-38 18, -50 10, -45 -3, -50 -16, -38 -27, -27 -22, -16 -28, 0 -16, 18 -2, 27 -7, 36 -4, 43 5, 36 14, 20 17, 0 16',
        ),
        '#F4F8FB',
      );
      pen.detail(
        stroked(
          'M-24 -2Q-40 0 -40 -12Q-34 -20 -29 -13Q-30 -8 -34 -10M24 12Q35 12 34 4Q29 0 27 5M-43 10H-26',
          '#7E9BB5',
          2.2,
        ),
      );
      falls(94, 20)?.(pen);
    },
    under: ({ part }) => part(soft('-9 -25, -10 -40, 0 -47, 8 -40, 8 -25')),
    over: ({ part, detail }) => {
      part(sharp('-12 -26, -11 -36, 10 -37, 10 -27'), '#DDE6EE');
      detail(
        stroked('M-20 -30L20 -33', ink[900], 4),
        stroked('M-20 -30L20 -33', '#FFFFFF', 2),
        circle(0, -31.6, 2.8, '#5FA3DA'),
        shape(ribbon(pts('-7 -17, -10 -4, -8 12'), [3, 5, 0.6]), '#E4E9EE'),
      );
    },
  },
  /** 九娘: she no longer hides her ears. */
  fox: {
    top: 50,
    locks: 'both',
    behind: falls(80, 26),
    under: ({ part, detail }) => {
      part(soft('-23 -14, -28 -36, -25 -50, -12 -38, -4 -25'));
      part(soft('7 -26, 14 -40, 26 -49, 27 -32, 21 -16'));
      detail(shape('M-20 -21Q-25 -34 -23 -43Q-14 -34 -10 -26ZM14 -26Q17 -36 23.4 -42Q24 -30 20 -21Z', '#FFF1DC'));
    },
    over: ({ detail }) => detail(stroked('M1 -17L5 -11L9 -17', seal[500], 2.4)),
  },
  /** 厲青鋒: he carries all thirteen. */
  hilts: {
    top: 46,
    locks: 'none',
    behind: ({ part, detail }) => {
      for (const [x, y, turn] of [
        [-22, 24, -62],
        [-20, 14, -38],
        [-15, 4, -15],
      ]) {
        const a = (turn * Math.PI) / 180;
        const along = (r: number, side = 0) =>
          `${x + Math.sin(a) * r + Math.cos(a) * side} ${y - Math.cos(a) * r + Math.sin(a) * side}`;
        part(ribbon(pts(`${along(0)}, ${along(40)}`), [6, 6]), '#41695F');
        part(ribbon(pts(`${along(15, -8)}, ${along(15, 8)}`), [5, 5]), gold[300]);
        part(ribbon(pts(`${along(39)}, ${along(45)}`), [9, 8]), gold[300]);
        detail(stroked(`M${along(21)}L${along(34)}`, '#BFD7CB', 1.5, 'stroke-dasharray="2 3.4"'));
      }
    },
    under: ({ part }) =>
      part(sharp('-20 -14, -26 -26, -14 -26, -13 -38, -3 -30, 5 -42, 11 -30, 22 -33, 20 -20, 4 -16')),
    over: ({ detail }) => detail(stroked('M-7 7L12 4.6M-3 4.4L-2 9.4M4 3.6L5 8.4', '#A5372A', 1.7)),
  },
  /** 蓮生: a lotus has opened on her head. */
  lotus: {
    top: 54,
    locks: 'both',
    behind: falls(84, 22),
    under: ({ part }) => {
      for (const points of ['-8 -22, -34 -24, -32 -38, -14 -34', '12 -22, 36 -26, 33 -39, 14 -34'])
        part(soft(points), '#F4A6B8');
      for (const points of ['-8 -22, -27 -38, -20 -52, -6 -38', '12 -22, 29 -39, 21 -53, 8 -38'])
        part(soft(points), '#F9C3CE');
      part(soft('2 -20, -9 -38, 2 -58, 13 -38'), '#FDE6EA');
    },
    over: ({ part, detail }) => {
      part(soft('-20 -24, -6 -28, 2 -25, 12 -28, 24 -25, 12 -17, 0 -18, -12 -16'), '#6C9A55');
      detail(stroked('M2 -52V-36M-19 -46L-10 -33M20 -47L13 -33', '#E0708C', 1.5), circle(5, -12.6, 2, '#E0708C'));
    },
  },
  /** 紅線: tied up with her own thread. */
  loops: {
    top: 50,
    locks: 'side',
    behind: ({ part, wind }) => {
      for (const fall of [0, 16]) {
        const spine = `-10 -26, ${-30 - wind} ${-18 + fall}, ${-38 - wind * 1.4} ${10 + fall}, ${-32 - wind * 1.8} ${44 + fall}`;
        part(ribbon(pts(spine), [3, 3.6, 3.6, 2]), seal[500]);
      }
    },
    under: ({ part }) => {
      for (const loop of ['-11 -20, -30 -27, -30 -44, -15 -45, -5 -26', '1 -26, 4 -45, 20 -49, 28 -37, 12 -22']) {
        part(ribbon(pts(loop), [9, 8, 8, 8, 9]));
      }
    },
    over: ({ detail, outline }) =>
      detail(
        stroked('M-34 -36L-26 -35M-23 -48L-20 -41M9 -47L12 -40M30 -40L22 -38', seal[500], 4),
        stroked('M-20 -16Q0 -26 19.6 -15', seal[500], 4),
        circle(3, -21.6, 4, gold[300], outline),
        stroked('M3 -17.6V-11', gold[300], 1.8),
      ),
  },
  /** 玄機: the stars turn around him. */
  orbit: {
    top: 42,
    locks: 'none',
    behind: ({ detail, outline, look }) => {
      detail(
        circle(0, -4, 36, look.accent ?? '#1D2A57', outline),
        circle(0, -4, 31, 'none', `stroke="${gold[300]}" stroke-width="2.4"`),
      );
      for (let i = 0; i < 7; i++) {
        const a = -2.5 + i * 0.62;
        detail(star(Math.sin(a) * 31, -4 - Math.cos(a) * 31, 6, '#FFE9A0'));
      }
    },
    under: ({ part }) => part(soft('-12 -27, -8 -37, 4 -37, 8 -27, -3 -23')),
    over: ({ detail, outline }) =>
      detail(
        shape('M-13 -24L-9 -36L-3 -30L1 -40L5 -30L11 -35L12 -23Q0 -28 -13 -24Z', gold[300], outline),
        star(5, -12, 4.6, '#FFD65A'),
      ),
  },
  /** 霽山君: an old stag's antlers, white with snow. */
  antlers: {
    top: 60,
    locks: 'both',
    behind: falls(96, 32),
    under: ({ part, detail }) => {
      for (const horn of [
        ['-8 -22, -18 -38, -16 -60', '-17 -38, -31 -42, -34 -54', '-18 -48, -26 -54, -25 -62'],
        ['12 -24, 21 -38, 21 -60', '20 -38, 33 -42, 36 -54', '21 -48, 29 -54, 29 -62'],
      ]) {
        for (const branch of horn) part(ribbon(pts(branch), [8, 6, 1.6]), '#9A6B45');
      }
      detail(stroked('M-34 -50L-34 -55M-16 -55V-60M-25 -58V-62M21 -55V-60M36 -50V-55M29 -58V-62', '#FFFFFF', 3.4));
    },
    over: ({ detail }) => detail(shape('M5 -14L9 -9L5 -4L1 -9Z', '#5FA3DA')),
  },
  /** 長明: a flame that wears a robe. */
  flame: {
    top: 58,
    locks: 'none',
    behind: ({ part, wind, look }) =>
      part(ribbon(pts(`-8 -8, -24 6, ${-26 - wind} 30, ${-40 - wind * 1.6} 52`), [24, 20, 14, 0.6]), look.hairColor),
    under: ({ part, detail, look }) => {
      part(soft('-22 -2, -29 -22, -22 -40, -15 -29, -9 -46, 3 -60, 5 -44, 13 -48, 15 -36, 25 -34, 22 -14, 4 -10'));
      detail(shape(soft('-15 -14, -19 -26, -11 -22, -3 -46, 3 -32, 10 -36, 15 -22, 12 -12'), look.accent ?? '#FFD65A'));
    },
    cap: '-14 10, -22 -2, -21 -14, -12 -22, 2 -23, 17 -20, 21 -5, 16.5 -10, 9 -14, 0 -13, -6.4 -8, -8.6 -1, -12 -1, -13.4 5',
    over: ({ detail }) => detail(shape('M5 -14Q10 -8 5 -4Q0 -8 5 -14Z', '#FFF0B0')),
  },
  /** 鶴歸: white and black, and the red crown of a crane. */
  crane: {
    top: 36,
    locks: 'side',
    behind: ({ part, wind }) => {
      part(ribbon(pts(`-8 4, -20 18, ${-24 - wind} 46`), [26, 20, 2]), '#23262F');
      part(ribbon(pts(`-10 -8, -28 2, ${-40 - wind} 20`), [20, 14, 0.6]), '#23262F');
    },
    over: ({ part, detail }) => {
      part(soft('-15 -17, -14 -28, 1 -33, 15 -28, 19 -19, 8 -20, 0 -19, -8 -14'), seal[500]);
      detail(stroked('M-9 -24Q1 -29 10 -25', '#F5A08E', 2));
    },
  },
  /** 照影: half of her is a reflection. */
  mirror: {
    top: 46,
    locks: 'side',
    behind: falls(98, 26),
    over: ({ part, detail, outline }) => {
      part(soft('-12 -31, -8 -42, 3 -46, 14 -42, 18 -31, 14 -20, 3 -16, -8 -20'), '#C9993F');
      detail(
        circle(3, -31, 10.6, wash([0, '#F3FBFF'], [1, '#6FA9CF']), outline),
        stroked('M-2 -33L5 -39M-1 -27L9 -36', '#FFFFFF', 2.2),
        shape('M7 -11Q14 -12 18.4 -7V3Q17 9 12 8Q9 2 7 -11Z', '#D5E4EE', outline),
        circle(13.6, 0.6, 1.8, ink[900]),
      );
    },
  },
} satisfies Record<string, Hairdo>;
