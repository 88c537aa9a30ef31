import { expect, it } from 'vitest';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { LimitRing } from './LimitRing';

const [A, B, C] = [true, false, false].map((isDue) => ({ canReceive: () => isDue }) as Achieve);

it.each([
  ['the one that is seen', 0, A, B],
  ['the last, while it is seen', 2, C, A],
  ['an earlier one', 2, A, C],
  ['a later one', 1, C, B],
])('goes on rightly when %s runs out', (_, index, gone, seen) => {
  const ring = new LimitRing([A, B, C], index);
  ring.remove(gone);
  expect(ring.at()).toBe(seen);
});

it('turns round its ends, but points to an award only on the side where that stands', () => {
  const ring = new LimitRing([A, B, C]);
  expect([ring.isDueAt(-1), ring.isDueAt(1)]).toEqual([false, false]);
  ring.turn(-1);
  expect([ring.at() === C, ring.at(1) === A, ring.isDueAt(-1), ring.isDueAt(1)]).toEqual([true, true, true, false]);
});
