/*
 * Plays the gu mother's soul through GuSoulService in a running game: training, breakthrough and
 * care. The tests set up the mother on the player's side with motherOf(), send a request, and
 * after settling read the client's guMu or the notices that the service has sent.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { motherOf } from '../../../../../world/features/gu/mothers';
import { playGameIn } from '../../../../../world/playGame';
import { GuSoulService } from './GuSoulService';

/**
 * Taken once, so each new game has to fill this same object and not replace it.
 */
const { guMu } = GameData.guData;
const service = () => Facade.getService(GuSoulService);

let game: Awaited<ReturnType<typeof playGameIn>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGameIn({ terse: true }, 'player', ItemService, GuSoulService);
});

const gains = () => game.notices.filter(([name]) => name === 'GU_MU_SOUL_TRAIN_SUCC').map(([, gain]) => gain);

it('fills the bar, then the balls, and refuses more for nothing', async () => {
  // A double tap trains once.
  for (let taps = 0; taps < 2; taps++) service().guMuSoulTrain();
  await game.settle();
  service().guMuSoulTrain();
  await game.settle();
  // The first gain fills the bar, and index -1 says that no ball took it. The second finds the bar
  // full and goes to a ball.
  expect(gains()).toMatchObject([
    { changeToBall: true, ballIndex: -1 },
    { changeToBall: false, ballIndex: expect.any(Number) },
  ]);
  // The bar stops at 220, yet the soul isn't full while its balls are not.
  expect([guMu.guMuSoulExp, guMu.isFullGuMuSoul]).toEqual([220, false]);
  expect(guMu.guMuBallExp.reduce((sum, exp) => sum + exp, 0)).toBeGreaterThan(0);

  // Fills all three balls for the player. The client sends the training regardless, and the
  // refusal must cost no copper.
  await game.world.step(() => {
    motherOf(game.player).guMuBallExp = [90, 120, 150];
  });
  const copper = game.player.bag.count(10100011);
  service().guMuSoulTrain();
  await game.settle();
  expect(game.player.bag.count(10100011)).toBe(copper);
});

it('breaks through to the next stage, with another figure', async () => {
  const before = guMu.getGuMuAssetsId();
  await game.world.step(() => {
    Object.assign(motherOf(game.player), { guMuSoulExp: 220, guMuBallExp: [90, 120, 150] });
  });
  service().guMuSoulUpgrade();
  await game.settle();
  // The new stage starts empty, but the template below is still the last level of the stage
  // before.
  expect([guMu.guMuSoulStage, guMu.guMuSoulLevel, guMu.guMuSoulExp, guMu.guMuBallExp]).toEqual([1, 0, 0, []]);
  expect(guMu.getGuMuSoulTemplate()).toMatchObject({ stage: 0, level: 3 });
  expect(guMu.getGuMuAssetsId()).not.toBe(before);
});

it('needs something now and then, and takes any care', async () => {
  expect(guMu.guMuSoulCurrEvent).toBeGreaterThan(0);
  service().guMuSoulFinishEvent(guMu.guMuSoulCurrEvent);
  await game.settle();
  expect([guMu.guMuSoulCurrEvent, GameData.profile.getCd(CounterId.GU_CARES).getValue()]).toEqual([0, 9]);
  // Care has just been given, so the pause has not passed and nothing is asked, though 9 cares are
  // left.
  service().guMuSoulRefreshEvent();
  await game.settle();
  expect(guMu.guMuSoulCurrEvent).toBe(0);
});
