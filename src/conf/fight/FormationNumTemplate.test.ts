import { expect, it, vi } from 'vitest';
import { FormationNumTemplate } from './FormationNumTemplate';
import { FormationTypeTemplate } from './fight';

it.each([
  [3, 3],
  [0, 5],
  [-1, 5],
])('takes the measure of the level where a kind of formation says %s', (warriorNum, most) => {
  vi.spyOn(FormationNumTemplate, 'getCurrentLevelMax').mockReturnValue(5);
  const type = Object.assign(new FormationTypeTemplate(), { warriorNum });
  expect(FormationNumTemplate.getMaxOf(type, 40)).toBe(most);
});
