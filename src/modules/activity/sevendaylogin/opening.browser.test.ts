import { beforeEach, expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import { SevenDayLoginService } from '@/model/service/activity/welfare/SevenDayLoginService';
import { FeastCmd } from '@/modules/activity/commands';
import { InnView } from '@/modules/common/inn/InnView';
import { DAY } from '@/utils/spans';
import { type Game, play } from '../../../../test/play';

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true, runs: false });
});

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}
const closeAwards = () => game.tapAt(360, 60);

it('pays a day at a time for logging in, and brings a hero on the seventh', async () => {
  const { activityData: record } = GameData.profile;
  await tap('feature14001', '領取');
  await closeAwards();
  expect(record.sevenDayLogin.sevenDayLoginReceived).toEqual([1, 2]);
  game.world.advance(DAY);
  await game.pass(2000);
  expect(record.sevenDayLogin.sevenDayLoginTotalDay).toBe(4);
  await game.reconnect();
  expect(record.sevenDayLogin.sevenDayLoginTotalDay).toBe(4);

  for (let i = 0; i < 3; i++) await game.press('七日登入多算一日');
  await tap('sevenDayBtn');
  await game.waitFor('蓮生願與你同行');
  expect([record.sevenDayLogin.sevenDayLoginReceived, game.shows('dayList')]).toEqual([[1, 2, 7], false]);

  const entry = GameData.featureData.getFeature(14001);
  expect(entry.display).toBe(true);
  for (const day of [3, 4, 5, 6]) Facade.getService(SevenDayLoginService).receiveSevenDayLogin(day);
  await game.until(() => !entry.display);
});

it('sells one tier of the bank, and pays its days also after the activity', async () => {
  const jade = game.player.bag.count(JADE);
  await tap('feature24001');
  await game.press('買下商品', '8101');
  await tap('領取');
  await closeAwards();
  expect(game.player.bag.count(JADE) - jade).toBeGreaterThanOrEqual(80);
  await game.press('結束活動', '3015');
  game.world.advance(DAY);
  await game.pass(2000);
  await tap('領取');
  await closeAwards();
  expect(GameData.profile.activityData.bank.bankReceiveIds).toEqual([1, 2]);
});

it("pays for the day's payments", async () => {
  await tap('feature5015');
  expect(game.shows('receiveBtn')).toBe(false);
  await game.press('買下商品', '101');
  await tap('領取');
  await closeAwards();
  expect(GameData.profile.activityData.openRechargeReceived).toHaveLength(1);
});

it('exchanges tower vouchers, and takes jade for those that lack', async () => {
  const held = () => [game.player.bag.count(10100144), game.player.bag.count(JADE)];
  const [, jade = 0] = held();
  await tap('feature5019', '兌換');
  await closeAwards();
  expect(held()).toEqual([10, jade]);
  await tap('兌換', '確定');
  expect(held()).toEqual([0, jade - 120]);
});

it('serves each feast once, and none to who has all his stamina', async () => {
  const stamina = () => GameData.profile.getCd(CounterId.STAMINA).getValue();
  const before = stamina();
  await game.open(FeastCmd);
  game.world.faults.aim('refuse', 'feast');
  await tap('領取', '領取');
  expect([stamina() - before, GameData.profile.activityData.feasts.feastReceiveds]).toEqual([60, [0]]);
  await game.world.step(() => game.player.counter(CounterId.STAMINA).add(500));
  await game.rest();
  await tap('領取');
  expect(game.text).toMatch(/體力已達上限[\s\S]*無法繼續領取/);
});

it("is asked to the table by the inn's host", async () => {
  await tap('feature1002');
  await game.waitFor('till');
  await game.pass(40_000);
  const inn = game.all(InnView)[0];
  const host = GameData.innData.getNpcByType(NpcType.FEAST)!;
  inn.moveToCenter(host.x, host.y);
  await game.tap(inn.getRoleView(host.id)!.content);
  await game.waitFor('席面還留著');
});
