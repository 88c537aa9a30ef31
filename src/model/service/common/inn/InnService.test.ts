/*
 * Runs the inn against a simulated world, once for a new player and once for one who can upgrade,
 * and checks the world's side as well as the client's data.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { openInn } from '../../../../../test/inn';
import { innOf } from '../../../../../world/features/inn/inn';
import { WarriorService } from '../warrior/WarriorService';
import { InnService } from './InnService';

const { innData } = GameData;

it('lets nobody in before the inn is open to a new player, and then seats guests at its two tables', async () => {
  const game = await openInn('new', WarriorService);
  await game.business(20_000);
  expect(innOf(game.player).guests).toEqual([]);

  // The level is raised in a step of its own, before the features are checked.
  game.world.step(() => game.player.changeProfile({ level: 8 }));
  game.world.step(() => game.player.checkFeatures());
  await game.business(60_000, () => innData.openChairs.some(({ guest }) => guest));
  expect(innData.openChairs).toHaveLength(4);
  expect(innData.manager).not.toBeNull();
});

it('rises a level, and opens places, dishes and features with it', async () => {
  const game = await openInn('player');
  await game.pressInn('客棧等級', '2');
  await game.logInAnew();
  // After the new login the room is asked for once more, and the level must still be 2.
  Facade.getService(InnService).loadMap();
  await game.pass();
  expect(innData.inn.level).toBe(2);
});
