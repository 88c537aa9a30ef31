import { DAY } from '@/utils/spans';
import { accountOf } from '../operator/accounts';
import { Operator } from '../operator/Operator';
import { beginOnce } from './beginnings';
import type { Clock } from './Clock';
import { Connection, type Wire } from './Connection';
import { Faults } from './Faults';
import { giveFirstThings } from './firstGoods';
import type { Call, Message } from './framing';
import { globalInfoOf } from './globalInfo';
import type { Memory } from './Memory';
import { Player } from './Player';
import type { Remotes } from './Remotes';
import type { Remote } from './remote';

/** Changes that follow each other quickly are saved once. */
const SAVE_DELAY = 300;
/** Lines of the log that the operator's console can still show. */
const LOG_LENGTH = 500;
/** The longest standstill that is lived through step by step. What lies before that is a leap: its letters would have expired. */
const LIVED_THROUGH = 30 * DAY;

export interface Versions {
  /** The game version that the server runs; a client with another one has to switch. */
  game: string;
  /** The engine script's. */
  engine: string;
}

/** Hears of a call before it runs. What it gives back hears afterwards whether the server has done it. */
export type Watcher = (call: Call, connection: Connection) => ((isDone: boolean) => void) | undefined;

interface Post {
  connection: Connection;
  messages: Message[];
  list: boolean;
}

/** The game server: everybody who plays, everything that is saved, and the time. */
export class World {
  readonly connections = new Set<Connection>();
  readonly faults = new Faults();
  readonly operator = new Operator(this);
  readonly lines: string[] = [];
  /** Hear of every new line. */
  readonly listeners = new Set<(line: string) => void>();
  readonly watchers = new Set<Watcher>();

  private readonly players = new Map<string, Player>();
  private posts: Post[] | null = null;
  private saving: ReturnType<typeof setTimeout> | undefined;
  private closedUntil = 0;
  private working = 0;
  /** What waits for the end of the leap in time that is under way. */
  private landing: (() => void)[] | null = null;

  constructor(
    readonly clock: Clock,
    readonly memory: Memory,
    readonly remotes: Remotes,
    readonly versions: Versions,
    /** Who has played for long plays every day, and owns what he needs. Else he has plenty, and all that he may take waits. */
    readonly isEveryday: boolean,
    /** The present. The clock still stands where the last run has ended: all that was due since then happens first. */
    readonly startTime: number,
  ) {
    this.everyDay(0, () => {
      for (const player of this.online) player.checkDay();
    });
    this.forEachRemote((remote) => remote.start?.(this));
    // The last run may have ended without a goodbye to them.
    for (const key of memory.saved.online ?? []) this.role(key).leave();
    this.advance(Math.max(0, startTime - LIVED_THROUGH - clock.now()));
    clock.advance(Math.max(0, startTime - clock.now()));
  }

  /** Answers a new socket, unless the server is just restarting. Some servers run a version of their own. */
  accept(wire: Wire, address = '127.0.0.1', version?: string): Connection | null {
    if (this.clock.now() < this.closedUntil) {
      wire.close();
      return null;
    }
    const connection = new Connection(this, wire, address, version);
    this.connections.add(connection);
    return connection;
  }

  /** The role of an account on one server; it is made on the first visit. */
  player(account: string, server: string): Player {
    const key = `${account}@${server}`;
    const known = this.players.get(key);
    if (known) return known;
    const player = new Player(this, account, server, accountOf(account).practised ?? false);
    this.players.set(key, player);
    beginOnce(player, giveFirstThings);
    return player;
  }

  /** Every role that has a name, online or not. */
  get roles(): Player[] {
    const named = Object.entries(this.memory.saved.roles).filter(([, { profile }]) => profile?.name);
    return named.map(([key]) => this.role(key));
  }

  /** These, and those who play without a name yet. */
  get everybody(): Player[] {
    return [...new Set([...this.roles, ...this.online])];
  }

  hasRole(account: string, server: string): boolean {
    return Object.hasOwn(this.memory.saved.roles, `${account}@${server}`);
  }

  /** Whether a role of any server bears that name. */
  hasName(name: string): boolean {
    return Object.values(this.memory.saved.roles).some(({ profile }) => profile?.name === name);
  }

