import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { LimitTotalRechargeView } from './LimitTotalRechargeView';

it('opens with the first payment, and pays its sums and the award of the day once', async () => {
  const game = await play('player', { whole: true });
  const { giftData } = GameData;
  const tap = async (name: string) => {
    await game.tap(await game.waitFor(name));
    await game.rest();
  };
  const closeAwards = () => game.tapAt(360, 60);
  expect(game.shows('feature10003')).toBe(false);
  await game.press('買下商品', '104');
  await tap('feature10003');
  game.world.faults.aim('refuse', 'receiveLimitTotalRechargeAward');
  await tap('領取');
  expect(giftData.limitTotalRechargeReceiveds).toEqual([]);
  await tap('領取');
  await closeAwards();
  expect([giftData.limitTotalRechargeReceiveds, game.shows('rechargeBtn')]).toEqual([[1], true]);
  await tap('dailyBox');
  await closeAwards();
  const [view] = game.all(LimitTotalRechargeView);
  await game.tap(view.stageList.cells[2]);
  const { chooseTemplateId } = view;
  await game.reconnect();
  expect([chooseTemplateId, view.chooseTemplateId]).toEqual([3, 3]);
  expect([giftData.limitTotalRechargeReceiveds, giftData.limitTotalRecharge?.canReceiveDailyAward]).toEqual([
    ...[[1], false],
  ]);
  await game.press('結束活動', '3024');
  expect([giftData.limitTotalRecharge, game.shows('stageList')]).toEqual([null, false]);
});
