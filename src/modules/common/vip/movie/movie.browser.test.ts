import { expect, it, vi } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import { type Game, play } from '../../../../../test/play';
import { DirectBuyGiftEnterCmd } from '../../commands';
import { MovieGiftTipViewMediator } from './MovieGiftTipViewMediator';

const count = () => GameData.profile.commonData.movieCount;

async function watch(game: Game) {
  await game.tap(await game.waitFor('video1'));
  await game.pass(600);
  await game.tap('movieBtn');
}

async function openVideos(): Promise<Game> {
  const game = await play();
  await game.open(DirectBuyGiftEnterCmd, GameData.featureData.getFeature(500604));
  return game;
}

it('gives a gift for a whole video, and nothing for one that was broken off', async () => {
  const game = await openVideos();
  await watch(game);
  await game.pass(3500);
  await game.tap('stopBtn');
  expect([count(), game.text]).toEqual([0, expect.stringContaining('觀看完廣告可以獲得獎勵哦！')]);
  await watch(game);
  await game.pass(3200);
  await game.pass(5400);
  expect([count(), game.shows('stopBtn')]).toEqual([0, true]);
  await game.until(() => count() === 1, 'the gift never came');
});

it.each([
  ['gives it free', false],
  ['asks first where the server would take jade', true],
])('takes no jade from who was watching when the sale began: %s', async (_, older) => {
  const game = await openVideos();
  game.world.faults.older = older;
  await game.reconnect();
  const jade = game.player.bag.count(JADE);
  await watch(game);
  await game.press('開啟活動', '3011');
  await game.until(() => (older ? game.text.includes('是否花費') : count() === 1));
  expect([game.player.bag.count(JADE), count()]).toEqual([jade, older ? 0 : 1]);
});

it("plays the platform's own video where there is one, and asks for goods during the sale", async () => {
  const game = await openVideos();
  const showAd = vi.fn((_gift: string, done: () => void) => done());
  vi.spyOn(SDKManager, 'instance', 'get').mockReturnValue({ showAd });
  await watch(game);
  await game.until(() => count() === 1);
  expect(showAd).toHaveBeenCalledOnce();
  vi.restoreAllMocks();

  await game.press('開啟活動', '3011');
  await game.pass(1500);
  await game.tapAt(360, 60);
  await game.pass(600);
  await game.tap('video2');
  await game.waitFor('確定');
  await game.pass(600);
  await game.tap('確定');
  await game.until(() => count() === 2);
});

it('plays no video when its notice is taken away before its time, as by a logout', async () => {
  const game = await openVideos();
  await watch(game);
  Facade.removeMediator(Facade.getMediator(MovieGiftTipViewMediator)!);
  await game.pass(4000);
  expect([game.shows('stopBtn'), count()]).toEqual([false, 0]);
});
