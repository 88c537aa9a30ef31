import type { Ctor, Service } from '@/core/mvc';
import type { WarriorLotteryResultContext } from '@/model/meta/summon/WarriorLotteryResultContext';
import { ActivityService } from '@/model/service/activity/ActivityService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { playGameIn } from '../world/playGame';

/** The pools, at a server that leaves out what is 0 or empty. */
export async function openSummon(...services: Ctor<Service>[]) {
  const needed = [ActivityService, ItemService, WarriorService, WarriorLotteryService];
  const game = await playGameIn({ terse: true }, 'player', ...needed, ...services);
  const { player } = game;
  const change = async (step: () => unknown) => {
    game.world.step(step);
    await game.settle();
  };
  return {
    ...game,
    change,
    leave: (id: number, num: number) => change(() => player.bag.take([{ id, num: player.bag.count(id) - num }])),
    result: () =>
      game.opened.findLast(([name]) => name === 'WarriorLotteryResultCmd')?.[1] as WarriorLotteryResultContext,
  };
}
