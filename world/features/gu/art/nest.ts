import { at, circle, type Drawing, edge, glow, oval, rect, shape, stroked, wash } from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { count, turn } from '../../../art/marks';
import { body } from '../../../art/portrait';
import { poster } from '../../../art/poster';
import { disc, fog, moods, mountains } from '../../../art/scene';
import { bamboo, fireflies, lamp, plum } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { mothers } from '../kinds';

const { night } = moods;
const WIDTH = 720;
const SILK = '#F1E4F7';

/** A whole gu mother. The last has the widest wings, and trains below them. */
export const mother = (id: string): Drawing =>
  +id === mothers[2] ? { width: 640, height: 760, body: at(320, 664, draw(beingOf(id), { pen: 1.3 }), 2.9) } : body(id);

/** The gu mother's home: a bed of silk between branches, by moonlight. It is seen from its foot up. */
export function nest(): Drawing {
  const height = 1580;
  const bed = 1030;
  const threads = count(15, (i) => {
    const x = 40 + i * 46;
    return `M${x} ${bed - 250 - ((i * 67) % 190)}Q${(x + 360) / 2} ${bed - 60} ${200 + i * 23} ${bed + 6}`;
  }).join('');
  const branch = 'M-20 860C120 900 180 980 340 1034C210 1010 90 960 -20 950Z';
  return {
    width: WIDTH,
    height,
    body:
      rect(0, 0, WIDTH, height, wash([0, '#131530'], [0.45, '#3A2F5E'], [0.75, '#51406E'], [1, '#1A1628'])) +
      circle(360, 640, 430, glow([0, '#D9B8F2', 0.5], [1, '#D9B8F2', 0])) +
      disc(510, 470, 96, night, 'gu nest') +
      mountains(WIDTH, 900, 240, '#2B2650', 'gu nest far', { alpha: 0.7, peaks: 5 }) +
      fog(WIDTH, 700, 190, '#B9A3DB', 0.4) +
      mountains(WIDTH, 1010, 170, '#1E1B3C', 'gu nest', { alpha: 0.9, peaks: 4 }) +
      fog(WIDTH, 860, 170, '#A58FCB', 0.45) +
      bamboo(50, 1060, 2.3, night, 5) +
      bamboo(676, 1060, 2.5, night, 12) +
      plum(110, 1010, 1.5, 9, '#E9A6D8') +
      shape(branch, '#2A1C26', edge(3)) +
      at(720, 0, shape(branch, '#2A1C26', edge(3)), '-1 1') +
      stroked(threads, SILK, 1.6, 'opacity=".5"') +
      oval(360, bed + 20, 250, 62, '#6B4F8E', edge(3)) +
      oval(360, bed + 8, 236, 50, wash([0, '#F8EDFB'], [1, '#B79ACF']), edge(2, '#4A3566')) +
      stroked(
        count(9, (i) => `M${150 + i * 12} ${bed + 8 - i}Q360 ${bed + 56 - i * 11} ${570 - i * 12} ${bed + 8 - i}`).join(
          '',
        ),
        '#FFFFFF',
        1.6,
        'opacity=".7"',
      ) +
      count(7, (i) => {
        const x = 178 + i * 61;
        return (
          oval(x, bed + 40 - Math.abs(i - 3) * 5, 13, 17, wash([0, '#FFFDF0'], [1, '#E4C88A']), edge(1.6, '#6B4F8E')) +
          circle(x, bed + 38 - Math.abs(i - 3) * 5, 26, glow([0, '#FFF3B0', 0.5], [1, '#FFF3B0', 0]))
        );
      }).join('') +
      rect(0, bed + 70, WIDTH, height - bed - 70, wash([0, '#241B33', 0], [0.12, '#1A1628'])) +
      lamp(78, bed + 64, 1.2, true) +
      lamp(626, bed + 64, 1.2, true) +
      fireflies(WIDTH, 220, 1000, 40, '#F3D6FF'),
  };
}

