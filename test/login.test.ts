// Whoever comes back gets by with what the start brings: it reads nothing that comes later, or the game would stand still for that.
import { beforeEach, expect, it, vi } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { AccountService } from '@/model/service/common/account/AccountService';
import { jumpToQuest } from '../world/features/debug/storyJump';
import { rowsOf } from '../world/sheets';
import { type Game, play } from './play';

type Before = (game: Game) => unknown;

const MAIN_LINE = 1;
const toQuest =
  (id: number): Before =>
  async ({ world }) => {
    const client = await world.client('new');
    await client.call('profileRO', 'create', client.last(997).id, '柳聽舟', 10101);
    world.step(() => jumpToQuest(world.player('new', '1'), id));
    client.close();
  };

const press =
  (name: string): Before =>
  async (game) => {
    const client = await game.world.client('player');
    await game.press(name);
    client.close();
  };

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it.each<[who: string, account: string, before: Before]>([
  ...rowsOf('quests')
    .filter(({ type }) => type === MAIN_LINE)
    .map(({ id, name }): [string, string, Before] => [`a new player at 「${name}」`, 'new', toQuest(id!)]),
  ['the owner of a privilege card', 'player', press('特權卡剩72小時')],
])('brings %s back into the scene', async (_, account, before) => {
  const hold = vi.spyOn(AccountService.prototype, 'doLogin').mockResolvedValue();
  const game = await play(account, { login: true });
  await before(game);
  hold.mockRestore();
  void Facade.getService(AccountService).doLogin();
  await game.waitFor('loginBtn');
  // The notice, once a day.
  if (game.shows('okBtn')) await game.tap('okBtn');
  await game.tap('loginBtn');
  await game.until(() => game.app.pveSceneExit, 'the scene never came');
  expect(Service.areAllHere).toBe(false);
  await game.until(() => Service.areAllHere, 'the rest never came');
});
