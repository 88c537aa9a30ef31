import { type Drawing, shape, stroked, text } from './draw';
import { onPaper, paper } from './tokens';
import { bitten } from './ui';

/** A paper slip with the last part of the name: for pictures that nobody has drawn yet. */
export function unknown(address: string): Drawing {
  const name = address
    .split('/')
    .pop()!
    .replace(/(@\dx)?\.\w+$/, '')
    .replace(/_/g, ' ');
  const width = Math.max(64, name.length * 9 + 28);
  const height = 48;
  return {
    width,
    height,
    body:
      shape(bitten(1, 1, width - 2, height - 2, 8), paper[100], `stroke="${paper.line}" stroke-width="1.5"`) +
      stroked(bitten(5, 5, width - 10, height - 10, 6), paper.line, 0.8, 'opacity=".6"') +
      text(width / 2, height / 2, name, { size: 16, align: 'middle', color: onPaper.soft }),
  };
}
