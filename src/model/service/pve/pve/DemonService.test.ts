import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../../world/playGame';
import { DemonService } from './DemonService';

it('goes on with the forced attack for which the player has bought one', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ItemService, FightService, DemonService);
  await game.settle();
  const start = vi.spyOn(Facade.getService(FightService), 'startFight').mockImplementation(() => {});
  const service = Facade.getService(DemonService);
  const cd = GameData.profile.getCd(2092);
  game.world.step(() => game.player.counter(2092).spend(2));
  await game.settle();
  service.forceAttack(3);
  expect([start.mock.calls.length, GameData.demonData.forceTemplateId]).toEqual([0, 3]);
  service.buyCdCountConfirm(cd, 1);
  await game.settle();
  expect(start.mock.calls.map(([{ type }]) => type)).toEqual([18]);
  expect(GameData.demonData.forceTemplateId).toBe(0);
});
