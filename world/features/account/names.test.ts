/*
 * Checks that `randomName` finds the one free name, and turns to longer ones when the usual are
 * taken.
 */
import { expect, it } from 'vitest';
import { isSoundName, randomName } from './names';

it('suggests a name that nobody bears, however many are here', () => {
  expect(randomName(1, (name) => name !== '雲見山')).toBe('雲見山');
  const rare = randomName(2, (name) => name.length < 4);
  expect([rare.length, isSoundName(rare)]).toEqual([4, true]);
});
