import type { World } from '../world/game/World';

class Undone extends Error {}

/** Lets the server do something of which nothing stays. Gives what it has against that, or null. */
export function tryOut(world: World, act: () => void): unknown {
  try {
    world.step(() => {
      act();
      throw new Undone();
    });
  } catch (fault) {
    return fault instanceof Undone ? null : fault;
  }
}
