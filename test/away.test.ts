// A player comes back after minutes in another app, while the world has gone on.
import { expect, it, vi } from 'vitest';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { MovieGiftService } from '@/model/service/activity/packs/MovieGiftService';
import { SDKManager } from '@/platform/SDKManager';
import { MINUTE } from '@/utils/spans';
import { playGameIn } from '../world/playGame';

const VIDEO = 1;
/** A busy machine is slow, not broken. */
const PATIENCE = { timeout: 60_000 };

it.each([
  ['news came meanwhile', 'before', true, 6 * MINUTE],
  ['the line has died unnoticed', 'before', false, 6 * MINUTE],
  ['it has died within a minute', 'after', false, MINUTE],
  ['the platform is slow to tell', 'after', true, 6 * MINUTE],
])('brings the gift for a video once when %s', async (_, told, hearsNews, away) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGameIn({}, 'player', MovieGiftService);
  let watched = () => {};
  vi.spyOn(SDKManager, 'instance', 'get').mockReturnValue({
    showAd: (_gift: string, done: () => void) => (watched = done),
  });
  SDKManager.showAd({ id: VIDEO }, () => Facade.getService(MovieGiftService).receiveMovieGift(VIDEO, false));

  Facade.notify('ON_HIDE');
  vi.setSystemTime(Date.now() + away);
  if (hearsNews) {
    game.world.advance(away);
    game.world.step(() => game.player.push(1033, { todayRecharge: 0, totalRecharge: 0 }));
    await vi.waitUntil(() => !Service.isConnected(), PATIENCE);
  } else game.world.faults.silent = true;
  if (told === 'before') watched();
  Facade.notify('ON_SHOW');
  if (told === 'after') watched();
  clock.advance(1000);
  // By then the silence of a line counts.
  vi.setSystemTime(Date.now() + 6000);
  clock.advance(1000);
  game.world.faults.silent = false;

  await vi.waitUntil(() => {
    clock.advance(20);
    return GameData.profile.commonData.movieCount;
  }, PATIENCE);
  await game.settle();
  expect(GameData.profile.commonData.movieCount).toBe(1);
  expect(game.calls.filter(([, method]) => method === 'receiveMovieGift')).toHaveLength(1);
});
