import { beforeEach, expect, it } from 'vitest';
import { Channel } from '@/conf/ChannelConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GuContext } from '@/model/meta/gu/GuContext';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { ChatCmd } from '@/modules/common/commands';
import { GuCmd } from '@/modules/major/commands';
import { type Game, play } from '../../../../../test/play';
import { enterScene, sceneOf, soon, talk } from '../../../../../test/sluice';
import { rumorKinds } from '../../../../../world/features/gu/rumorKinds';

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

it('stands where somebody can walk to', async () => {
  for (const scene of new Set(rumorKinds.map((kind) => kind.scene))) {
    await enterScene(game, scene);
    for (const { name, x, y } of rumorKinds.filter((kind) => kind.scene === scene)) {
      expect([name, !!sceneOf(game).findWay({ x, y })]).toEqual([name, true]);
    }
  }
});

it('leads from the list to her figure, pays after the talk, and lets her go', async () => {
  const [rumor] = GameData.guData.getGuRumorShowList();
  const left = GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS).getValue();
  GuCmd.start(new GuContext(10021702));
  await game.tap(await game.waitFor('知道了'));
  await game.tap(await game.waitFor('rumorBtn'));
  await game.tap(await game.waitFor('pathBtn'));
  await soon(game, () => sceneOf(game)?.scene?.templateId === rumor.scene);
  await talk(game);
  await game.tap(await game.waitFor('領取'));
  await soon(game, () => rumor.finish);
  expect(GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS).getValue()).toBe(left - 1);
  expect(sceneOf(game).scene!.getPlayer(rumor.id)).toBeFalsy();
});

it('is shared in the chat, where one player helps another to find a hidden one', async () => {
  Facade.getService(GuRumorService).shareGuRumor(GameData.guData.getGuRumorShowList()[0].id, Channel.WORLD);
  await game.press('鄰居求助隱藏傳聞');
  ChatCmd.start();
  await game.waitFor('你尚無其蹤跡，無法幫助');
  await game.press('找到隱藏傳聞');
  await game.press('鄰居求助隱藏傳聞');
  await game.tap(await game.waitFor('幫助'));
  await soon(game, () => game.text.includes('幫助成功'));
  await game.tap(await game.waitFor('前往'));
  await soon(game, () => GameData.questsData.pathType === 'guRumor');
});

it('ends the way, and tells no more of it, when the player has no scroll left', async () => {
  const here = sceneOf(game).scene!.templateId;
  const rumor = GameData.guData.getGuRumorListByScene(here)[0];
  game.world.step(() => {
    const scrolls = game.player.counter(CounterId.GU_RUMOR_SCROLLS);
    while (scrolls.left > 0) scrolls.spend();
  });
  Facade.getService(GuRumorService).pathToGuRumor(rumor.id);
  await game.waitForText('正在前往蠱母傳聞地點');
  await soon(game, () => game.text.includes('今日傳聞次數已用盡'));
  await game.pass(1000);
  expect([game.text.includes('正在前往'), GameData.questsData.pathType]).toEqual([false, null]);
});
