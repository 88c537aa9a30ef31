import { expect, it } from 'vitest';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { showWarrior } from './shownWarrior';

it.each([
  [{ star: 5 }, 5, 'star'],
  [{ star: 8 }, 3, 'star_red'],
  [{ star: 10, awakenStage: 2 }, 2, 'star_awaken'],
])('gives a fighter with %o the stars that his hero has', (record, star, kind) => {
  const fighter = Object.assign(new FightWarrior(), { type: FightWarrior.TYPE_PVE, ...record });
  expect(showWarrior(fighter)).toMatchObject({ star, starUrl: `ui/custom/${kind}_30.png` });
});
