/** Pages of the fisher's album, his titles, and the cards of the careers. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { count } from '../../../art/marks';
import { disc, mistBand, moods } from '../../../art/scene';
import { gold, ink, paper, quality } from '../../../art/tokens';
import { row } from '../../../sheets';
import { fish } from './fish';

/** A fish in its water, before a disc in the colour of its quality. */
export function photo(id: string): Drawing | null {
  const kind = row('fish', id);
  if (!kind) return null;
  const [width, height] = [360, 220];
  const { line, deep } = quality[kind.color! - 1];
  const r = random(`photo${id}`);
  const mood = { ...moods.day, disc: line };
  const weeds = count(9, (i) => {
    const [x, high] = [i * 46 + between(r, -14, 14), between(r, 40, 96)];
    return stroked(
      `M${x} 224q${between(r, -16, 16)} ${-high / 2} ${between(r, -10, 10)} ${-high}`,
      deep,
      between(r, 5, 10),
      'opacity=".5"',
    );
  });
  const bubbles = count(12, () =>
    circle(
      between(r, 10, 350),
      between(r, 20, 200),
      between(r, 2, 6),
      'none',
      `stroke="${paper[50]}" stroke-width="1.6" opacity=".6"`,
    ),
  );
  const rays = count(5, (i) => shape(`M${40 + i * 70} 0h34l-60 220h-54Z`, paper[50], 'opacity=".1"'));
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, wash([0, '#CFE6DF'], [0.5, '#7DB2B2'], [1, '#2F6470'])) +
      rect(0, 0, width, height, deep, 0, 'opacity=".18"') +
      rays.join('') +
      disc(186, 106, 76, mood, id) +
      weeds.join('') +
      mistBand(-30, 168, 240, '#DDEDE6', id, 0.5) +
      oval(180, 190, 96, 12, ink[900], 'opacity=".22"') +
      circle(180, 108, 120, glow([0, paper[50], 0.35], [1, paper[50], 0])) +
      at(180, 110, fish(Number(id)), 3.5, -6) +
      bubbles.join(''),
  };
}

/** Nobody has seen it yet. */
export const hiddenFish = (): Drawing => ({
  width: 96,
  height: 96,
  body:
    circle(48, 48, 40, glow([0, '#5E7F8A', 0.8], [1, '#5E7F8A', 0])) +
    at(
      48,
      50,
      shape(
        'M-30 2C-16 -20 12 -18 20 0L32 -13V16L20 4C12 22 -16 22 -30 2Z',
        ink[700],
        `stroke="${ink[900]}" stroke-width="2.4"`,
      ),
    ) +
    text(44, 50, '？', { size: 36, align: 'middle', color: paper[200] }),
});

const TITLES = ['初竿', '蓑笠客', '煙波釣叟', '滄浪翁', '龍門主'];
export const fisherTitle = (number: string) => careerTitle(TITLES, number);

/** What somebody is called at his level, on a hanging slip. */
export function careerTitle(titles: readonly string[], number: string): Drawing | null {
  const words = titles[Number(number) - 1];
  if (!words) return null;
  const width = words.length * 40 + 74;
  const { line, deep } = quality[Number(number) + 1] ?? quality[6];
  return {
    width,
    height: 70,
    body:
      shape(
        `M10 8H${width - 10}L${width - 22} 35L${width - 10} 62H10L22 35Z`,
        wash([0, deep], [1, ink[900]]),
        edge(3, line),
      ) +
      stroked(`M30 15H${width - 30}M30 55H${width - 30}`, gold[300], 1.4, 'opacity=".7"') +
      circle(width - 14, 12, 8, gold[500], `stroke="${ink[900]}" stroke-width="1.6"`) +
      text(width / 2 + 1, 35, words, {
        size: 36,
        align: 'middle',
        color: wash([0, paper[50]], [1, gold[100]]),
        rim: ink[900],
        rimWidth: 6,
        gap: 4,
      }),
  };
}

export const announcement = (): Drawing => ({
  width: 720,
  height: 150,
  body:
    rect(0, 24, 720, 102, wash([0, ink[900], 0], [0.2, ink[900], 0.8], [0.8, ink[900], 0.8], [1, ink[900], 0])) +
    stroked('M90 34H630M90 116H630', gold[300], 2, 'opacity=".8"'),
});
