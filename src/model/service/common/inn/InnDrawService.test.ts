/*
 * Plays a day of lucky draws against a simulated game and compares what the purse, the alerts and
 * the inn's data show, then moves on a day to see the counts start again.
 */
import { beforeEach, expect, it } from 'vitest';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { openInn, shutDoor, wasShown } from '../../../../../test/inn';
import { InnDrawService } from './InnDrawService';

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
  shutDoor();
  await game.pass();
});

it('draws free first, then for a price that rises once, up to the limit of the day', async () => {
  const prices: number[] = [];
  // Gives the copper spent. The second call comes before any answer, so a double tap must not be
  // charged twice.
  const draw = async (id: number) => {
    const before = game.player.bag.count(INN_COPPER);
    const service = Facade.getService(InnDrawService);
    service.innDraw(id);
    service.innDraw(id);
    await game.pass();
    return before - game.player.bag.count(INN_COPPER);
  };
  for (let i = 0; i < 6; i++) prices.push(await draw(CounterId.INN_COPPER_DRAWS));
  // The first is free, the second costs the base 1200, and later ones stay at 1200 × 1.2 = 1440.
  expect(prices).toEqual([0, 1200, 1440, 1440, 1440, 1440]);
  expect([await draw(CounterId.INN_COPPER_DRAWS), wasShown('今日次數已達上限')]).toEqual([0, true]);
  expect([innData.inn.drawStage, innData.getDrawCount(), innData.getDrawStage()?.id]).toEqual([6, 6, 10]);
  // Negative means that the purse has grown.
  expect(await draw(CounterId.INN_JADE_DRAWS)).toBeLessThan(0);

  game.world.advance(24 * 3_600_000);
  await game.pass(1000);
  expect([innData.inn.drawStage, innData.getDrawCount(), innData.getDrawStage()?.id]).toEqual([0, 0, 3]);
});
