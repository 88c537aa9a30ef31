// Nobody has to log in anew for a day, a week or a month to begin.
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { clock, loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { mapFile } from '../world/features/pve/art/map';
import { playGameIn } from '../world/playGame';
import { differences, values } from './state';

/** The noon of a Sunday, with which a month ends, too. */
const LAST_NOON = Date.UTC(2027, 0, 31, 4);
const SECOND = 1000;

/** What a day has nothing to do with, or what is renewed where it is used. */
const TIMELESS = [
  // Who walks about in the inn and in the scene.
  /^innData\.(?!inn\.)|^pveData\.(currScene|shineMap)/,
  // Lists that a screen asks for when it opens.
  /Swop\.helps|challengeMemberList/,
  // They bear the day on which they were counted.
  /\.(giftList|limitGiftList)\.\d+\.bought$|[oO]nlineTime$/,
  // Records that were dealt out, and flags that count only in some stages.
  /^contestData\.exchangeList|^promptFlag|statusChanged$/,
];
const isMoment = (value: unknown) => typeof value === 'number' && value > LAST_NOON / 2;

it('leaves a player who stays over midnight where a new login would', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const { world, player, ...game } = await playGameIn(
    { now: LAST_NOON, terse: true },
    'player',
    ...Object.values(services),
  );
  // All that a few small numbers can ask for, he has done today.
  const methods = world.remotes.all('methods').flatMap((table) => Object.values(table));
  for (let id = 1; id <= 6; id++) {
    for (const run of methods) {
      try {
        world.step(() => run(player, id, 1, 1, 1));
      } catch {
        // This he couldn't.
      }
    }
  }
  // What begins tomorrow begins as for anybody.
  Object.assign(player, { practised: false });
  await game.logInAnew();
  // The inn keeps its time when its room is there.
  const { scene } = GameData.innData;
  loader.cacheRes(scene!.getMapUrl(), mapFile(scene!.getMapName()));
  Facade.getService(services.InnService).loadMap();

  for (const ms of [world.clock.untilMidnight() - SECOND, 2 * SECOND]) {
    world.advance(ms);
    await game.settle();
    clock.advance(SECOND);
    await game.settle();
  }
  const kept = values();
  await game.logInAnew();
  const isOfTime = ([way, ...both]: [string, unknown, unknown]) =>
    !both.some(isMoment) && !TIMELESS.some((ways) => ways.test(way));
  expect(differences(kept, values()).filter(isOfTime)).toEqual([]);
});
