import { CURRENCIES, PROPS } from '@/conf/goods';
import { row, rowsOf } from '../sheets';
import { area } from './area';
import type { Player } from './Player';

declare module './remote' {
  interface Remote {
    /** How many of each item a new role owns at first. */
    newOwns?: Record<number, number>;
    /** The same for one who has played for long, where `PLENTY` doesn't suit. 0 keeps it from him. */
    playerOwns?: Record<number, number>;
    /** What else a role begins with. Each runs once in its life, after it has got its goods; the name tells which have. */
    once?: Record<string, (player: Player) => void>;
  }
}

/** Who has played for long has so much of everything in these packs, so that any screen can be tried. */
const PLENTY: Record<number, number> = { [CURRENCIES]: 1_000_000, [PROPS]: 50 };

/** How many of each item a role has been given to begin with, and what has run once. */
const givenOf = area('given', () => ({ goods: {} as Record<number, number>, once: [] as string[] }));

function firstCount({ practised, bag, world: { remotes } }: Player, id: number, category: number): number {
  if (!practised) return remotes.find('newOwns', id) ?? 0;
  const plenty = bag.isValue(id) ? 0 : PLENTY[row('itemCategory', category)?.packIndex ?? 0];
  return remotes.find('playerOwns', id) ?? plenty ?? 0;
}

/** Gives a role what it begins with and hasn't had yet: a new one everything, a saved one what has come since. */
export function giveFirstThings(player: Player) {
  const { world, bag } = player;
  world.step(() => {
    bag.renew();
    const { goods } = givenOf(player);
    for (const { id = 0, category = 0 } of rowsOf('item')) {
      const num = firstCount(player, id, category) - (goods[id] ?? 0);
      if (num <= 0) continue;
      bag.give([{ id, num }], true);
      goods[id] = (goods[id] ?? 0) + num;
    }
  });
  world.forEachRemote(({ once = {} }) => {
    for (const [name, run] of Object.entries(once)) {
      if (givenOf(player).once.includes(name)) continue;
      world.step(() => {
        run(player);
        givenOf(player).once.push(name);
      });
    }
  });
}
