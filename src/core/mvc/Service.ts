import { strToU8, zlibSync } from 'fflate';
import { clock, phoneTime, reportFault, Sprite, stopFollowing } from '@/engine';
import { GameApp } from '../ui/GameApp';
import { TipsView } from '../ui/TipsView';
import { Command } from './Command';
import { Facade } from './Facade';
import { Notifier } from './Notifier';
import { bringRest, NotHere } from './scripts';
import type { AnswerCode, Answers } from './types';

/** What the services need of a socket; the browser's WebSocket has it. */
export interface WebSocketLike {
  readonly readyState: number;
  send(message: string | Uint8Array<ArrayBuffer>): void;
  close(): void;
}

/** A remote call: object, method, arguments, and whether it goes out compressed. */
export type Call = [remote: string, method: string, args: unknown[], binary: boolean];

/** A message of the server, or a call of the game's own, whose code is 0. */
interface Kept {
  code: number;
  run(): void;
}

/** An answer that is on its way. */
interface Wait {
  remote: string;
  method: string;
  subject: unknown;
  args: unknown[];
  /** Arguments and subject, which tell the same wish from another one. */
  wish: string;
  /** Each such answer counts: it may have changed what the next payment takes. */
  pays: boolean;
  isChoice: boolean;
  giveUp(): void;
  /** The server has said no. */
  refused?(): void;
  /** When it was asked for last, by the game's clock. */
  time: number;
  /** Told more than once: when the server says no, it may have done it already. */
  isRepeated?: boolean;
  /** What the player had opened last when he asked. */
  chosen: typeof Command.chosen;
}

/** A call whose last argument is the new order, and what shows that here. */
interface OrderCall {
  remote: string;
  method: string;
  before?: unknown[];
  show(order: readonly number[]): void;
}

/** Whether the server has done what was asked by this method, with these arguments. */
type HasComeTrue = (args: unknown[], method: string) => boolean;

/** What a service does when an activity starts and when it stops. */
interface ActivityTurns {
  start?(): void;
  stop?(): void;
}

/** An answer that hasn't come by then was lost on the way. */
const ANSWERS_WITHIN = 15_000;
/** An answer (ms) that is later is missed: whoever asks again by then has seen nothing come of it. */
const MISSED_AFTER = 1000;
/** So many in a row, before the first ever came, and the server is one that never answers this. */
const LOSSES_THAT_COUNT = 3;

const SOCKET_OPEN = 1;
const LOGIN_OBJECT = 'accountRO';
const BUSY = '伺服器繁忙，請稍後再試！';

/** One area of the game on its way between the server and the client's state. */
export abstract class Service extends Notifier {
  /** The one connection that all services share. */
  static socket: WebSocketLike | null = null;
  /** Sent with every call; the server gives it out at the start of a connection. */
  static key = -1;
  static submsg = 0;
  /** Moment (ms) after which a silent connection counts as lost; 0: not watched. */
  static nextTimeOut = 0;
  /** From the loss of a connection until another one stands. */
  static lost = false;
  /** The handshake of the current connection is done, so calls may go out. */
  static handshaken = false;
  /** The server has learned the arguments that were added to calls: its greeting says so. */
  static takesMore = false;
  /** The login that waits for the handshake. */
  static loginParam: Call | null = null;
  /** Calls that the server may not have seen yet, divided by the heartbeats that went out between them. */
  static unconfirmed: Call[][] = [[]];
  /** One of these lists: a line that nobody has watched may be dead until the server has confirmed it. */
  static doubted: Call[] | null = null;

