import type { Player } from './Player';
import type { Goods } from './sheet';
import type { World } from './World';

/** What players do that other features may count. Whoever has a further deed declares it here, from his own file. */
export interface Deeds {
  /** One payment, in NT$. */
  paid(player: Player, money: number): void;
  spent(player: Player, goods: Goods): void;
  /** Something has come that lay in no pile yet; what comes together is one find. */
  found(player: Player): void;
  opened(player: Player, featureIds: number[]): void;
  renamed(player: Player): void;
  /** Anything that a quest could ask for. */
  progress(player: Player, needType: string, target: number): void;
}

declare module './remote' {
  interface Remote {
    /** Hear what players do. */
    deeds?: Partial<Deeds>;
    /** The same for listeners that come and go. */
    listeners?(world: World, deed: keyof Deeds): Partial<Deeds>[];
  }
}

/** Tells everybody who listens, within the step that runs: `did('paid', player, 30)`. */
export function did<Name extends keyof Deeds>(name: Name, ...deed: Parameters<Deeds[Name]>) {
  const { world } = deed[0];
  const passing = world.remotes.all('listeners').flatMap((listeners) => listeners(world, name));
  for (const listener of [...world.remotes.all('deeds'), ...passing]) {
    (listener[name] as ((...told: typeof deed) => void) | undefined)?.(...deed);
  }
}
