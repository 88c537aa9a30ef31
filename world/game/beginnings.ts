import { dice } from '@/engine/time/sources';
import { copyAreas, type States } from './Memory';
import type { Player } from './Player';
import type { Remotes } from './Remotes';

interface Beginning {
  own: States;
  shared: States;
  dice: number;
}

/** By all that they came from. */
const beginnings = new WeakMap<Remotes, Map<string, Beginning>>();

/** The world's secret is another each time, and nothing comes from it. */
const withoutSecret = ({ secret, ...others }: States): States => others;

/**
 * The games of a test file begin again and again with the same role: the first one makes it, and the others get a copy. That
 * takes dice that can be put where they stood then, a time that stands still, and a world without others.
 */
export function beginOnce(player: Player, make: (player: Player) => void) {
  const { world, account, server, states } = player;
  const { clock, lines, memory, isEveryday, remotes } = world;
  const { shared, roles } = memory.saved;
  const ownDice = dice();
  if (!ownDice || clock.runs || Object.keys(roles).length > 1) return make(player);

  const key = JSON.stringify([account, server, clock.now(), isEveryday, ownDice.state, states, withoutSecret(shared)]);
  const known = beginnings.get(remotes) ?? new Map<string, Beginning>();
  beginnings.set(remotes, known);
  const beginning = known.get(key);
  if (beginning) {
    Object.assign(states, copyAreas(beginning.own));
    Object.assign(shared, copyAreas(beginning.shared));
    ownDice.state = beginning.dice;
    return;
  }
  const before = [clock.waiting, lines.length];
  make(player);
  // A copy would bring no timers with it, and tell of no fault.
  if (clock.waiting !== before[0] || lines.length !== before[1]) return;
  known.set(key, { own: copyAreas(states), shared: copyAreas(withoutSecret(shared)), dice: ownDice.state });
}