  /** What waits for services that aren't here yet, or lack a file, in its order. Null: all is here. */
  private static kept: Kept[] | null = null;
  /** Codes that no later login makes up for. */
  private static toldOnce: readonly number[] = [];
  /** Each answer that is on its way to any service. */
  private static waits = new Set<Wait>();
  /** Methods, by `nameOf`, that got no answer since the login, though the line stood: the server may have done what was asked. */
  private static unanswered = new Set<string>();
  /** How many more lost answers to a method count. Once it has been answered all do; those to payments always. */
  private static patience = new Map<string, number>();
  private static isPaying = false;
  private static handlers = new Map<number, { service: Service; handler: (payload: any) => void }>();

  /** Makes it an owner like a view. */
  readonly destroyed: boolean = false;

  /** Those that it waits for itself, the oldest first. */
  readonly #waits: Wait[] = [];

  /** Whose the methods are that it has waited for: an answer doesn't tell. */
  readonly #remotes = new Map<string, string>();

  /** Something that the player chooses, places or saves is on its way. */
  static get isChoosing(): boolean {
    return [...Service.waits].some(({ isChoice }) => isChoice);
  }

  static isConnected(): boolean {
    return Service.handshaken && Service.socket?.readyState === SOCKET_OPEN;
  }

  /** Connected, and heard again since the player came back. */
  static isHeard(): boolean {
    return Service.isConnected() && !Service.unconfirmed.includes(Service.doubted!);
  }

  static isSocketTimeOut(): boolean {
    return Service.lost || (Service.nextTimeOut > 0 && phoneTime() > Service.nextTimeOut);
  }

  /** Hands a message of the server to the one handler of its code. False when nobody handles it yet. */
  static receive(code: number, payload: unknown): boolean {
    const bound = Service.handlers.get(code);
    if (!bound || Service.isWaiting(bound.service)) {
      Service.keep(code, payload);
      return false;
    }
    try {
      forgetNulls(payload);
      Command.tell(() => bound.handler.call(bound.service, payload ?? undefined));
    } catch (fault) {
      if (fault instanceof NotHere && Service.kept) {
        Service.keep(code, payload);
        bringRest();
      } else reportFault(fault, `answer ${code}`);
    }
    return true;
  }

  private static keep(code: number, payload: unknown): void {
    Service.kept?.push({ code, run: () => Service.receive(code, payload) });
  }

  /** An older message of the service has to be handled first. */
  private static isWaiting(service: Service): boolean {
    return !!Service.kept?.some(({ code }) => Service.handlers.get(code)?.service === service);
  }

  /**
   * The game's own call to a service that may still be on its way: it has its turn among what the server tells. If the line breaks
   * before, the next login does what it was for.
   */
  static later(call: () => void): void {
    if (Service.kept) Service.kept.push({ code: 0, run: call });
    else call();
  }

  /** Some services come later than the first messages, which wait for them from now on. `toldOnce`: what no login tells again. */
  static keepUnheard(...toldOnce: AnswerCode[]): void {
    Service.kept = [];
    Service.toldOnce = toldOnce;
  }

  /** The connection is gone. The next login tells anew what it has told, but for what is told once. */
  static dropUnheard(): void {
    if (Service.kept) Service.kept = Service.kept.filter(({ code }) => Service.toldOnce.includes(code));
  }

  static get areAllHere(): boolean {
    return !Service.kept;
  }

  /** All services are here, with all that they read. */
  static deliverKept(): void {
    const { kept } = Service;
    Service.kept = null;
    if (!kept) return;
    for (const { code, run } of kept) {
      try {
        run();
      } catch (fault) {
        reportFault(fault, `what waited for the services (${code})`);
      }
    }
    Facade.notify('SERVICES_HERE');
  }

  /** These calls get no answer any more: buttons that wait for one are free again. */
  static dropCalls(calls: Call[]): void {
    for (const [object, method] of calls) Facade.notify('REQUEST_REFUSED', { object, method, text: '' });
  }

  /** The connection is gone, and with it every answer: also those to calls that the server is known to have seen. */
  static dropAllCalls(): void {
    const calls = Service.unconfirmed.flat();
    Service.unconfirmed = [[]];
    Service.dropCalls(calls);
    for (const wait of [...Service.waits]) if (Service.waits.has(wait)) wait.giveUp();
    Service.unanswered.clear();
  }

