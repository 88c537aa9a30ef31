import { expect, it, vi } from 'vitest';
import { clock, loader, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { doBusiness } from '../../../../../test/business';
import { innOf } from '../../../../../world/features/inn/inn';
import { mapFile } from '../../../../../world/features/pve/art/map';
import { playGame } from '../../../../../world/playGame';
import { WarriorService } from '../warrior/WarriorService';
import { InnService } from './InnService';

it('lets nobody in before the inn is open to a new player, and then seats guests at its two tables', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here.
  setFaultSink(() => {});
  const game = await playGame('new', InnService, WarriorService);
  const { innData } = GameData;
  loader.cacheRes(innData.scene!.getMapUrl(), mapFile(innData.scene!.getMapName()));
  const pass = (ms: number) => game.settle().then(() => clock.advance(ms));
  await doBusiness({ world: game.world, pass }, 20_000);
  expect(innOf(game.player).guests).toEqual([]);

  game.world.step(() => game.player.changeProfile({ level: 8 }));
  game.world.step(() => game.player.checkFeatures());
  await doBusiness({ world: game.world, pass }, 60_000, () => innData.openChairs.some(({ guest }) => guest));
  expect(innData.openChairs).toHaveLength(4);
  expect(innData.manager).not.toBeNull();
});
