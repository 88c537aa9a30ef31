/** What stands and floats in the levels. */
import { at, circle, edge, faded, glow, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { machinery } from '../../../art/machinery';
import { object } from '../../../art/object';
import { alpha, d, rock, times } from '../../../art/places/land';
import { cottage, millstones } from '../../../art/places/things';
import { mistBand, moods } from '../../../art/scene';
import { boat, house, lamp, pine, plum, reeds } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { island } from '../../trial/art/places';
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

/** A floating rock with a maze on it, as it stands on the map of all. What stands there counts from the middle of its top. */
const isle = (name: string, grass: string[], beat: number, ...sights: string[]) =>
  at(0, wave(beat) * 2 - 26, at(0, 0, island(name, 96, grass), '1 0.72') + sights.join(''));

const reedIsle = (_: number, beat: number) =>
  isle(
    'reeds',
    ['#B9C98A', '#6F9463'],
    beat,
    oval(10, 2, 60, 12, '#5B9396', edge(1.8)) + stroked('M-24 0h22M20 6h26', paper[50], 1.8, alpha(0.7)),
    reeds(-56, -2, 0.56, moods.day, 'isle') + reeds(-30, 4, 0.44, moods.day, 'isle near'),
    boat(20 + wave(beat), 4, 0.42),
    lamp(62, 2, 0.62, true),
    reeds(78, 8, 0.3, moods.day, 'isle far'),
  );

const millIsle = (_: number, beat: number) =>
  isle(
    'mill',
    ['#A9BC9C', '#5E8A78'],
    beat,
    pine(-66, 2, 0.5, moods.day, 'isle'),
    at(-8, 6, cottage(true).body, 0.44),
    at(
      58,
      -26,
      circle(0, 0, 30, 'none', `stroke="${ink[900]}" stroke-width="9"`) +
        circle(0, 0, 30, 'none', 'stroke="#8F6540" stroke-width="5.4"') +
        times(8, (i) => at(0, 0, rect(-2.4, -36, 4.8, 36, '#B98F5C', 1, edge(1.2)), 1, i * 45 + beat * 45)).join('') +
        circle(0, 0, 6, '#5A3A28', edge(1.4)),
    ),
    shape('M34 4Q58 -4 88 4Q70 14 34 4Z', '#5B9396', edge(1.4)),
    at(-46, 14, millstones(24).body, 0.8),
  );

const lanternIsle = (_: number, beat: number) =>
  isle(
    'lanterns',
    ['#8FA9B4', '#45606E'],
    beat,
    plum(-64, 2, 0.5, 'isle', '#F7A8B4') + house(8, 4, 0.54, 'isle', { floors: 2, lit: true, sign: '浮燈' }),
    times(6, (i) => {
      const [x, y] = [(i - 2.5) * 32, -112 - ((i * 37) % 40) + wave(beat + i / 6) * 3];
      return circle(x, y, 26, glow([0, '#FFD98A', 0.8], [1, '#FFD98A', 0])) + object('lantern', x, y, 0.5);
    }).join(''),
    mistBand(-96, 2, 120, paper[50], 'isle', 0.85),
  );

const abyssIsle = (_: number, beat: number) => {
  const horn = 'M0 4Q-26 -40 8 -96Q2 -44 26 2Z';
  const stone = wash([0, '#5C6780'], [1, '#1E2434']);
  return isle(
    'abyss',
    ['#5C6780', '#2A3145'],
    beat,
    oval(0, 0, 66, 14, '#0E131F', edge(2)) + oval(0, 0, 46, 9, glow([0, jade[300], 0.9], [1, '#0E131F'])),
    times(3, (i) => {
      const rise = (beat + i / 3) % 1;
      return faded(
        1 - rise,
        oval(0, -rise * 60, 40 - rise * 16, 8, 'none', `stroke="${jade[300]}" stroke-width="2.6"`),
      );
    }).join(''),
    at(-74, 4, shape(horn, stone, edge(2))) + at(74, 4, shape(horn, stone, edge(2)), '-1 1'),
    at(-46, 12, shape(horn, stone, edge(2)), 0.44) + at(46, 12, shape(horn, stone, edge(2)), '-0.44 0.44'),
  );
};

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
