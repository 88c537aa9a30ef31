import { expect, it } from 'vitest';
import { PAYMENT_TOKEN } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { WEEK } from '@/utils/spans';
import { play } from '../../../../test/play';

it('binds the rebate, and pays each of its three days once', async () => {
  const game = await play('player', { whole: true });
  const { commonData } = GameData.profile;
  const tap = async (name: string) => {
    await game.tap(await game.waitFor(name));
    await game.rest();
  };
  const before = game.player.bag.count(PAYMENT_TOKEN);
  const paid = () => game.player.bag.count(PAYMENT_TOKEN) - before;
  await tap('feature10101');
  await tap('開服返利');
  game.world.faults.aim('refuse', 'bound');
  await tap('btnBound');
  expect([commonData.boundRebate, game.shows('領取')]).toEqual([false, false]);
  await tap('btnBound');
  await tap('領取');
  await game.tapAt(360, 60);
  expect([paid(), game.shows('領取')]).toEqual([1834, false]);
  await game.press('返利綁定早一日');
  await game.press('返利綁定早一日');
  for (let i = 0; i < 2; i++) {
    await tap('領取');
    await game.tapAt(360, 60);
  }
  await game.reconnect();
  expect([paid(), commonData.openRebateReceived]).toEqual([5500, { 1: 1, 2: 1, 3: 1 }]);
  game.world.advance(2 * WEEK);
  await game.until(() => !game.shows('開服返利'), 'it never left');
});
