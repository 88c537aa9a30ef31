/** Small things of the hall and the welfare: seals, gifts, cards, and the garden of the skills. */
import { at, circle, clipped, type Drawing, edge, glow, rect, shape, stroked, text, wash } from '../../../art/draw';
import { turn } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { alpha, rock, times } from '../../../art/places/land';
import { disc, mistBand, moods, mountains } from '../../../art/scene';
import { skill } from '../../../art/skill';
import { type Element, gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten, star } from '../../../art/ui';
import { censer, crane } from './buildings';

const rim = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;
/** Drawn around its middle. */
const centred = (width: number, height: number, ...parts: string[]): Drawing => ({
  width,
  height,
  body: at(width / 2, height / 2, parts.join('')),
});

export const ring = () => centred(120, 120, circle(0, 0, 57, lacquer[900], rim(gold[300], 3.4)));

const onDisc = (size: number, grade: number, thing: string) =>
  centred(
    size,
    size,
    circle(0, 0, size * 0.45, wash([0, quality[grade].line], [1, quality[grade].deep]), edge(2.4)),
    circle(0, 0, size * 0.4, 'none', rim(gold[100], 1.4)),
    thing,
  );

const POSITIONS: [ObjectName, grade: number][] = [
  ['person', 0],
  ['sword', 2],
  ['seal', 3],
  ['crown', 5],
];
export function position(pos: number): Drawing | null {
  const [thing, grade] = POSITIONS[pos - 1] ?? [];
  return thing ? onDisc(68, grade, object(thing, 0, 0, 0.62)) : null;
}

const GIFTS: ObjectName[] = ['censer', 'jar', 'chest'];
export const gift = (level: number) => GIFTS[level - 1] && onDisc(124, level + 1, object(GIFTS[level - 1], 0, 0, 1.25));

export const score = () => centred(112, 104, censer(0, 48, 1.12));

const CARD = { width: 190, height: 262 };
const outline = bitten(3, 3, 184, 256, 13);
const card = (fill: string, line: string, view: string): Drawing => ({
  ...CARD,
  body:
    shape(outline, fill) +
    clipped(outline, view) +
    stroked(outline, ink[900], 5) +
    stroked(outline, line, 2.4) +
    stroked(bitten(12, 12, 166, 238, 9), line, 1.4),
});

export const cardBack = () =>
  card(
    wash([0, jade[500]], [1, '#16302F']),
    gold[300],
    disc(95, 104, 50, moods.night, 'card') +
      mountains(190, 250, 110, ink[900], 'card', { alpha: 0.7, peaks: 3 }) +
      mistBand(-10, 140, 150, jade[300], 'card', 0.5) +
      at(96, 116, crane(0.04), 0.78),
  );

export const cardFront = (isGrand: boolean) =>
  card(
    wash([0, paper[50]], [1, isGrand ? gold[100] : paper[200]]),
    isGrand ? seal[500] : paper.line,
    (isGrand
      ? times(12, (i) => at(95, 108, shape('M0 0L-22 -190H22Z', gold[300], alpha(0.4)), 1, i * 30)).join('')
      : '') +
      circle(95, 108, 74, isGrand ? seal[500] : paper[300], alpha(isGrand ? 0.9 : 0.6)) +
      mountains(190, 262, 70, '#3C5A62', 'face', { alpha: 0.2, peaks: 3 }) +
      (isGrand
        ? rect(63, 14, 64, 28, lacquer[700], 6, rim(gold[300], 1.6)) +
          text(95, 28, '大獎', { size: 20, align: 'middle', color: gold[100] })
        : ''),
  );

export const cardLight = () =>
  centred(
    320,
    400,
    at(0, 0, circle(0, 0, 160, glow([0.5, '#FFFBE6'], [0.75, '#FFD65A', 0.7], [1, '#FFD65A', 0])), '1 1.25'),
  );

/** Stars that wander around a grand prize, below the word over it. */
export const twinkle = (t: number) =>
  times(6, (i) => {
    const [x, y] = turn(((i + t) / 6) * 2 * Math.PI, 78);
    return star(x, y * 0.7, 4 + 7 * Math.abs(Math.sin((t + i * 0.5) * Math.PI)));
  }).join('');