  /** The server may have done something since the login that the client hasn't heard of. */
  static isBehind(): boolean {
    return Service.unanswered.size > 0;
  }

  /** What `pay` asks for is a payment. */
  static pay(pay: () => void): void {
    Service.isPaying = true;
    try {
      pay();
    } finally {
      Service.isPaying = false;
    }
  }

  /** Whoever wants to see what comes of all that was asked until now gets a look at whether some of it still waits. */
  static watchAnswers(): () => boolean {
    // What the server has left without an answer before keeps nobody waiting again.
    const asked = [...Service.waits].filter(
      ({ pays, remote, method }) => pays || (Service.patience.get(nameOf(remote, method)) ?? Infinity) === Infinity,
    );
    return () => asked.some((one) => Service.waits.has(one));
  }

  /** The server answers in order: when it has told of this one, the answers to what was chosen before got lost. */
  private static giveUpBefore(wait: Wait): void {
    for (const one of [...Service.waits]) {
      if (one === wait) return;
      if (one.isChoice && Service.waits.has(one)) one.giveUp();
    }
  }

  /** Back to the moment before the start: tests begin here. */
  static reset(): void {
    Service.socket = null;
    Service.key = -1;
    Service.submsg = 0;
    Service.nextTimeOut = 0;
    Service.lost = Service.handshaken = Service.takesMore = false;
    Service.loginParam = null;
    Service.unconfirmed = [[]];
    Service.doubted = null;
    Service.kept = null;
    Service.waits.clear();
    Service.unanswered.clear();
    Service.patience.clear();
    Service.handlers.clear();
  }

