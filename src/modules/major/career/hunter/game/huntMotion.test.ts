import { expect, it } from 'vitest';
import { ahead, aimAt, struckFirst, walk } from './huntMotion';

const bow = { x: 360, y: 1172 };

it.each([
  ['straight up', { x: 360, y: 200 }, 0],
  ['to the right', { x: 560, y: 972 }, 45],
  ['to the left', { x: 160, y: 972 }, -45],
  ['beside and below the bow, never backwards', { x: 700, y: 1270 }, 90],
])('aims %s', (_, finger, angle) => {
  expect(Math.round(aimAt(finger, bow))).toBe(angle);
});

it('strikes what lies on the way of one frame, and the nearest of several', () => {
  const [near, far, aside] = [500, 300, 300].map((y, i) => ({ x: i === 2 ? 520 : 380, y, radius: 80 }));
  const tip = ahead(bow, 0, 1100);
  expect(struckFirst(bow, tip, [far, aside, near])).toBe(near);
  expect(struckFirst(bow, tip, [aside])).toBeNull();
  // It has flown past it already.
  expect(struckFirst(ahead(bow, 0, 900), tip, [near])).toBeNull();
});

it('turns a demon back at the sides, once it has come in', () => {
  const demon = { x: -80, y: 0, radius: 80, heading: 60, isInside: false };
  walk(demon, 100, 720);
  expect([demon.isInside, demon.heading]).toEqual([false, 60]);
  for (let i = 0; i < 8; i++) walk(demon, 100, 720);
  expect([demon.isInside, demon.heading, demon.x < 640]).toEqual([true, -60, true]);
  expect(demon.y).toBeCloseTo(450);
});
