import type { Player } from './Player';
import type { World } from './World';

/**
 * What each player has of one part of the game, saved with his role.
 *
 *     const letters = area('mail', () => ({ list: [] as Letter[], nextId: 1 }));
 *     letters(player).list.push(letter);
 *
 * `begin` makes it for a new role, and gives an older role the fields that it lacks. Ask for the area anew in every
 * call instead of keeping it: a refused call takes back what was changed in areas that it had asked for.
 */
export const area =
  <T extends object>(name: string, begin: (player: Player) => T) =>
  (player: Player): T =>
    player.world.memory.open(player.states, name, () => begin(player));

/** The same for what all players share. */
export const shared =
  <T extends object>(name: string, begin: (world: World) => T) =>
  (world: World): T =>
    world.memory.open(world.memory.saved.shared, name, () => begin(world));

/** The same for what hangs on timers, which end with the server: it isn't saved. */
export const passing =
  <T extends object>(name: string, begin: (world: World) => T) =>
  (world: World): T =>
    world.memory.open(world.memory.passing, name, () => begin(world));
