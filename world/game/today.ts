import { area } from './area';
import { spendGains } from './firstGoods';
import type { Player } from './Player';
import { Refusal } from './Refusal';

/** A call of this remote object, by its method's name, or whatever else a day changes. */
export type Errand = [method: string, ...args: unknown[]] | ((player: Player) => void);

declare module './remote' {
  interface Remote {
    /**
     * What somebody who plays every day has seen to before he is met: gifts and awards are taken, and much is played as often
     * as it may be. So a red dot leads him to something. What is refused had nothing for him.
     */
    today?: Errand[];
  }
}

const ROUNDS = 3;

/** Whether he has seen to all of it. Of older roles nobody has noted that: they have once they have had a day. */
const roundOf = area('round', ({ states }) => ({ isMade: Object.hasOwn(states, 'days') }));

/** The same call for each of these ids, or rows. */
export const each = (method: string, list: readonly (number | undefined | { id?: number })[]): Errand[] =>
  list.map((one) => [method, typeof one === 'object' ? one.id : one]);

/** He has played it as often as he may, by its counters. */
export const played =
  (...counters: number[]): Errand =>
  (player) => {
    for (const counter of counters.map((id) => player.counter(id))) counter.spend(counter.left);
  };

/** Sees to all of it before the first login. From then on his day is his own. */
export function liveToday(player: Player) {
  const { world, practised } = player;
  if (!practised || roundOf(player).isMade) return;
  world.step(() => {
    player.checkDay();
    player.checkFeatures();
    world.forEachRemote((remote) => remote.arrive?.(player));
  });
  // In rounds, since some wait for what others bring.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { object, remote } of world.remotes.files)
      for (const errand of remote.today ?? []) run(player, object, errand);
  }
  world.step(() => {
    spendGains(player);
    roundOf(player).isMade = true;
  });
}

function run(player: Player, object: string, errand: Errand) {
  const { remotes } = player.world;
  try {
    player.world.step(() => {
      if (typeof errand === 'function') return errand(player);
      const [method, ...args] = errand;
      remotes.callsOf(object, 'methods').get(method)!(player, ...args);
    });
  } catch (fault) {
    if (!(fault instanceof Refusal)) throw fault;
  }
}
