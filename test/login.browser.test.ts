import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade, Service } from '@/core/mvc';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { KEEPER } from '@/model/service/activity/circle/CircleTreasureService';
import { ClanCmd } from '@/modules/clan/commands';
import { openFight } from '../world/features/fight/fights';
import { gainExperience } from '../world/features/warrior/growth';
import { type Game, play } from './play';

vi.spyOn(console, 'info').mockImplementation(() => {});

const ROBBER = 10050021;

const begin = (account: string) => play(account, { login: true });
const plays = (game: Game) => !!game.app.mainView;

it('shows a returning player his last server, lets him take another, and brings him into its scene', async () => {
  const load = vi.spyOn(loader, 'load');
  const game = await begin('traveller');
  await game.until(() => game.shows('okBtn'), 'the notice never came');
  await game.rest();
  expect(game.text).toContain('石磨谷開放了。');
  expect(JSON.stringify(load.mock.calls.map(([url]) => url))).not.toContain('hostile');
  load.mockRestore();
  await game.tap('okBtn');
  expect(game.find('nameLabel').text).toBe('蘆花灘');

  await game.tap('contentView');
  await game.rest();
  await game.tap('1-20服');
  await game.tap('霧燈渡口');
  await game.rest();
  expect(game.find('nameLabel').text).toBe('霧燈渡口');

  await game.tap('loginBtn');
  await game.until(() => plays(game) && !game.shows('loginBtn'), 'the servers never gave way to the scene');
  expect([GameData.profile.sid, GameData.profile.name]).toEqual(['1', '雁南歸']);
});

it('leaves the button alive when the server refuses the login', async () => {
  const game = await begin('traveller');
  await game.until(() => game.shows('okBtn'));
  await game.rest();
  await game.tap('okBtn');
  game.world.faults.login = [1007, '維護至十點'];
  await game.tap('loginBtn');
  await game.until(() => game.text.includes('維護至十點'));
  expect(game.text).not.toContain('正在努力登入遊戲中...');
  await game.tap('loginBtn');
  await game.until(() => plays(game));
});

it('lets the player chat, rise, earn and open screens before the rest of the game has come', async () => {
  const game = await begin('player');
  await game.tapInTurn('okBtn', 'loginBtn');
  await game.until(() => plays(game) && !game.shows('loginBtn'));
  const mate = await game.world.client('mate');
  await mate.call('chatRO', 'chatMsg', { channel: 1, content: '今晚見 $3' });
  await game.waitForText('今晚見');
  game.world.step(() => {
    game.player.bag.give([{ id: 10100001, num: 1 }]);
    game.player.openFeatures([FeatureId.CHAPTER_INFO, FeatureId.GU_RUMORS]);
  });
  await game.settle();
  expect(Service.areAllHere).toBe(false);
  game.world.step(() => void gainExperience(game.player, 101, 1_000_000));
  game.world.step(() => void openFight(game.player, 14, ROBBER));
  await game.settle();
  await game.open(ClanCmd);
  expect(Service.areAllHere).toBe(true);
  // He has missed the player's arrival at the ferry.
  expect(GameData.pveData.currScene!.pointMap[KEEPER].available).toBe(true);
});

it('asks a new player for his name, and the story goes on', async () => {
  const game = await begin('new');
  await game.until(() => game.shows('nameInput') && game.find('nameInput').text);
  expect(Service.areAllHere).toBe(false);
  await game.rest();
  const proposed = game.find('nameInput').text;
  await game.tap('randomBtn');
  game.find('nameInput').text = '阿蒲';
  await game.tap('okBtn');
  await game.until(() => game.text.includes('角色名稱已存在！'));
  game.find('nameInput').text = proposed;
  await game.tap('okBtn');
  await game.until(() => !game.shows('nameInput'));
  expect([GameData.profile.name, game.player.profile.name]).toEqual([proposed, proposed]);
});

it('keeps an unverified player out until he has shown that he is of age', async () => {
  const game = await begin('unverified');
  await game.until(() => game.shows('authIdInput'));
  await game.rest();
  const came = vi.fn();
  Facade.addNotify('RECONNECTED', came, came);
  for (const connection of [...game.world.connections]) connection.close();
  await game.until(() => came.mock.calls.length);
  await game.rest();
  expect([plays(game), game.shows('authIdInput')]).toEqual([false, true]);

  game.find('authNameInput').text = '顧小滿';
  game.find('authIdInput').text = '11010119900307123X';
  await game.tap('authBtn');
  await game.until(() => plays(game) && game.shows('nameInput'));
  expect(game.shows('authIdInput')).toBe(false);
});
