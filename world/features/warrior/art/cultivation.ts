/** What a hero's talent and cultivation are shown with. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  line,
  oval,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { count, hill, turn } from '../../../art/marks';
import { fog, mistBand, moods, mountains } from '../../../art/scene';
import { bamboo, pine } from '../../../art/scenery';
import { element, gold, ink, jade, paper, seal } from '../../../art/tokens';
import { star } from '../../../art/ui';

const ROUND = 2 * Math.PI;

/** A square picture, drawn around its middle. */
export const centred = (size: number, body: string): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size / 2, body),
});

export const hoop = (r: number, color: string, width: number, alpha = 1) =>
  circle(0, 0, r, 'none', `stroke="${color}" stroke-width="${width}" opacity="${alpha}"`);

/** A ball of glass with something inside. */
export const orb = (r: number, { color, deep }: { color: string; deep: string }, inside: string) =>
  circle(0, 0, r, glow([0, color], [0.7, deep], [1, ink[900]])) +
  inside +
  at(-r * 0.38, -r * 0.6, oval(0, 0, r * 0.3, r * 0.14, paper[50], 'opacity=".45"'), 1, -32) +
  hoop(r, gold[300], 2.4);

/** The brush stroke on which the four talents hang. */
export function talentCord(): Drawing {
  const spine = count(25, (i): [number, number] => [80 + 26 * Math.sin(i * 0.78), 10 + i * 27.5]);
  const widths = spine.map((_, i) => 6 + 70 * hill(i / 24) ** 0.4);
  return {
    width: 160,
    height: 680,
    body: shape(ribbon(spine, widths), jade[700], 'opacity=".3"') + stroked(line(spine), gold[500], 3),
  };
}

export const talentStar = (): Drawing => centred(56, star(0, 2, 24));

/** A still place among high peaks, at dusk. */
export function cave(): Drawing {
  const [w, h] = [720, 1580];
  const mood = moods.night;
  const r = random('cultivation');
  const motes = count(50, () =>
    circle(between(r, 0, w), between(r, 100, 900), between(r, 1, 2.4), gold[100], 'opacity=".55"'),
  );
  const body =
    rect(0, 0, w, h, wash([0, '#12242B'], [0.45, jade[700]], [0.72, jade[500]], [1, ink[700]])) +
    motes.join('') +
    mountains(w, 1010, 430, '#16343A', 'cultivation far', { alpha: 0.5, peaks: 4, steep: 1.3 }) +
    fog(w, 850, 240, jade[300], 0.45) +
    mountains(w, 1190, 330, '#10262B', 'cultivation near', { alpha: 0.9, peaks: 3, steep: 1.5 }) +
    mistBand(-20, 900, 260, jade[300], 5, 0.5) +
    mistBand(500, 1010, 260, jade[300], 9, 0.5) +
    bamboo(-4, 1180, 1.2, mood, 4) +
    pine(700, 1170, 1.8, mood, 6);
  return { width: w, height: h, body };
}

/** The eight trigrams between two lines, through which the balls' middles run. */
export function outerRing(): Drawing {
  const bar = (y: number, isWhole: boolean) =>
    isWhole ? rect(-22, y, 44, 6, gold[300]) : rect(-22, y, 18, 6, gold[300]) + rect(4, y, 18, 6, gold[300]);
  const trigrams = count(8, (i) => at(0, 0, count(3, (n) => bar(-244 + n * 11, !((i >> n) & 1))).join(''), 1, i * 45));
  const pins = count(8, (i) => circle(...turn(((i + 0.5) * ROUND) / 8, 230), 4, gold[100]));
  const band =
    hoop(230, ink[900], 56, 0.45) + hoop(258, gold[500], 3) + hoop(202, gold[500], 1.6) + hoop(268, gold[300], 1, 0.5);
  return centred(544, band + trigrams.join('') + pins.join(''));
}

