import type { AreaRecords } from '@/model/service/common/profile/ProfileService';
import type { Check, Values } from './args';
import type { Connection } from './Connection';
import type { Player } from './Player';
import type { World } from './World';

export type Method = (player: Player, ...args: unknown[]) => void;

/**
 * What one feature adds to the server. Its file is named like the remote object whose methods it has: `mailRO.ts`, or
 * `itemRO.gear.ts` where several serve one object. All but the methods holds for the whole world.
 *
 * Whoever lets others add to his own rules declares a further table here, from his own file, as `Bag.ts` does.
 */
export interface Remote {
  /** What the client calls, by name. */
  methods?: Record<string, Method>;
  /** What a client may call before anybody has logged in: these know a connection, and no player yet. */
  entrance?: Record<string, (connection: Connection, ...args: unknown[]) => Promise<void> | void>;
  /** The world has just started. */
  start?(world: World): void;
  /** A player logs in: what has to be up to date before his profile is gathered. Nothing reaches his client yet. */
  arrive?(player: Player): void;
  /** What the role's own record carries for areas of the client's state, by their names: `{ questsData: … }`. */
  areas?(player: Player): AreaRecords;
  /** Pushes this part of the role while the profile loads. */
  enter?(player: Player): void;
  /** The player's connection has ended. */
  leave?(player: Player): void;
  /** Renews what a new day renews, for every player who is online, and for others when they come. */
  daily?(player: Player): void;
  /** Buttons of the operator's console that work on everybody who plays; `value` is what stands in its text field. */
  switches?: Record<string, (player: Player, value: string) => void>;
  /** Buttons that work once, on the world. */
  worldSwitches?: Record<string, (world: World, value: string) => void>;
}

export const remote = (parts: Remote): Remote => parts;

/** A method with arguments: each is checked before the method runs, and has its type there. */
export const takes =
  <Checks extends Check<any>[]>(checks: [...Checks], run: (player: Player, ...args: Values<Checks>) => void): Method =>
  (player, ...args) =>
    run(player, ...(checks.map((check, i) => check(args[i])) as Values<Checks>));
