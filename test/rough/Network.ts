import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Connection } from '../../world/game/Connection';
import type { Harm } from '../../world/game/Faults';
import type { Call } from '../../world/game/framing';
import type { World } from '../../world/game/World';
import { isLoading } from '../play';
import { tryOut } from '../tryOut';
import { changes, meansOf, priceOf, serverState } from './goods';
import type { Luck } from './Luck';
import type { Fault } from './steps';

/** Two ticks: half the work of a phone's frames, and short enough for every rule of the game. */
export const FRAME_MS = 80;
/** Where nothing is looked at, time passes in frames that leave most ticks out. */
const LONG_FRAME_MS = 1000;
/** Real time that a file or an answer may take. */
const PATIENCE_MS = 120_000;

/** A call as the server has seen it. */
export interface Heard {
  /** As in "mailRO.attach". */
  name: string;
  /** With its arguments. */
  text: string;
  args: unknown[];
  time: number;
  connection: Connection;
  /** The login had ended. Until then nobody hears an answer. */
  inPlay: boolean;
  harm?: Harm;
  isDone: boolean;
  price: Map<string, number>;
  /** Which goods it has changed. */
  changed: string[];
  /** When its answer reaches the client. */
  arrival: number;
}

/** What a run wants to know of the calls, and to do to them. */
export interface CallListener {
  harmFor(name: string): Harm | undefined;
  onCall(call: Heard): void;
}

/** Lets all promises run. Unlike a timer it doesn't wait for milliseconds. */
function breathe(): Promise<unknown> {
  return new Promise((done) => {
    channel.port1.onmessage = done;
    channel.port2.postMessage(0);
  });
}
const channel = new MessageChannel();

/** The time that client and world share, and the bad line between them. */
export class Network {
  readonly calls: Heard[] = [];
  /** ms that have passed for the phone. A sample may move the world's time besides. */
  passed = 0;
  /** Since then the line may have held an answer back. */
  lastTrouble = 0;
  /** It stands, and carries nothing. The next connection is sound again. */
  private silenced: Connection | null = null;

  constructor(
    private readonly world: World,
    private readonly listener: CallListener,
  ) {
    world.watchers.add((call, connection) => this.watch(call, connection));
  }

  get now(): number {
    return this.world.clock.now();
  }

  get connection(): Connection | undefined {
    return [...this.world.connections].at(-1);
  }

  /** The player is logged in, and nothing holds messages up. */
  get isSound(): boolean {
    const { connection, world } = this;
    const isInPlay = Service.isConnected() && GameData.inited && !GameData.reconnect && !!connection?.inPlay;
    return isInPlay && !this.silenced && connection!.arrival <= this.now + world.faults.delay;
  }

  /** What the server has done since the login without the client's hearing of it. */
  get unheard(): Heard[] {
    return this.calls.filter((call) => call.harm === 'loseAnswer' && call.connection === this.connection);
  }

  /** Whether the server would do it once more, and the player had anything of it. Nothing of the trial stays. */
  wouldTake({ name, args }: Heard): boolean {
    const [object, method] = name.split('.');
    const run = this.world.remotes.callsOf(object, 'methods').get(method);
    const player = this.connection?.player;
    if (!run || !player) return false;
    const before = JSON.stringify(player.states);
    let isChanged = false;
    tryOut(this.world, () => {
      run(player, ...args);
      isChanged = JSON.stringify(player.states) !== before;
    });
    return isChanged;
  }

  async pass(ms: number, frame = FRAME_MS): Promise<void> {
    await this.flush();
    for (; ms > 0; ms -= frame) {
      this.advance(Math.min(ms, frame));
      clock.step(Math.min(ms, frame));
      await this.flush();
    }
  }

  skip(ms: number): Promise<void> {
    return this.pass(ms, LONG_FRAME_MS);
  }

  /** Answers that come from now on are held up for so long. */
  stall(ms: number): void {
    const { faults } = this.world;
    faults.stalledUntil = Math.max(faults.stalledUntil, this.now + ms);
  }

  async strike(fault: Fault, luck: Luck): Promise<void> {
    const { world } = this;
    // What goes out when the phone wakes up comes after the trouble.
    this.lastTrouble = this.now;
    if (fault === 'cut') this.connection?.cut();
    else if (fault === 'silence') this.silence();
    else if (fault === 'stall') this.stall(luck.pick([1000, 4000, 9000]));
    else if (fault === 'restart') await world.restart(luck.pick([0, 0, 3000, 14_000]));
    else if (fault === 'pause') await this.sleep(luck.pick([3000, 40_000, 900_000]), luck);
    else await this.sleep(Math.max(0, world.clock.untilMidnight() + luck.pick([-1500, 5000])), luck);
  }

  private advance(ms: number): void {
    this.passed += ms;
    this.world.clock.advance(ms);
  }

  private silence(): void {
    this.silenced = this.connection ?? null;
    this.world.faults.silent = !!this.silenced;
  }

  /** The phone sleeps: the world goes on, the game's frames don't. Some connections don't outlive it. */
  private async sleep(ms: number, luck: Luck): Promise<void> {
    if (luck.next() < 0.3) this.silence();
    Facade.notify('ON_HIDE');
    this.advance(ms);
    await this.flush();
    Facade.notify('ON_SHOW');
    await this.flush();
    clock.step(ms);
  }

  /** Until all that is due has been sent, answered and loaded. No time passes for the game meanwhile. */
  private async flush(): Promise<void> {
    const end = performance.now() + PATIENCE_MS;
    if (this.silenced && !this.silenced.open) {
      this.silenced = null;
      this.world.faults.silent = false;
      this.lastTrouble = this.now;
    }
    await breathe();
    while (isLoading() || this.world.isBusy) {
      if (performance.now() > end) throw new Error('loading or talking never ends');
      await new Promise((done) => setTimeout(done, 1));
    }
  }

  private watch({ object, method, args }: Call, connection: Connection) {
    const name = `${object}.${method}`;
    const { player, inPlay } = connection;
    const harm = this.listener.harmFor(name);
    if (harm) this.world.faults.aim(harm, method);
    const [before, state] = player ? [meansOf(player), serverState(player)] : [];
    return (isDone: boolean) => {
      const call: Heard = {
        name,
        args,
        text: player ? `${name} ${JSON.stringify(args)}` : name,
        time: this.now,
        connection,
        inPlay,
        harm,
        isDone,
        price: before ? priceOf(before, meansOf(player!)) : new Map(),
        changed: state ? changes(state, serverState(player!)) : [],
        arrival: connection.open ? connection.arrival : Number.POSITIVE_INFINITY,
      };
      this.listener.onCall(call);
      this.calls.push(call);
    };
  }
}
