import { expect, it, onTestFinished, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { type Ctor, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MINUTE } from '@/utils/spans';
import { playGame } from '../../../world/playGame';
import * as services from './services';

/** The same answer from a server that has no empty lists. */
function withNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((one) => (Array.isArray(one) ? one : withNulls(one)));
  if (value?.constructor !== Object) return value;
  const fields = Object.entries(value);
  return Object.fromEntries(
    fields.map(([key, field]) => [key, Array.isArray(field) && !field.length ? null : withNulls(field)]),
  );
}

// A fault on the way would fail the test by itself.
it.each(['new', 'player'])(
  'all take the data of "%s" from a server that sends null for each empty list',
  async (account) => {
    const receive = Service.receive.bind(Service);
    const spy = vi.spyOn(Service, 'receive').mockImplementation((code, payload) => receive(code, withNulls(payload)));
    onTestFinished(() => spy.mockRestore());
    const game = await playGame(account, ...(Object.values(services) as Ctor<Service>[]));
    await game.settle();
    expect(GameData.profile.id).toBe(game.player.profile.id);
  },
);

it('all take an answer whose list is empty, and left out', async () => {
  const game = await playGame('player', ...(Object.values(services) as Ctor<Service>[]));
  const { careerData, clanData } = GameData;
  careerData.hunterInfo.huntFinishTime = game.world.clock.now() + 60_000;
  const lists = [1647, 1737, 1746, 2199, 3109, 3120, 21173, 21181, 51701, 51752];
  for (const code of lists) Service.receive(code, null);
  for (const code of [21180, 21182, 51751]) Service.receive(code, {});
  expect(careerData.hunterInfo.huntFinishTime).toBe(0);
  expect([careerData.fisherInfo.fishRecordLogs, clanData.rankList, clanData.clanBattleRankList]).toEqual([[], [], []]);
  expect([clanData.clan!.clanBossScoreRankList, clanData.clan!.donateList]).toEqual([[], []]);
});

it('all show the red dots of what a new level opens as after another login', async () => {
  const game = await playGame('new', ...(Object.values(services) as Ctor<Service>[]));
  /** Some look again each minute, and some ask the server first. */
  const dots = async () => {
    await game.world.advance(MINUTE);
    for (let i = 0; i < 5; i++) await game.settle();
    const features = GameConfig.getSheetList('feature', 'id');
    return Object.fromEntries(features.map(({ id }) => [id, GameData.featureData.getFeature(id).displayTipNum]));
  };
  await game.press('warrior', '主角升級 (級數)', '60');
  const risen = await dots();
  await game.logInAnew();
  expect(risen).toEqual(await dots());
});