/** A gu mother, and the one that she waits for, who is still a dream. */
export function pair(): Drawing {
  const mother = draw(beingOf(String(mothers[0])));
  const bed = (x: number) =>
    oval(x, 200, 104, 22, '#6B4F8E', edge(2.4)) + oval(x, 195, 96, 17, wash([0, '#F8EDFB'], [1, '#B79ACF']));
  return poster(
    'gu pair',
    night,
    { x: 324, y: 96, r: 74 },
    bamboo(40, 224, 1.2, night, 5) +
      bamboo(612, 224, 1.2, night, 12) +
      bed(200) +
      bed(448) +
      at(200, 196, mother, 0.96) +
      `<g opacity=".3">${at(448, 196, mother, '-0.96 0.96')}</g>` +
      fireflies(648, 20, 200, 24, '#F3D6FF'),
  );
}

/** The cocoon in which a breeding goes on. */
export const nestRound = (): Drawing => ({
  width: 480,
  height: 480,
  body:
    circle(240, 240, 200, glow([0, '#FBE3FF', 0.85], [0.6, '#B88AD9', 0.55], [1, '#6B4F8E', 0])) +
    circle(240, 240, 142, glow([0, '#FFF6FF'], [0.6, '#E3C4F2'], [1, '#9B6FC2']), edge(3, '#4A3566')) +
    count(14, (i) => {
      const [dx, dy] = turn((i / 14) * 2 * Math.PI, 1);
      return stroked(
        `M${240 + dx * 141} ${240 + dy * 141}Q${240 + dy * 90} ${240 - dx * 90} ${240 - dx * 132} ${240 - dy * 132}`,
        '#FFFFFF',
        1.8,
        'opacity=".5"',
      );
    }).join('') +
    stroked('M130 190Q150 120 220 112', '#FFFFFF', 8, 'opacity=".7"'),
});

/** It turns around the cocoon. */
export const ring = (): Drawing => ({
  width: 480,
  height: 480,
  body:
    circle(240, 240, 208, 'none', `stroke="${gold[300]}" stroke-width="2.4" stroke-dasharray="150 20" opacity=".8"`) +
    circle(240, 240, 186, 'none', `stroke="${SILK}" stroke-width="1.6" stroke-dasharray="4 12"`) +
    count(8, (i) => {
      const [dx, dy] = turn((i / 8) * 2 * Math.PI, 208);
      const petal = shape(
        'M0 -15C10 -6 10 6 0 15C-10 6 -10 -6 0 -15Z',
        i % 2 ? '#F3C6FF' : gold[100],
        edge(1.6, '#4A3566'),
      );
      return at(240 + dx, 240 + dy, petal, 1, (i / 8) * 360 + 90);
    }).join(''),
});

const HEART = 'M0 62C-70 14 -74 -44 -36 -56C-16 -62 -4 -50 0 -36C4 -50 16 -62 36 -56C74 -44 70 14 0 62Z';

export const heart = (): Drawing => ({
  width: 200,
  height: 200,
  body:
    circle(100, 100, 98, glow([0, '#FF9FC0', 0.8], [1, '#FF9FC0', 0])) +
    at(
      100,
      98,
      shape(HEART, wash([0, '#FF8FA8'], [1, seal[500]]), edge(3, '#7C1638')) +
        stroked('M-40 -30Q-46 -6 -24 18', '#FFFFFF', 7, 'opacity=".6"') +
        stroked('M8 -22Q26 -6 10 12T14 40', gold[100], 3),
    ),
});

/** Mist that comes and goes before the heart. */
export const cloud = (): Drawing => ({
  width: 640,
  height: 480,
  body: [
    [150, 330, 150, 44],
    [330, 380, 210, 54],
    [500, 320, 140, 42],
    [240, 130, 120, 30],
    [440, 170, 150, 34],
  ]
    .map(([x, y, rx, ry]) => oval(x, y, rx, ry, glow([0, '#F8E8FF', 0.7], [0.6, '#E3C4F2', 0.35], [1, '#E3C4F2', 0])))
    .join(''),
});

export const eggLight = (): Drawing => ({
  width: 48,
  height: 48,
  body: circle(24, 24, 24, glow([0, '#FFFFFF'], [0.25, '#F0B8FF', 0.95], [1, '#B060E0', 0])),
});

const round = (mark: string): Drawing => ({
  width: 80,
  height: 88,
  body:
    circle(40, 36, 33, wash([0, '#5B3A8C'], [1, '#2B2650']), edge(2.6)) +
    circle(40, 36, 28, 'none', `stroke="${gold[300]}" stroke-width="1.8"`) +
    at(40, 36, mark),
});

