/*
 * Checks the stars and dishes of InnGrowthService in a freshly opened inn whose door is shut, so
 * that guests don't interfere. Requests go out, game.pass lets the answers in, and the shared
 * innData shows the result.
 */
import { beforeEach, expect, it } from 'vitest';
import { InnFeature } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { dotOf, openInn, shutDoor } from '../../../../../test/inn';
import { InnDrawService } from './InnDrawService';
import { InnGrowthService } from './InnGrowthService';

let growth: InnGrowthService;
const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
  shutDoor();
  await game.pass();
  growth = Facade.getService(InnGrowthService);
});

it('lights a step at once while no screen shows the stars, and rises to the next grade', async () => {
  const { fc } = GameData.profile;
  for (const step of [9, 10]) {
    // A second request before the answer must not light a second star: the step goes to 9, then to
    // 10.
    growth.upgradeInnStarState();
    growth.upgradeInnStarState();
    await game.pass();
    expect(innData.inn.gradeStep).toBe(step);
  }
  // Spends the free draw first, so that a value of 1 after the rise shows that the new grade has
  // given one back.
  Facade.getService(InnDrawService).innDraw(CounterId.INN_COPPER_DRAWS);
  await game.pass();
  growth.upGradeInnGradeStar();
  await game.pass();
  expect(innData.inn).toMatchObject({ grade: 2, gradeStep: 0 });
  expect(GameData.profile.getCd(CounterId.INN_COPPER_DRAWS).getValue()).toBe(1);
  expect(GameData.profile.fc - fc).toBeGreaterThan(1500);
});

it('cooks a dish better, and counts those that could be', async () => {
  const dish = innData.inn.getInnRecipeByType(1);
  const due = dotOf(InnFeature.RECIPES);
  growth.upgradeRecipe(dish.getTemplate()!);
  await game.pass();
  expect([dish.level, due, innData.inn.getInnRecipeByType(2).canUpgrade()]).toEqual([2, 5, false]);
});
