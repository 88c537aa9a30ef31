import { dice } from '@/engine/time/sources';
import { copyAreas, copyOf, type States } from './Memory';
import type { Player } from './Player';
import type { Remotes } from './Remotes';

interface Beginning {
  own: States;
  shared: States;
  dice: number;
  reminders: { name: string; moment: number; run: (player: Player) => void }[];
  told: unknown;
}

/** By all that they came from. */
const beginnings = new WeakMap<Remotes, Map<string, Beginning>>();

/** The world's secret is another each time, and nothing comes from it. */
const withoutSecret = ({ secret, ...others }: States): States => others;

/**
 * The games of a test file begin again and again with the same role: the first one makes it and gathers its profile, and the
 * others get a copy. That takes dice that can be put where they stood then, a time that stands still, a world without others,
 * and a role that has never left. What `make` tells is plain, and nobody changes it.
 */
export function beginOnce<Told>(player: Player, make: (player: Player) => Told): Told {
  const { world, account, server, states, reminders } = player;
  const { clock, lines, memory, isEveryday, faults, remotes } = world;
  const { shared, roles } = memory.saved;
  const ownDice = dice();
  if (!ownDice || clock.runs || Object.keys(roles).length > 1 || states.profile?.logoutTime) return make(player);

  const from = [
    make.name,
    account,
    server,
    clock.now(),
    isEveryday,
    faults,
    ownDice.state,
    states,
    withoutSecret(shared),
  ];
  const key = JSON.stringify(from);
  const known = beginnings.get(remotes) ?? new Map<string, Beginning>();
  beginnings.set(remotes, known);
  const beginning = known.get(key);
  if (beginning) {
    Object.assign(states, copyAreas(beginning.own));
    Object.assign(shared, copyAreas(beginning.shared));
    ownDice.state = beginning.dice;
    for (const { name, moment, run } of beginning.reminders) player.remind(name, [moment], run);
    return beginning.told as Told;
  }
  const others = () => clock.waiting - reminders.size;
  const before = [others(), lines.length];
  const told = make(player);
  // A copy would bring no other timers with it, and tell of no fault.
  if (others() !== before[0] || lines.length !== before[1]) return told;
  const made: Beginning = {
    own: copyAreas(states),
    shared: copyAreas(withoutSecret(shared)),
    dice: ownDice.state,
    reminders: Array.from(reminders, ([name, { moment, run }]) => ({ name, moment, run })),
    told: copyOf(told),
  };
  known.set(key, made);
  // All games tell the same list, which is packed only once.
  return made.told as Told;
}
