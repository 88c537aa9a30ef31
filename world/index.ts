import { Client } from './game/Client';
import { Clock } from './game/Clock';
import { LocalSocket } from './game/LocalSocket';
import { Memory, type Store } from './game/Memory';
import { Remotes } from './game/Remotes';
import type { Remote } from './game/remote';
import { type Versions, World } from './game/World';
import { remoteFiles } from './server';

/** What the features add. All worlds share it, but for those with features that a test has made up. */
const ownRemotes = new Remotes(remoteFiles);

/** A Wednesday at the server's noon. */
export const NOON = Date.UTC(2027, 0, 6, 4);

export interface WorldOptions {
  /** The time at which the world begins. Without one it is noon, so that a test finds the same day whenever it runs. */
  now?: number;
  /** The time goes on as the real one does. Else it stands still until `world.advance(ms)` moves it. */
  runs?: boolean;
  versions?: Versions;
  /** Without one, the world forgets everything when it ends. */
  store?: Store;
  /** Its records leave out what is 0, off or empty, as a server may. */
  terse?: boolean;
  /**
   * Who has played for long is met as on any evening: he has made his round of the day, and owns what he needs. Without it he
   * has plenty of everything and all that he may take still waits, so that any screen has something to show.
   */
  everyday?: boolean;
  /** Features that a test has made up, by the files that they would lie in: `{ 'inn/innRO.tea.ts': remote({ … }) }`. */
  more?: Record<string, Remote>;
}

/** A world in the same program, with ways into it that need no network. */
export interface LocalWorld extends World {
  /** Has the face of a WebSocket: for a client that makes its own messages. */
  socket(): LocalSocket;
  /** Somebody who has signed in and loaded his profile. */
  client(account?: string, sid?: string): Promise<Client>;
}

/**
 *     const world = await startWorld();
 *     const client = await world.client();
 *     await client.call('mailRO', 'readMail', 3);
 *     expect(client.last(1712)).toBe(3);
 */
export async function startWorld({
  now = NOON,
  runs = false,
  versions,
  store,
  terse = false,
  everyday = false,
  more,
}: WorldOptions = {}): Promise<LocalWorld> {
  const memory = new Memory(store);
  await memory.load();
  const remotes = more ? new Remotes({ ...remoteFiles, ...more }) : ownRemotes;
  const clock = new Clock(memory.saved.time ?? now, runs);
  // Whoever was moved into the future stays there until the real time has come after him.
  const startTime = Math.max(now, clock.now());
  const world = new World(clock, memory, remotes, versions ?? { game: '1.0.0', engine: '1.0.0' }, everyday, startTime);
  world.faults.terse = terse;
  const socket = () => new LocalSocket(world);
  const client = (account?: string, sid?: string) => new Client(world, socket()).login(account, sid);
  return Object.assign(world, { socket, client });
}
