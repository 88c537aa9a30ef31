import { clock } from '../time/Clock';
import { type HeldFile, loader } from './Loader';

const SWEPT_EVERY_MS = 1000;

/** Pictures that no pool knows of go when they haven't been drawn for so long. */
const UNUSED_MS = 60_000;

/** After a large screen they go sooner, unless all together take less than this: then coming back to it costs nothing. */
const CLOSED_MS = 5000;
const LITTLE = 64e6;

/** All pictures together, decoded and on the card. A phone with 2 GB ends a game in the background that takes much more. */
const BUDGET = 130e6;
/** What has just come waits for the screen that asked for it. */
const FRESH_MS = 3000;

/** Who uses each file. One table for all pools, so that none frees what another still uses. */
const users = new Map<string, Set<object>>();

/** Files that a screen has waited for, and the next one would wait for again. */
const awaited = new Set<string>();

/** Pictures that belong to the screens that show them: with the last of these its memory comes back. */
export class AssetsPool {
  /** Nothing is given back until all pictures take so much. For runs that draw little: they would load each again and again. */
  static room = 0;

  /** Notes that the owner uses the texture from now on, loaded or not. Without an owner it stays until `clear`. */
  putItem(url: string, owner: object = this): void {
    const file = loader.fileOf(url);
    const known = users.get(file);
    if (known) known.add(owner);
    else users.set(file, new Set([owner]));
  }

  /** As `putItem`, for what its owner waits for: the last one leaves it behind as nobody's. */
  hold(url: string, owner: object): void {
    this.putItem(url, owner);
    awaited.add(loader.fileOf(url));
  }

  /** Gives back what was put without an owner. */
  clear(): void {
    for (const owners of users.values()) owners.delete(this);
    sweep();
  }

  /** A large screen has closed. Soon what only it has shown gives its memory back. */
  static afterScreen(): void {
    clock.once(game, CLOSED_MS, null, tidy, [clock.now]);
  }
}

const game = { destroyed: false };

function sweep(): void {
  if (hasRoom()) return;
  for (const file of users.keys()) release(file);
  freeUnused(clock.now - UNUSED_MS);
}

function tidy(closedAt: number): void {
  if (!hasRoom() && bytesOf(loader.held) > LITTLE) freeUnused(closedAt);
}

/** Frees what nobody owns and nobody has seen since then. */
function freeUnused(since: number): void {
  for (const { file, usedAt } of loader.held) if (usedAt <= since && !users.has(file)) loader.clearRes(file);
}

/** Frees the file if all its owners are gone. One that is still loading is freed when it arrives. */
function release(file: string): void {
  const owners = users.get(file);
  if (!owners) return;
  for (const owner of owners) if ((owner as { destroyed?: boolean }).destroyed) owners.delete(owner);
  // It may also be drawn by someone who never told the pool.
  if (owners.size || loader.isLoading(file) || loader.isShown(file)) return;
  users.delete(file);
  if (!awaited.delete(file)) loader.clearRes(file);
}

const bytesOf = (files: HeldFile[]) => files.reduce((sum, { bytes }) => sum + bytes, 0);
const hasRoom = () => AssetsPool.room > 0 && bytesOf(loader.held) < AssetsPool.room;

/**
 * Frees what was used least, until all keep to their budget. Clips go first, since a figure stands still until it has the
 * next one; then what belongs to nobody. A screen that is covered keeps its own as long as it can.
 */
function keepBudget(): void {
  const { held } = loader;
  let bytes = bytesOf(held);
  if (bytes <= BUDGET) return;
  const rank = ({ file, isIdleClip }: HeldFile) => (isIdleClip ? 0 : users.has(file) ? 2 : 1);
  for (const one of held.filter(({ usedAt }) => clock.now - usedAt > FRESH_MS).sort((a, b) => rank(a) - rank(b))) {
    loader.clearRes(one.file);
    bytes -= one.bytes;
    if (bytes <= BUDGET) return;
  }
}

loader.onArrival = (file) => {
  if (hasRoom()) return;
  release(file);
  keepBudget();
};
clock.loop(game, SWEPT_EVERY_MS, null, sweep);
