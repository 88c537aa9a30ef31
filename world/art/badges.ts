/** Small signs that tell what a hero is: his element, race, task and quality. */
import { circle, type Drawing, shape, stroked, text } from './draw';
import { element, elements, gold, ink, lacquer, paper, quality } from './tokens';
import { bitten } from './ui';

const badge = (glyph: string, size: number, ground: string, ring: string): Drawing => ({
  width: size,
  height: size,
  body:
    circle(size / 2, size / 2, size / 2 - 1.5, ground, `stroke="${ring}" stroke-width="${size / 18}"`) +
    text(size / 2, size / 2, glyph, { size: size * 0.54, align: 'middle', color: paper[50] }),
});

const lastDigit = (name: string) => Number(name.slice(-1));
const gradeOf = (name: string) => quality[Math.min(quality.length, Math.max(1, lastDigit(name))) - 1];

function elementBadge(name: string): Drawing {
  const { name: glyph, deep, color } = element[elements[(lastDigit(name) + elements.length - 1) % elements.length]];
  return badge(glyph, 60, deep, color);
}

function gradeBadge(name: string): Drawing {
  const grade = gradeOf(name);
  return badge([...'凡良優珍絕神聖'][quality.indexOf(grade)], 64, grade.deep, grade.line);
}

/** Hangs beside a large figure, with its name from top to bottom. */
function gradeBanner(name: string): Drawing {
  const { deep, line: color } = gradeOf(name);
  const frame = shape(bitten(3, 3, 74, 180, 12), deep, `stroke="${color}" stroke-width="4"`);
  return { width: 80, height: 186, body: frame + stroked(bitten(8, 8, 64, 170, 10), color, 1.4) };
}

export const badges: [name: RegExp, draw: (name: string) => Drawing][] = [
  [/^icon_element_\d$/, elementBadge],
  [/^(icon_color|color_icon)_\d$/, gradeBadge],
  [/^icon_race_\d$/, (n) => badge([...'人妖仙魔靈'][lastDigit(n) - 1] ?? '人', 60, ink[700], gold[300])],
  [/^icon_type_\d$/, (n) => badge([...'攻守療控輔'][lastDigit(n) - 1] ?? '攻', 60, lacquer[500], gold[300])],
  [/^qualityBg_\d$/, gradeBanner],
];