export const awardMark = (): Drawing =>
  round(
    oval(-8, 3, 9, 12, paper[50], edge(1.8)) +
      oval(9, 5, 8, 11, gold[100], edge(1.8)) +
      circle(1, -11, 5, seal[300], edge(1.6)),
  );

export const rumorMark = (): Drawing =>
  round(
    shape('M-15 -14H15V12H-15Z', paper[100], edge(2)) +
      stroked('M-9 -7H9M-9 -1H9M-9 5H3', ink[700], 2.2) +
      rect(-18, -18, 36, 6, seal[500], 3, edge(1.6)) +
      rect(-18, 10, 36, 6, seal[500], 3, edge(1.6)),
  );

/** Under what can't be followed any more. */
export const slip = (): Drawing => ({
  width: 300,
  height: 50,
  body: rect(2, 2, 296, 46, paper[50], 8, edge(2, paper.line)),
});

const BALLS = [
  ['體', '#F2A65A', '#A8481C'],
  ['氣', '#7FD3C0', '#1F6A5E'],
  ['魂', '#C79BF2', '#5B2E9C'],
];

type Write = (glyph: string) => string;

/** One of the three balls of a soul level. */
export function ball(type: string, write: Write): Drawing | null {
  const [glyph, light, deep] = BALLS[Number(type) - 1] ?? [];
  if (!glyph) return null;
  return {
    width: 104,
    height: 104,
    body:
      circle(52, 52, 48, glow([0, light], [0.7, deep], [1, ink[900]]), edge(3)) +
      stroked('M20 42A34 34 0 0 1 50 18', '#FFFFFF', 6, 'opacity=".55"') +
      at(52, 54, write(glyph), 1.3),
  };
}

const GLYPHS = ['體', '氣', '魂'];

/** The medal of a finished level. */
export function medal(level: string, write: Write): Drawing | null {
  const glyph = GLYPHS[Number(level) - 1];
  if (!glyph) return null;
  const petals = count(8, (i) =>
    at(
      75,
      75,
      shape('M0 -70C16 -56 16 -44 0 -34C-16 -44 -16 -56 0 -70Z', i % 2 ? '#C79BF2' : gold[100], edge(2)),
      1,
      i * 45,
    ),
  );
  return {
    width: 150,
    height: 150,
    body:
      circle(75, 75, 74, glow([0.3, '#F3C6FF', 0.6], [1, '#F3C6FF', 0])) +
      petals.join('') +
      circle(75, 75, 42, wash([0, '#7A52B0'], [1, '#2B2650']), edge(3)) +
      circle(75, 75, 36, 'none', `stroke="${gold[300]}" stroke-width="2"`) +
      at(75, 77, write(glyph), 1.4),
  };
}

/** A beat of a butterfly's wings. */
export function butterfly(beat: string): Drawing | null {
  const open = [0, 1, 0.66, 0.34][Number(beat)];
  if (!open) return null;
  const wing =
    shape('M0 -2C8 -24 26 -22 24 -8C23 0 12 3 0 2Z', wash([0, '#F3C6FF'], [1, '#8A5BB5']), edge(1.4)) +
    shape('M0 2C10 4 20 8 15 17C10 22 3 14 0 6Z', '#8A5BB5', edge(1.4));
  const both = at(0, 0, wing, `${open} 1`) + at(0, 0, wing, `${-open} 1`);
  return { width: 56, height: 56, body: at(28, 28, both + stroked('M0 -8V10', ink[900], 3)) };
}

export const eatMark = (): Drawing =>
  round(
    shape('M-16 12C-20 -12 4 -20 18 -16C20 4 6 20 -16 12Z', '#8FD08A', edge(2)) +
      stroked('M-16 14L12 -10', '#24504B', 2.2),
  );

export const bathMark = (): Drawing =>
  round(
    shape(
      'M0 -20C10 -6 15 0 15 7A15 15 0 0 1 -15 7C-15 0 -10 -6 0 -20Z',
      wash([0, '#CFF3FF'], [1, '#3E8CC0']),
      edge(2),
    ) + stroked('M-8 6A8 8 0 0 0 -2 14', '#FFFFFF', 2.6),
  );

export const playMark = (): Drawing =>
  round(
    circle(0, 0, 16, wash([0, '#FFD0DC'], [1, seal[500]]), edge(2)) +
      stroked('M-15 -4Q0 8 15 -4M-4 -15Q8 0 -4 15', gold[100], 2.2),
  );
