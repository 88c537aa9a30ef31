// A player comes back after minutes in another app, while the world has gone on.
import { expect, it, vi } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { SDKManager } from '@/utils/SDKManager';
import { playGameIn } from '../world/playGame';

const SIX_MINUTES = 360_000;
const VIDEO = 1;

it.each([
  ['news came meanwhile', 'before', true],
  ['the line has died unnoticed', 'before', false],
  ['the platform is slow to tell', 'after', true],
])('brings the gift for a video once when %s', async (_, told, hearsNews) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGameIn({}, 'player', CommonActivityService);
  let watched = () => {};
  vi.spyOn(SDKManager, 'instance', 'get').mockReturnValue({
    showAd: (_gift: string, done: () => void) => (watched = done),
  });
  SDKManager.showAd({ id: VIDEO }, () => Facade.getService(CommonActivityService).receiveMovieGift(VIDEO, false));

  Facade.notify('ON_HIDE');
  vi.setSystemTime(Date.now() + SIX_MINUTES);
  if (hearsNews) {
    game.world.advance(SIX_MINUTES);
    game.world.step(() => game.player.push(1033, { todayRecharge: 0, totalRecharge: 0 }));
    await vi.waitUntil(() => !Service.isConnected());
  } else game.world.faults.silent = true;
  if (told === 'before') watched();
  Facade.notify('ON_SHOW');
  game.world.faults.silent = false;
  if (told === 'after') watched();

  await vi.waitUntil(() => {
    clock.advance(20);
    return GameData.profile.commonData.movieCount;
  });
  await game.settle();
  expect(GameData.profile.commonData.movieCount).toBe(1);
  expect(game.calls.filter(([, method]) => method === 'receiveMovieGift')).toHaveLength(1);
});
