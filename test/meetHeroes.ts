import type { Ctor, Service } from '@/core/mvc';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { pushWarrior, warriorOf } from '../world/features/warrior/warriors';
import { playGameIn } from '../world/playGame';

/** The heroes of a player of long standing, at a server that leaves out what is 0 or empty. */
export async function meetHeroes(...services: Ctor<Service>[]) {
  const game = await playGameIn({ terse: true }, 'player', FightService, ItemService, WarriorService, ...services);
  const { world, player, settle } = game;
  const onServer = async (change: () => void) => {
    await world.step(change);
    await settle();
  };
  return {
    ...game,
    change: (id: number, fields: object) =>
      onServer(() => {
        Object.assign(warriorOf(player, id), fields);
        pushWarrior(player, id);
      }),
    leave: (id: number, num: number) => onServer(() => player.bag.take([{ id, num: player.bag.count(id) - num }])),
  };
}
