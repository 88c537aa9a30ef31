import { chance } from '@/engine/time/sources';
import { BadArgument } from './args';
import { reportBadCall } from './badCalls';
import type { Aim } from './Faults';
import { type Call, decodeCall, encode, encodeList, type Frame, type Message, shortenAll } from './framing';
import type { Player } from './Player';
import type { Answer } from './protocol';
import { Refusal } from './Refusal';
import type { World } from './World';

/** The far end of a client's socket. */
export interface Wire {
  send(frame: Frame): void;
  close(): void;
}

const KEY = 1;
const HANDSHAKE = 2;
const TIME = 3;
const HEARTBEAT = 4;
const CLOSING = 5;
/** A refusal that has no code of its own: `{object, method, text}`. */
const REFUSED = 1099;

/** One client, from the opening of its socket to the end of it. */
export class Connection {
  /** Stands in every call, so that a late call of another connection is known. */
  readonly key = 1 + Math.floor(chance() * 1e9);
  /** Who plays here, once a login was accepted. */
  player: Player | null = null;
  loginId = 0;
  /** The client has lost its line in play, and goes on where it was. Any other begins anew. */
  comesBack = false;
  /** The client has the profile, or is just getting it; before that, it could do nothing with a push. */
  inPlay = false;
  open = true;

  private calls: Promise<void> = Promise.resolve();
  private gathered: Message[] | null = null;
  /** What the server has sent and the client hasn't got yet, in its order. */
  private readonly onTheWay: (() => void)[] = [];
  private lastArrival = 0;
  private losesAnswer = false;

  constructor(
    readonly world: World,
    private readonly wire: Wire,
    readonly address: string,
    version = world.versions.game,
  ) {
    const { clock, faults } = world;
    this.send([KEY, this.key]);
    const moreArgs = !faults.older || undefined;
    this.send([HANDSHAKE, { time: clock.now(), offset: clock.offset, version, moreArgs }]);
  }

  /** Takes a frame of the client. Calls are answered one after another, in the order in which they came. */
  receive(frame: Frame) {
    this.calls = this.world.busyWith(this.calls.then(() => this.handle(frame)));
  }

  /** When all that was sent so far will have reached the client. */
  get arrival(): number {
    const { faults, clock } = this.world;
    return Math.max(this.lastArrival, clock.now() + faults.delay, faults.stalledUntil);
  }

  /** Sends now, or with the rest once the step that runs has gone well. */
  send(message: Answer) {
    if (this.gathered) this.gathered.push(message);
    else this.world.post(this, [message], false);
  }

  /** Keeps back everything that is sent meanwhile. */
  gather(run: () => void): Message[] {
    const messages: Message[] = [];
    this.gathered = messages;
    try {
      run();
    } finally {
      this.gathered = null;
    }
    return messages;
  }

  /** Many messages in one frame. */
  sendList(messages: Message[]) {
    this.world.post(this, messages, true);
  }

  /** Puts messages on the wire, whatever faults are being played. */
  deliver(messages: Message[], list: boolean) {
    const { faults } = this.world;
    const lost = messages.filter(([code]) => faults.loses(code));
    const left = lost.length ? messages.filter((message) => !lost.includes(message)) : messages;
    if (!this.open || faults.silent || this.losesAnswer || !left.length) return;
    const kept = faults.terse ? shortenAll(left) : left;
    const frames = list ? [encodeList(kept)] : kept.flatMap(encode);
    this.write(frames);
  }

  sendTime(time = this.world.clock.now()) {
    this.send([TIME, { time, offset: this.world.clock.offset }]);
  }

  /** A list whose last record is cut short, as a bad network leaves it. */
  sendBroken() {
    const list = encodeList([[TIME, { time: 0 }]]) as Uint8Array;
    this.write([list.slice(0, -6)]);
  }

  /** Says goodbye first, with a text where there is something to say. */
  closeSoon(text = '') {
    this.send([CLOSING, text]);
    this.close();
  }

  /** What was sent before still arrives. */
  close() {
    if (!this.open) return;
    this.lost();
    this.carry(() => this.wire.close());
  }