  /** 1 on the server's first day. */
  get openDay(): number {
    return Math.floor((this.clock.now() - this.clock.dayStart(globalInfoOf(this).openTime)) / DAY) + 1;
  }

  /** Asks every area of the game to do its part; one that fails doesn't keep the others from it. */
  forEachRemote(run: (remote: Remote, file: string) => void) {
    for (const { file, remote } of this.remotes.files) {
      try {
        run(remote, file);
      } catch (fault) {
        this.log(`${file} failed: ${(fault as Error).stack ?? fault}`);
      }
    }
  }

  get online(): Player[] {
    return [...this.connections].flatMap(({ player }) => player ?? []);
  }

  /**
   * Runs something that changes the game. Its messages go out when it has ended; when it fails, nothing has changed and
   * nothing is sent. Calls, timers and switches are steps of their own.
   */
  step<T>(run: () => T): T {
    if (this.posts) return run();
    const posts: Post[] = [];
    this.posts = posts;
    this.memory.beginStep();
    try {
      const result = run();
      if (this.memory.endStep()) this.saveSoon();
      this.posts = null;
      for (const { connection, messages, list } of posts) connection.deliver(messages, list);
      return result;
    } catch (fault) {
      this.memory.undoStep();
      this.posts = null;
      throw fault;
    }
  }

  /** Runs a step once the time has passed; what it returns takes that back. */
  after(ms: number, run: () => void): () => void {
    return this.clock.after(ms, () => {
      try {
        this.step(run);
      } catch (fault) {
        this.log(`a timer failed: ${(fault as Error).stack ?? fault}`);
      }
    });
  }

  /** Runs a step each day at that time of it, such as `20 * HOUR`; after a standstill, once for each day that it has lasted. */
  everyDay(time: number, run: () => void) {
    const wait = (this.clock.dayStart() + time + DAY - this.clock.now()) % DAY;
    this.after(wait || DAY, () => {
      this.everyDay(time, run);
      run();
    });
  }

  post(connection: Connection, messages: Message[], list: boolean) {
    if (this.posts) this.posts.push({ connection, messages, list });
    else connection.deliver(messages, list);
  }

  /** Something was asked whose answer isn't ready: seals take real time, also where the world's own stands still. */
  get isBusy(): boolean {
    return this.working > 0;
  }

  busyWith<T>(work: Promise<T>): Promise<T> {
    this.working++;
    return work.finally(() => this.working--);
  }

  log(line: string) {
    this.lines.push(line);
    if (this.lines.length > LOG_LENGTH) this.lines.shift();
    for (const listen of this.listeners) listen(line);
  }

  /** Moves the server's time forward, as if everybody had waited. The clients have it before all that follows from it. */
  advance(ms: number) {
    for (const connection of this.connections) connection.sendTime(this.clock.now() + ms);
    const landing: (() => void)[] = [];
    this.landing = landing;
    try {
      this.clock.advance(ms);
    } finally {
      this.landing = null;
    }
    for (const run of landing) run();
  }

  /** Runs now; during a leap in time when that has ended. For what only needs the outcome. */
  afterLeap(run: () => void) {
    if (this.landing) this.landing.push(run);
    else run();
  }

  /** Closes every connection and takes no new one for a while. The players stay as they were saved. */
  async restart(ms = 0) {
    for (const connection of [...this.connections]) connection.closeSoon();
    this.players.clear();
    this.closedUntil = this.clock.now() + ms;
    await this.save();
  }

  async stop() {
    this.closedUntil = Number.POSITIVE_INFINITY;
    for (const connection of [...this.connections]) connection.cut();
    const saved = this.save();
    this.clock.stop();
    await saved;
  }

  /** By the key under which it is saved. */
  private role(key: string): Player {
    const at = key.lastIndexOf('@');
    return this.player(key.slice(0, at), key.slice(at + 1));
  }

  private saveSoon() {
    this.saving ??= setTimeout(() => {
      this.save().catch((fault) => this.log(`the world could not be saved: ${fault}`));
    }, SAVE_DELAY);
  }

  private save(): Promise<void> {
    // What was due before the present would never come once that is saved.
    this.clock.catchUp();
    clearTimeout(this.saving);
    this.saving = undefined;
    const { saved } = this.memory;
    saved.time = this.clock.now();
    saved.online = this.online.map(({ account, server }) => `${account}@${server}`);
    return this.memory.write();
  }
}