/** The disc behind the figure, with three brush strokes that chase each other. */
export function innerRing(): Drawing {
  const strokes = count(3, (arm) => {
    const spine = count(16, (i) => turn((arm * ROUND) / 3 + i * 0.115, 168 + i));
    return shape(
      ribbon(
        spine,
        count(16, (i) => 1 + 11 * hill(i / 15)),
      ),
      gold[100],
      'opacity=".7"',
    );
  });
  const disc =
    circle(0, 0, 198, glow([0.6, gold[100], 0.35], [1, gold[100], 0])) +
    circle(0, 0, 150, glow([0, paper[50]], [1, gold[300]]));
  return centred(400, disc + strokes.join(''));
}

/** Somebody in meditation on a lotus, with the points through which his breath runs. The navel is the picture's middle. */
export function seatedFigure(): Drawing {
  const cut = (d: string, fill: string) => stroked(d, paper[50], 7) + shape(d, fill, edge(2));
  const both = (body: string) => body + at(0, 0, body, '-1 1');
  const robe = wash([0, '#4F7F86'], [1, ink[700]]);
  const skin = '#E8C49C';
  const petal = (i: number) =>
    at(
      i * 30,
      142 - Math.abs(i) * 5,
      cut('M0 0Q-30 -22 0 -56Q30 -22 0 0Z', wash([0, '#FBE3DA'], [1, seal[300]])),
      1,
      i * 21,
    );
  const body =
    [-4, 4, -3, 3].map(petal).join('') +
    both(cut('M0 40Q60 34 108 66Q126 92 92 102Q40 110 0 104Z', robe)) +
    cut('M-16 -66L-46 -54Q-52 0 -42 58L42 58Q52 0 46 -54L16 -66Z', robe) +
    cut('M-11 -82L-11 -62L0 -46L11 -62L11 -82Z', skin) +
    stroked('M-17 -65L16 -14M17 -65L0 -39', paper[100], 8) +
    rect(-44, 14, 88, 13, seal[700]) +
    both(
      cut('M44 -55Q66 -44 76 4Q92 46 66 72Q36 74 16 52L20 32L44 20Q40 -14 44 -55Z', robe) +
        circle(47, -45, 4, gold[300]) +
        stroked('M21 33L17 52', paper[100], 6),
    ) +
    cut('M-17 36Q0 28 17 36Q16 54 0 55Q-16 54 -17 36Z', skin) +
    cut('M-12 -134Q-16 -160 0 -160Q16 -160 12 -134Z', ink[900]) +
    stroked('M-24 -148L24 -143', gold[300], 3.4) +
    cut('M-27 -110Q-28 -138 0 -138Q28 -138 27 -110Q24 -78 0 -75Q-24 -78 -27 -110Z', skin) +
    shape('M-28 -104Q-33 -140 0 -140Q33 -140 28 -104Q20 -122 0 -126Q-20 -122 -28 -104Z', ink[900]) +
    both(stroked(line(pts('6 -103, 12 -100, 19 -103')), ink[900], 2) + stroked('M20 -104L24 -107', seal[500], 2)) +
    circle(0, -115, 2.4, seal[500]) +
    stroked('M-4 -86L4 -86', seal[700], 2) +
    [-2, 2, -1, 1, 0].map(petal).join('') +
    circle(0, 0, 30, glow([0, '#FFFDF0'], [0.3, '#FFD978', 0.85], [1, '#FFD978', 0]));
  return centred(380, body);
}

const BALLS = [
  ['攻', element.fire],
  ['命', element.wood],
  ['甲', element.earth],
  ['禦', { color: '#AE7FDB', deep: '#4B3069' }],
  ['疾', element.water],
] as const;

export function fosterBall(type: number): Drawing | null {
  const ball = BALLS[type - 1];
  if (!ball) return null;
  const [glyph, colors] = ball;
  return centred(
    112,
    orb(53, colors, text(0, 0, glyph, { size: 50, align: 'middle', color: paper[50], rim: colors.deep })),
  );
}
