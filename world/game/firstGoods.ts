import { COPPER, CURRENCIES, JADE, PROPS } from '@/conf/goods';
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

/** What he owns of that in an everyday world: enough to go on with some things. He earns or buys the rest. */
const PURSE: Record<number, number> = {
  [JADE]: 1_000_000,
  [COPPER]: 1_000_000,
  // Activity for the day's last award, which he has taken.
  10100032: 150,
  // Bait and arrows.
  10300019: 50,
  10300023: 50,
  // For a few summons, and treats for his friends.
  32400002: 20,
  34700001: 50,
  34700002: 50,
};

/** These only count how far he has come, as a guest of honour and in the goals of the seven and the five days. */
const COUNTS = [10100031, 10100034, 10100171];

/** How many of each item a role has been given to begin with, and what has run once. */
const givenOf = area('given', () => ({ goods: {} as Record<number, number>, once: [] as string[] }));

function plentyOf({ bag, world: { remotes } }: Player, id: number, category: number): number {
  const plenty = bag.isValue(id) ? 0 : PLENTY[row('itemCategory', category)?.packIndex ?? 0];
  return remotes.find('playerOwns', id) ?? plenty ?? 0;
}

function firstCount(player: Player, id: number, category: number): number {
  const { practised, world } = player;
  if (!practised) return world.remotes.find('newOwns', id) ?? 0;
  return world.isEveryday ? (PURSE[id] ?? 0) : plentyOf(player, id, category);
}

/** What the day has brought him is spent, but for the jade and what can't be. */
export function spendGains({ bag }: Player) {
  const goods = bag.items.filter(
    ({ packIndex, templateId }) => packIndex in PLENTY && ![JADE, ...COUNTS].includes(templateId),
  );
  for (const { id, templateId, num } of goods) {
    const rest = num - (PURSE[templateId] ?? 0);
    if (rest > 0) bag.takeItems([{ id, num: rest }]);
  }
}

/** Plenty of everything, whatever he has spent. */
export function fillBags(player: Player) {
  const { bag } = player;
  const missing = rowsOf('item').map(({ id, category = 0 }) => ({
    id,
    num: plentyOf(player, id, category) - bag.count(id),
  }));
  bag.give(
    missing.filter(({ num }) => num > 0),
    true,
  );
}

/** Gives a role what it begins with and hasn't had yet: a new one everything, a saved one what has come since. */
export function giveFirstThings(player: Player) {
  const { world, bag } = player;
  world.step(() => {
    bag.renew();
    const { goods } = givenOf(player);
    const missing = rowsOf('item')
      .map(({ id, category = 0 }) => ({ id, num: firstCount(player, id, category) - (goods[id] ?? 0) }))
      .filter(({ num }) => num > 0);
    bag.give(missing, true);
    for (const { id, num } of missing) goods[id] = (goods[id] ?? 0) + num;
  });
  const ran: string[] = [];
  world.forEachRemote(({ once = {} }) => {
    for (const [name, run] of Object.entries(once)) {
      if (givenOf(player).once.includes(name)) continue;
      world.step(() => run(player));
      ran.push(name);
    }
  });
  // Noted together: each step that opens the list copies it, with all first goods.
  if (ran.length) world.step(() => givenOf(player).once.push(...ran));
}
