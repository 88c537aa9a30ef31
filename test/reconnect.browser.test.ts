import { expect, it, vi } from 'vitest';
import { restOfKit } from '@/conf/addresses';
import { Command, Facade } from '@/core/mvc';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import { play } from './play';

it('loses the connection in play, asks the player after ten tries, and goes on where he was', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true });
  const { profile } = GameData;
  const { name } = profile;
  const showsGoal = () => game.text.includes('替鵝帳房向撕頁獺討回帳頁');
  await game.until(showsGoal);
  await game.world.restart(3_600_000);
  await game.until(() => game.shows('connectView'));
  await game.until(() => game.shows('reconnectBtn'));
  expect(game.text).toContain('您已斷開連接，請點擊重連！');

  await game.world.restart(0);
  await game.tap('reconnectBtn');
  await game.until(() => GameData.tryReconnect === 0);
  expect([game.shows('reconnectBtn'), game.shows('connectView'), profile.name]).toEqual([false, false, name]);
  await game.until(showsGoal, 'the quests under way have lost their goals');

  // The server hears the player again.
  Facade.getService(NetService).rpc('profileRO', 'finishGuide', [101]);
  await game.settle();
  expect(game.world.player('player', '1').profile.simpleData.guide).toMatchObject({ 101: 1 });
});

it('offers another try when the server takes the login but refuses the role', async () => {
  const game = await play('player', { whole: true });
  game.world.faults.refuse('角色載入失敗', 'selectProfile');
  for (const connection of [...game.world.connections]) connection.close();
  await game.until(() => game.shows('reconnectBtn'), 'the player waits for ever');
  await game.tap('reconnectBtn');
  await game.until(() => !game.shows('reconnectBtn') && GameData.tryReconnect === 0);
});

it('says at once that the line is lost, whatever of the other screens is still on its way', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true });
  Command.commonRes.push(restOfKit);
  const { load } = loader;
  vi.spyOn(loader, 'load').mockImplementation((...args) => {
    if (!JSON.stringify(args[0]).includes(restOfKit)) load.apply(loader, args);
  });
  await game.world.restart(3_600_000);
  await game.until(() => game.shows('connectView'), 'the player reads 候');
});
