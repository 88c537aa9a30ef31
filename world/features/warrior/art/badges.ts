/** Small signs that tell what a hero is: his element, race, task and quality. */
import { circle, type Drawing, shape, stroked, text } from '../../../art/draw';
import { element, elements, gold, ink, lacquer, paper, quality } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const badge = (glyph: string, size: number, ground: string, ring: string): Drawing => ({
  width: size,
  height: size,
  body:
    circle(size / 2, size / 2, size / 2 - 1.5, ground, `stroke="${ring}" stroke-width="${size / 18}"`) +
    text(size / 2, size / 2, glyph, { size: size * 0.54, align: 'middle', color: paper[50] }),
});

const lastDigit = (name: string) => Number(name.slice(-1));
const gradeOf = (name: string) => quality[Math.min(quality.length, Math.max(1, lastDigit(name))) - 1];

export function elementBadge(name: string): Drawing {
  const { name: glyph, deep, color } = element[elements[(lastDigit(name) + elements.length - 1) % elements.length]];
  return badge(glyph, 60, deep, color);
}

/** Hangs beside a large figure, with its name from top to bottom. */
export function gradeBanner(name: string): Drawing {
  const { deep, line: color } = gradeOf(name);
  const shadow = shape(bitten(1, 6, 78, 180, 12), ink[900], 'opacity=".35"');
  const cloth = shape(bitten(2, 2, 76, 179, 12), deep, `stroke="${color}" stroke-width="3.4"`);
  const hem = stroked(bitten(7.5, 7.5, 65, 168, 10), color, 1, 'opacity=".45"');
  return { width: 80, height: 186, body: shadow + cloth + hem };
}

export function legendMark(): Drawing {
  const plate = shape(bitten(1.5, 1.5, 69, 35, 7), lacquer[700], `stroke="${quality[6].line}" stroke-width="2.6"`);
  return {
    width: 72,
    height: 38,
    body: plate + text(36, 19, '傳說', { size: 23, align: 'middle', color: quality[6].pale }),
  };
}

export const raceBadge = (digit: string) =>
  badge([...'人妖仙魔靈'][lastDigit(digit) - 1] ?? '人', 60, ink[700], gold[300]);
export const typeBadge = (digit: string) =>
  badge([...'攻守療控輔'][lastDigit(digit) - 1] ?? '攻', 60, lacquer[500], gold[300]);
