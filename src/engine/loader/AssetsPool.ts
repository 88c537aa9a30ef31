import { clock } from '../time/Clock';
import { loader } from './Loader';

const SWEPT_EVERY_MS = 1000;

/** Pictures that no pool knows of go when they haven't been drawn for so long. */
const UNUSED_MS = 60_000;

/** Who uses each file. One table for all pools, so that none frees what another still uses. */
const users = new Map<string, Set<object>>();

/** Pictures that belong to the screens that show them: with the last of these its memory comes back. */
export class AssetsPool {
  /** Nothing is given back. For runs that draw nothing: they would load each picture again and again. */
  static keepsAll = false;

  /** Notes that the owner uses the texture from now on, loaded or not. Without an owner it stays until `clear`. */
  putItem(url: string, owner: object = this): void {
    const file = loader.fileOf(url);
    const known = users.get(file);
    if (known) known.add(owner);
    else users.set(file, new Set([owner]));
  }

  /** Gives back what was put without an owner. */
  clear(): void {
    for (const owners of users.values()) owners.delete(this);
    sweep();
  }
}

function sweep(): void {
  if (AssetsPool.keepsAll) return;
  for (const file of users.keys()) release(file);
  for (const file of loader.unused(UNUSED_MS)) if (!users.has(file)) loader.clearRes(file);
}

/** Frees the file if all its owners are gone. One that is still loading is freed when it arrives. */
function release(file: string): void {
  const owners = users.get(file);
  if (!owners || AssetsPool.keepsAll) return;
  for (const owner of owners) if ((owner as { destroyed?: boolean }).destroyed) owners.delete(owner);
  // It may also be drawn by someone who never told the pool.
  if (owners.size || loader.isLoading(file) || loader.isShown(file)) return;
  users.delete(file);
  loader.clearRes(file);
}

loader.onArrival = release;
clock.loop({ destroyed: false }, SWEPT_EVERY_MS, null, sweep);