const SKILLS: [glyph: string, Element][] = [
  ['命', 'wood'],
  ['攻', 'fire'],
  ['甲', 'earth'],
  ['禦', 'water'],
  ['疾', 'wood'],
  ['破', 'metal'],
];
export const skillNode = (pos: number) =>
  SKILLS[pos - 1] && centred(112, 112, at(0, 0, skill(...SKILLS[pos - 1]), 1.46));

export const nextRing = () =>
  centred(
    160,
    160,
    circle(0, 0, 80, glow([0.6, '#FFD65A', 0.9], [1, '#FFD65A', 0])),
    circle(0, 0, 64, 'none', `${rim(seal[500], 5)} stroke-dasharray="52 15" stroke-linecap="round"`),
  );

export const halo = () =>
  centred(
    600,
    600,
    circle(0, 0, 300, glow([0, '#FFFBE6', 0.5], [0.7, '#FFD65A', 0.3], [0.88, '#FFFBE6', 0.95], [1, '#FFD65A', 0])),
  );

/** Points to the right. */
export const pointer = () =>
  centred(
    400,
    120,
    shape('M196 0L50 -20V20Z', seal[500], edge(2.4)),
    shape('M-110 0L-50 -14V14Z', gold[500], edge(2.4)),
    circle(0, 0, 56, wash([0, gold[100]], [1, gold[500]]), edge(3)),
    circle(0, 0, 44, paper[50], edge(1.6)),
    shape('M0 -44A44 44 0 0 1 0 44A22 22 0 0 1 0 0A22 22 0 0 0 0 -44Z', lacquer[700]),
    circle(0, 22, 6, paper[50]) + circle(0, -22, 6, lacquer[700]),
  );

/** A round pond with lotus in a ring of paving, with a terrace for each skill. */
export function garden(): Drawing {
  const around = (count: number, part: (i: number) => string, from = 0) =>
    times(count, (i) => at(0, 0, part(i), 1, from + (i * 360) / count)).join('');
  const leaf = shape('M0 0L20 -8A22 22 0 1 0 20 8Z', '#6F9A62', edge(1.6));
  const blossom =
    around(8, () => shape('M0 0Q8 -8 19 0Q8 8 0 0Z', '#F3C4B8', edge(1.2))) + circle(0, 0, 4.6, gold[300]);
  return centred(
    680,
    680,
    circle(0, 6, 306, ink[900], alpha(0.25)),
    circle(0, 0, 304, wash([0, paper[100]], [1, rock.light]), edge(3)),
    circle(0, 0, 270, 'none', rim(paper.line, 1.6)),
    around(36, () => stroked('M236 0H303', paper.line, 1.4, alpha(0.7)), 5),
    circle(0, 0, 236, rock.plain, edge(2.4)),
    circle(0, 0, 224, glow([0, '#7FB3AB'], [0.7, jade[500]], [1, jade[700]]), edge(2)),
    around(12, (i) => stroked(`M${120 + (i % 3) * 36} -16q7 8 0 16t0 16`, paper[50], 2, alpha(0.45)), 14),
    around(
      6,
      (i) =>
        at(176, 0, at(-16, -20, leaf, 1, i * 70) + at(14, 22, leaf, 0.7, i * 50) + (i % 2 ? at(-6, 6, blossom) : '')),
      30,
    ),
    around(
      6,
      () =>
        times(3, (k) => rect(112 + k * 36, -17, 28, 34, rock.light, 7, edge(1.8))).join('') +
        circle(270, 0, 64, wash([0, lacquer[500]], [1, lacquer[900]]), rim(gold[300], 2.4)),
    ),
    circle(0, 0, 100, paper[100], edge(2.4)),
    around(8, (i) =>
      stroked(
        times(3, (k) => ((i >> k) & 1 ? `M${70 + k * 9} -16v32` : `M${70 + k * 9} -16v11m0 10v11`)).join(''),
        lacquer[500],
        4,
      ),
    ),
  );
}