  /** Once, before any connection: bind codes and notifications. */
  onRegister(): void {
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method, text } }) => {
      if (!this.#waits.some((wait) => wait.remote === object && wait.method === method)) return;
      if (!Service.isConnected()) return this.forgetAsked(method);
      if (text) Service.giveUpBefore(this.#waits.find((wait) => wait.method === method)!);
      const wait = this.freeSubject(method);
      if (!text || !wait) return;
      if (wait.isRepeated) Service.unanswered.add(nameOf(object, method));
      wait.refused?.();
    });
  }

  /** The player's data is loaded: bind data and time, queue the checks of red dots. */
  onInitialize(): void {}

  /**
   * That data goes. What the service listens to among it, and at the clock, ends by itself. The buttons of open screens stay bound
   * to it: after a lost connection they are still there.
   */
  onUninitialize(): void {
    stopFollowing(this, (source) => source === Facade.notices || source instanceof Sprite);
    this.forgetAsked(...this.#waits.map(({ method }) => method));
  }

  onRemove(): void {}

  /** A code has one handler; a later one takes its place. */
  onRpc<Code extends AnswerCode>(code: Code, handler: (payload: Answers[Code]) => void): void {
    Service.handlers.set(code, { service: this, handler });
  }

  /**
   * Follows one activity; `kind` says whether it is the server's own, or shared in an area or a region. A stop is told late when
   * the line was down. What has come of the next run must stay then, so it isn't told while that is on.
   */
  onActivity(id: number, { start, stop }: ActivityTurns, kind: '' | 'AREA_' | 'REGION_' = ''): void {
    if (start) this.onNotify(`${kind}ACTIVITY_START`, ({ data }) => data.id === id && start.call(this));
    if (stop) {
      this.onNotify(`${kind}ACTIVITY_STOP`, ({ data }) => data.id === id && !data.isRunning() && stop.call(this));
    }
  }

  /** The feature opens while the player plays. What was open before, `onInitialize` finds. */
  onFeatureOpen(id: number, begin: () => void): void {
    this.onNotify('FEATURES_OPENED', ({ data }) => data.includes(id) && begin.call(this));
  }

  rpc(remote: string, method: string, args: unknown[] = []): void {
    this.request([remote, method, args, false]);
  }

  /** Arguments that a call got later. A server that hasn't learned them gets the call as it always was. */
  protected more(...args: unknown[]): unknown[] {
    return Service.takesMore ? args : [];
  }

  /**
   * As `rpc`, for what must not happen twice: asking again about the same subject does nothing until the handler of the answer
   * has called `answered`, the server has refused, the connection was lost, or 15 s have passed.
   */
  rpcOnce(remote: string, method: string, args: unknown[] = [], subject: unknown = args[0]): void {
    const wait = this.#waits.find((one) => isAbout(one, method, subject));
    // He wants to see it now, whatever he has opened since he asked first.
    if (wait) wait.chosen = Command.chosen;
    else this.callAndWait(remote, method, args, subject);
  }

  /**
   * As `rpcOnce`, for what may take more each time: a level, a star, a wash, or what is free only once. Where the answer to the last
   * one was lost nobody knows what the next one takes: that is refused, and a new login tells.
   */
  rpcStep(remote: string, method: string, args: unknown[] = [], subject: unknown = args[0]): void {
    if (Service.unanswered.has(nameOf(remote, method))) clock.callLater(null, this, this.refuseStep, [remote, method]);
    else this.rpcOnce(remote, method, args, subject);
  }

  private refuseStep(object: string, method: string): void {
    TipsView.showAlert(BUSY);
    Facade.notify('REQUEST_REFUSED', { object, method, text: BUSY });
  }

  /**
   * As `rpcOnce`, for what the player chooses, places, wears or saves: his last word counts. The same again, with nothing else in
   * between, goes out only when the answer is missed, and not even then with `isToldOnce`: that would undo the first, or open its
   * screen twice.
   */
  rpcLast(remote: string, method: string, args: unknown[] = [], subject: unknown = args[0], isToldOnce = false): void {
    const last = this.#waits.at(-1);
    const isSame = last?.method === method && last.wish === JSON.stringify([args, subject]);
    if (!isSame) this.callAndWait(remote, method, args, subject, true);
    else if (!isToldOnce && isMissed(last)) {
      last.isRepeated = true;
      this.repeat(last);
    }
  }

  /** The player goes on. Where he misses an answer, the call goes out once more: only for what may be told twice. */
  repeatMissed(method: string): void {
    for (const wait of this.#waits) if (wait.method === method && isMissed(wait)) this.repeat(wait);
  }

  private repeat(wait: Wait): void {
    wait.time = clock.now;
    this.rpc(wait.remote, wait.method, wait.args);
  }

  /**
   * For a new order, each entry named by its place before, from 1. It shows at once, so that the player's next one is told against it,
   * and none is told twice. If the server refuses it, that is taken back; where he has given a later one, all stand as that one showed.
   */
  protected rpcOrder(call: OrderCall, order: readonly number[]): void {
    this.tellOrder(call, order);
    call.show(order);
  }

  private tellOrder(call: OrderCall, order: readonly number[]): void {
    const { remote, method, before = [], show } = call;
    this.callAndWait(remote, method, [...before, order], null).refused = () => {
      const later = this.getAsked(method).map((args) => args.at(-1) as number[]);
      const places = [...order].sort();
      const [held, wished] = [places, order].map((start) => later.reduce(inOrder, start));
      if (later.length) this.tellOrder(call, orderOf(held, wished));
      else show(orderOf(order, places));
    };
  }

  /** The player misses the answer to what he has asked for. What can't be asked for twice may have come about. */
  protected isMissed(method: string, subject: unknown): boolean {
    return this.#waits.some((wait) => isAbout(wait, method, subject) && isMissed(wait));
  }

  /** The server tells what has come of this call. It answers in order: where another one was to come first, that answer got lost. */
  protected hasLostBefore(method: string, subject: unknown): boolean {
    const [first] = this.#waits;
    return !!first && !isAbout(first, method, subject);
  }

  private callAndWait(remote: string, method: string, args: unknown[], subject: unknown, isChoice = false): Wait {
    const pays = Service.isPaying;
    const name = nameOf(remote, method);
    const giveUp = () => {
      if (Service.isConnected()) {
        const left = Service.patience.get(name) ?? LOSSES_THAT_COUNT;
        if (pays || left > 0) Service.unanswered.add(name);
        Service.patience.set(name, left - 1);
      }
      Service.dropCalls([[remote, method, args, false]]);
    };
    const wish = JSON.stringify([args, subject]);
    const { chosen } = Command;
    const wait: Wait = { remote, method, subject, args, wish, pays, isChoice, giveUp, chosen, time: clock.now };
    const isFirst = isChoice && !Service.isChoosing;
    this.#waits.push(wait);
    this.#remotes.set(method, remote);
    Service.waits.add(wait);
    clock.once(null, ANSWERS_WITHIN, this, giveUp);
    this.rpc(remote, method, args);
    if (isFirst) Facade.notify('CHOICES_CHANGED');
    return wait;
  }

  /** The arguments of each such call that has no answer yet. */
  protected getAsked(method: string): unknown[][] {
    return this.#waits.filter((wait) => wait.method === method).map(({ args }) => args);
  }

  isAsked(method: string, subject?: unknown): boolean {
    return this.#waits.some((wait) => isAbout(wait, method, subject));
  }

  /**
   * The answer to `rpcOnce`, `rpcStep` or `rpcLast` has come. The server answers in the order in which it was asked: without a
   * subject this is about the oldest, and whatever was asked later still waits.
   *
   * False when the player has opened something else meanwhile, or another page: neither must go for what he only wanted to look at.
   */
  answered(method: string, subject?: unknown): boolean {
    // Of a call that was given up nobody knows yet when another one has its answer.
    const isAwaited = this.#waits.some((wait) => wait.method === method);
    const name = nameOf(this.#remotes.get(method), method);
    if (!isAwaited) Service.unanswered.delete(name);
    Service.patience.set(name, Infinity);
    const wait = this.freeSubject(method, subject);
    return !wait || wait.chosen === Command.chosen || !isOpen(Command.chosen);
  }

  /** As `answered`, for a message that answers each of these methods: it is about the one that was asked first. */
  answeredFirst(methods: readonly string[], subject?: unknown): void {
    const isOne = (wait: Wait) => methods.includes(wait.method) && (subject === undefined || wait.subject === subject);
    const first = this.#waits.find(isOne);
    for (const method of first ? [first.method] : methods) this.answered(method, subject);
  }

  /**
   * As `answered`, for a message that tells how all stands now and not whom it answers: one of these methods. What was asked before
   * the last wish that has come true waits no longer: that answer got lost.
   */
  answeredUpTo(methods: string | string[], hasComeTrue: HasComeTrue): void {
    const all = [methods].flat();
    const asked = this.#waits.filter(({ method }) => all.includes(method));
    const last = asked.findLastIndex(({ args, method }) => hasComeTrue(args, method));
    for (const { method, subject } of asked.slice(0, Math.max(0, last))) this.answered(method, subject);
    this.answeredWish(all, hasComeTrue);
  }

  /**
   * As `answered`, for a message that tells what has come of one wish, and nothing of the others. If the answer to an earlier choice got
   * lost, a new login tells what that has changed. When no wish has come true, it is about the oldest one, or the oldest of the subject.
   */
  answeredWish(methods: string | string[], hasComeTrue: HasComeTrue, subject?: unknown): void {
    const all = [methods].flat();
    const wait = this.#waits.find(({ args, method }) => all.includes(method) && hasComeTrue(args, method));
    if (wait) {
      Service.giveUpBefore(wait);
      this.answered(wait.method, wait.subject);
    } else this.answeredFirst(all, subject);
  }

  /** Asks for what a screen shows. With `opens` the answer opens it, as `opensFor` tells; else an open one only wants the news. */
  rpcToOpen(remote: string, method: string, args: unknown[], opens: boolean): void {
    if (opens) this.rpcOnce(remote, method, args, null);
    else this.rpc(remote, method, args);
  }

  /** As `answered`, for what was perhaps asked for the news alone. */
  opensFor(method: string): boolean {
    return this.#waits.some((wait) => wait.method === method) && this.answered(method);
  }

  /** No answer to these methods comes any more, or none that counts. */
  forgetAsked(...methods: string[]): void {
    for (const method of methods) while (this.freeSubject(method));
  }

  private freeSubject(method: string, subject?: unknown): Wait | undefined {
    const wait = this.#waits.find((one) =>
      subject === undefined ? one.method === method : isAbout(one, method, subject),
    );
    if (!wait) return undefined;
    clock.clear(null, this, wait.giveUp);
    Service.waits.delete(wait);
    this.#waits.splice(this.#waits.indexOf(wait), 1);
    if (wait.isChoice && !Service.isChoosing) Facade.notify('CHOICES_CHANGED');
    return wait;
  }

  /** As `rpc`, with a compressed body. */
  rpcBinary(remote: string, method: string, args: unknown[] = []): void {
    this.request([remote, method, args, true]);
  }

  doRpc(remote: string, method: string, args: unknown[], binary: boolean): void {
    const text = JSON.stringify([Service.key, remote, method, args]);
    Service.socket?.send(binary ? zlibSync(strToU8(text)) : text);
    if (remote !== LOGIN_OBJECT) Service.unconfirmed.at(-1)!.push([remote, method, args, binary]);
  }

  /** Only a login can wait for a connection. Anything else would come too late, or take the login's place. */
  private request(call: Call): void {
    if (Service.isConnected()) this.doRpc(...call);
    else if (call[0] === LOGIN_OBJECT) Service.loginParam = call;
    else Service.dropCalls([call]);
  }
}

/**
 * What the server has told of a choice, and no later one is on its way. Whatever isn't settled can be chosen, also what is chosen
 * already: so the player goes back to it before the first answer is here.
 */
export function isSettled(isChosen: boolean): boolean {
  return isChosen && !Service.isChoosing;
}

/** The popup that the player has opened, or that was open already, shows. */
function isOpen(chosen: typeof Command.chosen): boolean {
  const { popups } = GameApp.getInstance();
  return Facade.getMediators().some(
    (one) => [one.constructor, one.command?.constructor].includes(chosen?.screen) && popups.includes(one.viewComponent),
  );
}

/** Other remote objects may have a method of the same name. */
function nameOf(remote: string | undefined, method: string): string {
  return `${remote}.${method}`;
}

const isMissed = ({ time }: Wait) => clock.now >= time + MISSED_AFTER;

function isAbout(wait: Wait, method: string, subject: unknown): boolean {
  return wait.method === method && wait.subject === subject;
}

/** The entries in a new order, which names each by its place before, from 1. */
export const inOrder = <T>(entries: readonly T[], order: readonly number[]): T[] =>
  order.map((place) => entries[place - 1]);

/** The order that makes `wished` of the entries. */
const orderOf = <T>(entries: readonly T[], wished: readonly T[]) => wished.map((one) => entries.indexOf(one) + 1);

/** A server may send null for an empty list. Here that counts as left out, so that the handlers' defaults stand in for it. */
function forgetNulls(payload: unknown): void {
  if (Array.isArray(payload)) payload.forEach(forgetNulls);
  if (payload?.constructor !== Object) return;
  const record = payload as Record<string, unknown>;
  for (const key in record) {
    if (record[key] === null) record[key] = undefined;
    else forgetNulls(record[key]);
  }
}
