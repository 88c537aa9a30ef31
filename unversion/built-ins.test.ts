import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import { addMissingBuiltIns } from './built-ins';

const OLD_WEB_VIEW = `
  for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'])
    delete Array.prototype[name];
  for (const name of ['at', 'replaceAll', 'matchAll']) delete String.prototype[name];
  delete Object.hasOwn;
  delete Object.fromEntries;
  delete this.globalThis;
  (${addMissingBuiltIns})(this);`;

it.each([
  'globalThis === this',
  '[[1, 2].at(-1), [1, 2].at(0), [].at(-1), "ab".at(-1)]',
  '[[1, 2, 3].findLast((n) => n < 3), [1].findLast((n) => n > 1), [1].findLastIndex((n) => n > 1)]',
  '((list) => [list.toReversed(), list.toSorted(), list.toSorted((a, b) => b - a), list])([2, 3, 1])',
  '((list) => [list.toSpliced(1, 1), list.toSpliced(1, 0, 8, 9), list.with(-1, 7), list])([2, 3, 1])',
  '[Object.hasOwn({ a: undefined }, "a"), Object.hasOwn({}, "toString")]',
  'Object.fromEntries(new Map([["a", 1], ["__proto__", 2]]))',
  '"{0} of {0}".replaceAll("{0}", "7")',
  '[..."a1b22".matchAll(/(\\d*)/g)].map((match) => [match.index, match[1]])',
  'Object.keys(Array.prototype)',
])('gives an old web view the same answer as a new one: %s', (code) => {
  const answer = `JSON.stringify(${code})`;
  expect(runInNewContext(OLD_WEB_VIEW + answer)).toBe(runInNewContext(answer));
});