  /** The line breaks, with all that is on it. */
  cut() {
    this.onTheWay.length = 0;
    this.lost();
    this.wire.close();
  }

  /** The socket is gone, from either side. */
  lost() {
    this.open = false;
    this.world.connections.delete(this);
    const { player } = this;
    if (player?.connection !== this) return;
    player.connection = null;
    player.leave();
  }

  private write(frames: Frame[]) {
    if (this.open) for (const frame of frames) this.carry(() => this.wire.send(frame));
  }

  private carry(arrive: () => void) {
    const { clock } = this.world;
    const { arrival } = this;
    if (!this.onTheWay.length && arrival <= clock.now()) return arrive();
    this.lastArrival = arrival;
    this.onTheWay.push(arrive);
    clock.after(arrival - clock.now(), () => this.onTheWay.shift()?.());
  }

  private async handle(frame: Frame) {
    if (!this.open || this.world.faults.silent) return;
    // The machine may just have woken. What was due while it slept comes before what the player does now.
    this.world.clock.catchUp();
    const call = decodeCall(frame);
    if (!call) return this.world.log('a message that is no call was dropped');
    if (call.key !== this.key) {
      this.world.log('a call with the key of another connection: closed');
      return this.close();
    }
    if (this.inPlay) this.player!.isHeard = true;
    if (!call.object) return this.send([HEARTBEAT, this.world.clock.now()]);
    const { faults, remotes, watchers } = this.world;
    const watching = [...watchers].map((watch) => watch(call, this));
    const aim = faults.takeAim(call, remotes.callsOf(call.object, 'entrance').has(call.method!));
    const isDone = aim?.harm !== 'cutBefore' && (await this.answer(call, aim));
    if (aim?.harm === 'cutBefore' || aim?.harm === 'cutAfter') this.cut();
    for (const done of watching) done?.(isDone);
  }

  /** False when the call was refused. */
  private async answer(call: Call, aim: Aim | undefined): Promise<boolean> {
    this.losesAnswer = aim?.harm === 'loseAnswer' || aim?.harm === 'cutAfter';
    try {
      if (aim?.harm === 'refuse') throw new Refusal(aim.text);
      await this.run(call);
      return true;
    } catch (fault) {
      this.refuse(call, fault);
      return false;
    } finally {
      this.losesAnswer = false;
    }
  }

  private async run({ object, method, args }: Call) {
    const { remotes } = this.world;
    const enter = remotes.callsOf(object!, 'entrance').get(method!);
    if (enter) return enter(this, ...args);
    const run = remotes.callsOf(object!, 'methods').get(method!);
    if (!run) {
      this.badCall(`${object}.${method}`, 'nobody has built this yet');
      throw new Refusal('功能尚未開放');
    }
    const { player } = this;
    if (!player) throw new Refusal('請先登入遊戲');
    this.world.log(`${player.account} ${object}.${method} ${withoutTexts(args)}`);
    this.world.step(() => run(player, ...args));
  }

  private badCall(call: string, why: string) {
    this.world.log(`${call}: ${why}`);
    reportBadCall(call, why);
  }

  private refuse({ object, method }: Call, fault: unknown) {
    if (fault instanceof Refusal) fault.tell?.();
    if (fault instanceof Refusal && typeof fault.why !== 'string') return this.send(fault.why);
    let text = '伺服器繁忙，請稍後再試！';
    if (fault instanceof Refusal) text = fault.why as string;
    else if (fault instanceof BadArgument) {
      text = '請求參數有誤';
      this.badCall(`${object}.${method}`, fault.message);
    } else this.world.log(`${object}.${method} failed: ${(fault as Error).stack ?? fault}`);
    this.send([REFUSED, { object: object!, method: method!, text }]);
  }
}

/** Names, numbers of identity cards and whatever else a player types stay out of the log. */
const withoutTexts = (args: unknown[]) =>
  JSON.stringify(args, (_, value) => (typeof value === 'string' ? '…' : value)).slice(0, 200);
