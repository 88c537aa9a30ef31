/*
 * Pins down the conversion, where the star vanishes while space and hyphen stay, and the matching
 * by letters in order.
 */
import { expect, it } from 'vitest';
import { PinYinUtil } from './PinYinUtil';

it('reads characters as they are typed, and drops what has no reading', () => {
  expect(PinYinUtil.convertPinyin('玉石 A-1★')).toBe('yushi a-1');
});

// 'aaa' fails in 'aa' because each letter found uses up its place.
it.each([
  ['yushi', 'ushi', true],
  ['yushi', 'ys', true],
  ['yushi', 'sy', false],
  ['yushi', '', true],
  ['aa', 'aaa', false],
])('in %s finds %j: %s', (name, typed, found) => {
  expect(PinYinUtil.match(name, typed)).toBe(found);
});
