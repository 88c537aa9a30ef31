import { expect, it } from 'vitest';
import { needleSwing } from './needleSwing';

it('swings about the bearing for some three seconds, and rests on it', () => {
  const angles = [...needleSwing(90)];
  const turns = angles.filter((angle, i) => angle === angles[i - 1]);
  expect(turns).toEqual([130, 60, 110, 80, 95, 86, 93, 88]);
  expect([angles[0], angles.at(-2), angles.at(-1)]).toEqual([53, 91, 90]);
  expect(angles.length * 40).toBeGreaterThan(2500);
});
