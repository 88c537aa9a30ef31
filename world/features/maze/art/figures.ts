/** What stands and floats in the levels. */
import { at, circle, faded, glow, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { alpha, d, edge, rock, times } from '../../../art/places/land';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { machines } from './machines';

const wave = (beat: number) => Math.sin(beat * 2 * Math.PI);
const stone = () => wash([0, rock.light], [1, rock.plain]);

/** Two pillars and a beam over a ring in the ground; what fills it tells whether one can pass. */
function gate(inside: string, light: string): string {
  const post = (x: number) =>
    rect(x - 15, -168, 30, 172, stone(), 3, edge()) +
    rect(x - 21, -12, 42, 18, rock.plain, 4, edge()) +
    stroked(times(3, (i) => d`M${x - 15} ${-130 + i * 40}h30`).join(''), rock.dark, 1.8);
  return (
    oval(0, 10, 104, 40, glow([0, light, 0.7], [1, light, 0])) +
    oval(0, 6, 78, 28, rock.dark, edge()) +
    oval(0, 2, 66, 22, light, 'stroke="#FCF6E8" stroke-width="2" stroke-opacity=".7"') +
    inside +
    post(-66) +
    post(66) +
    shape(
      'M-112 -178Q-90 -184 -82 -206H82Q90 -184 112 -178Q96 -164 82 -166H-82Q-96 -164 -112 -178Z',
      ink[700],
      edge(),
    ) +
    rect(-34, -196, 68, 26, lacquer[700], 3, `stroke="${gold[300]}" stroke-width="1.8"`)
  );
}

const sign = (word: string) => text(0, -183, word, { size: 20, color: gold[100], align: 'middle' });

/** Light rises in it. */
const exit = (_: number, beat: number) =>
  gate(
    shape('M-50 2V-164H50V2Q0 22 -50 2Z', wash([0, jade[300], 0.1], [0.5, '#D8F2E2', 0.7], [1, jade[300], 0.9])) +
      times(5, (i) => {
        const rise = (beat + i / 5) % 1;
        return faded(1 - rise, oval(0, -rise * 150, 46 - rise * 12, 12, 'none', 'stroke="#F4FFF6" stroke-width="4"'));
      }).join(''),
    jade[300],
  ) + sign('通');

/** Sand runs until it opens. */
const resting = (_: number, beat: number) =>
  gate(
    shape('M-50 2V-164H50V2Q0 22 -50 2Z', wash([0, '#3C4A66', 0.3], [1, '#7F95C4', 0.75])) +
      at(
        0,
        -82,
        shape('M-22 -34H22Q20 -10 4 0Q20 10 22 34H-22Q-20 10 -4 0Q-20 -10 -22 -34Z', paper[100], edge()) +
          shape('M-16 -20H16Q12 -8 0 0Q-12 -8 -16 -20Z', gold[300]) +
          shape(d`M-18 32Q0 ${14 + wave(beat) * 4} 18 32Z`, gold[300]) +
          stroked('M0 0v26', gold[300], 2.4),
      ),
    '#8FA4D4',
  ) + sign('候');

/** Chains and a paper seal hold it shut. */
const sealed = (_: number, beat: number) =>
  gate(
    shape('M-50 2V-164H50V2Q0 22 -50 2Z', wash([0, '#4A1512', 0.4], [1, seal[700], 0.85])) +
      stroked('M-52 -150L52 -20M52 -150L-52 -20', ink[900], 13) +
      stroked('M-52 -150L52 -20M52 -150L-52 -20', '#8B939C', 8, 'stroke-dasharray="10 7"') +
      at(
        0,
        -84,
        rect(-20, -40, 40, 80, '#F2D98A', 3, edge()) +
          text(0, 0, '封', { size: 32, color: seal[700], align: 'middle' }),
        1 + wave(beat) * 0.03,
      ),
    seal[300],
  ) + sign('封');

/** A slab that rides on a cloud. */
const platform = (_: number, beat: number) =>
  times(5, (i) =>
    circle(
      (i - 2) * 30,
      40 + (i % 2) * 10 + wave(beat + i / 5) * 3,
      28 - Math.abs(i - 2) * 3,
      glow([0, paper[50], 0.95], [0.7, paper[50], 0.6], [1, paper[50], 0]),
    ),
  ).join('') +
  at(
    0,
    wave(beat) * 3,
    shape('M-76 -34L-64 -52H64L76 -34V18L62 44Q0 62 -62 44L-76 18Z', wash([0, rock.plain], [1, rock.dark]), edge()) +
      shape('M-76 -34L-64 -52H64L76 -34V8L64 26H-64L-76 8Z', stone(), edge()) +
      oval(0, -13, 46, 26, 'none', `stroke="${jade[500]}" stroke-width="4"`) +
      oval(0, -13, 30, 16, jade[300], alpha(0.55)) +
      text(0, -13, '渡', { size: 24, color: ink[700], align: 'middle' }),
  );

const pillar = () =>
  oval(0, 4, 70, 16, ink[900], alpha(0.25)) +
  rect(-56, -26, 112, 32, rock.plain, 5, edge()) +
  rect(-40, -196, 80, 174, wash([0, rock.light], [1, '#7E878A']), 4, edge()) +
  stroked('M-20 -186V-30M0 -186V-30M20 -186V-30', rock.dark, 2) +
  rect(-50, -212, 100, 22, rock.light, 4, edge()) +
  stroked('M-38 -120Q0 -96 38 -118M-38 -70Q0 -50 38 -66', '#5F7F52', 6) +
  [-24, 2, 26].map((x) => circle(x, -108 + (x % 7), 7, '#7FA062', edge(1.2))).join('');

/** A floating rock with a maze on it, as it stands on the map of all. */
function isle(top: string, [lit, dark]: [string, string], beat: number): string {
  const bob = wave(beat) * 2;
  return at(
    0,
    bob,
    shape('M-92 -26Q-70 18 -40 26Q-26 60 -4 70Q10 44 34 34Q72 20 92 -26Z', wash([0, lit], [1, dark]), edge()) +
      stroked('M-50 0l8 22M-10 8l4 34M34 2l-6 22', dark, 2.4) +
      oval(0, -26, 92, 28, lit, edge()) +
      top,
  );
}

const reedIsle = (_: number, beat: number) =>
  isle(
    oval(8, -24, 58, 14, '#8DB9AE', alpha(0.9)) +
      at(
        -44,
        -22,
        stroked('M0 0Q-4 -40 6 -70M8 0Q6 -30 20 -56M-8 0Q-14 -30 -10 -60', '#5F7F52', 4) +
          shape('M6 -66q16 -10 20 -28q-22 0 -20 28ZM20 -52q14 -8 16 -24q-18 2 -16 24Z', paper[50], edge(1.4)),
      ) +
      at(
        30,
        -24,
        shape('M-34 0Q0 14 34 0L26 14H-26Z', lacquer[500], edge(1.8)) +
          shape('M-16 0V-18Q0 -30 16 -18V0Z', '#C9A66B', edge(1.8)),
      ) +
      at(62, -28, stroked('M0 0V-46', ink[900], 4) + circle(0, -50, 9, '#FFC25E', edge(1.6))),
    ['#C4BE8A', '#6B7D5C'],
    beat,
  );

const millIsle = (_: number, beat: number) =>
  isle(
    at(
      -14,
      -26,
      rect(-40, -52, 80, 54, '#B9B2A0', 2, edge()) +
        shape('M-54 -48L0 -92L54 -48Z', ink[700], edge()) +
        rect(-12, -30, 24, 32, ink[900], 2, edge(1.6)),
    ) +
      at(
        50,
        -46,
        circle(0, 0, 34, 'none', `stroke="${ink[900]}" stroke-width="11"`) +
          circle(0, 0, 34, 'none', 'stroke="#8F6540" stroke-width="7"') +
          times(4, (i) => at(0, 0, rect(-3, -38, 6, 76, '#B98F5C', 2, edge(1.4)), 1, i * 45 + beat * 45)).join(''),
      ),
    ['#98A3A6', '#3F4C58'],
    beat,
  );

const lanternIsle = (_: number, beat: number) =>
  isle(
    times(5, (i) => {
      const [x, y] = [(i - 2) * 34, -64 - ((i * 37) % 46) + wave(beat + i / 5) * 3];
      return (
        oval(x, y, 30, 30, glow([0, '#FFD98A', 0.7], [1, '#FFD98A', 0])) +
        at(x, y, shape('M-11 -14H11L14 6Q0 16 -14 6Z', seal[300], edge(1.6)))
      );
    }).join(''),
    ['#8EA9B8', '#40566B'],
    beat,
  );

const abyssIsle = (_: number, beat: number) =>
  isle(
    times(3, (i) =>
      oval(0, -26, 74 - i * 22, 22 - i * 6, 'none', `stroke="${i % 2 ? jade[300] : ink[900]}" stroke-width="7"`),
    ).join('') +
      at(0, -30, shape('M-60 -6Q-70 -66 -20 -84Q-44 -46 -28 -8ZM60 -6Q70 -66 20 -84Q44 -46 28 -8Z', '#3A4256', edge())),
    ['#6E7690', '#262C40'],
    beat,
  );

export const { FIGURE, assetsRows, roleRows, frames } = machinery('thing_maze_', 9010102, {
  exit: { draw: exit, high: 200, reach: 70, lively: true },
  resting: { draw: resting, high: 200, reach: 70, lively: true },
  sealed: { draw: sealed, high: 200, reach: 70, lively: true },
  platform: { draw: platform, high: 60, reach: 76, lively: true },
  pillar: {
    draw: pillar,
    high: 212,
    reach: 56,
    block: [
      { x: -56, y: -10 },
      { x: 56, y: -10 },
    ],
  },
  reedIsle: { draw: reedIsle, high: 110, reach: 90, lively: true },
  millIsle: { draw: millIsle, high: 120, reach: 90, lively: true },
  lanternIsle: { draw: lanternIsle, high: 120, reach: 90, lively: true },
  abyssIsle: { draw: abyssIsle, high: 116, reach: 90, lively: true },
  ...machines,
});
