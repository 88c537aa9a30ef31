import { Facade, type Mediator, Service } from '@/core/mvc';
import { AssetsPool, Stage, setFaultSink, setSources } from '@/engine';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { MainCmd, SurfaceCmd } from '@/modules/common/commands';
import { PveSceneCmd } from '@/modules/pve/commands';
import { SDKManager } from '@/platform/SDKManager';
import type { Harm } from '../../world/game/Faults';
import { type Game, shown, textOf } from '../play';
import { HEIGHTS, openSample, prepareSample, type Sample } from '../sample';
import { anywhere, Finger } from './Finger';
import { enrich } from './goods';
import { Luck } from './Luck';
import { type CallListener, type Heard, Network } from './Network';
import { type Finding, type Start, type Step, tellStep } from './steps';
import { findTargets, isSwitchedOff, nameOf, reach, screenNames } from './targets';
import { goHome, tapAgain } from './wayBack';

/** One draw may bring the same card twice, and each is used with a call of its own. */
const DRAWN_CARD = /^warriorRO\.(useWarriorCard .*false]|useWarriorFormCard .*,1])$/;
/** One tap sets them going, and they repeat until they are stopped. A tap that asks for one of them still pays once. */
const BY_ITSELF = /attMoster|useSnowBall|useTreeDew|clanGuardFeed/;
const BROKEN_TEXT = /undefined|NaN|\bnull\b|\[object|\{\d+\}|Infinity/;
const GROUND = [MainCmd, SurfaceCmd, PveSceneCmd];
const DELAYS = [40, 80, 240];
/** A request gives up after 15 s. An answer that came this long before can't be its cause. */
const LONG_AGO = 5000;
/** For what a harmed call would have brought, a sample waits in vain. */
const PATIENCE = 10_000;
const PHONE_START = Date.UTC(2027, 0, 6, 4);

/** One game, from its start through a list of steps, with all that was found on the way. */
export class Run implements CallListener {
  game!: Game;
  network!: Network;
  finger!: Finger;
  /** The main view and the scene: they are none of the sample's own screens. */
  ground: readonly Mediator[] = [];
  readonly steps: Step[] = [];
  readonly findings: Finding[] = [];
  readonly screens = new Set<string>();
  readonly log: string[] = [];
  isOver = false;
  /** A part of the sample's way has failed. Those behind it would wait for what never comes. */
  isAstray = false;
  /** No fault is chosen for it. */
  isCalm = false;
  /** When the profile has come again. A phone may have slept since it was asked for. */
  loggedInAt = Number.NEGATIVE_INFINITY;
  /** Asked about each call of a step that has no aim. What it answers becomes the step's. */
  chooseHarm: (call: string, step: Step) => Harm | undefined = () => undefined;

  private luck: Luck;
  private hasStruck = false;
  private callsOfStep = 0;
  /** Lost answers for which the client waits no more. */
  private readonly givenUp = new Set<Heard>();
  private undo = () => {};

  constructor(
    readonly start: Start,
    readonly sample: Sample,
  ) {
    this.luck = new Luck(start.seed);
  }

  /** He may have chosen any server. */
  get player() {
    return this.network.connection?.player ?? this.game.player;
  }

  async begin(): Promise<void> {
    const { sample, start } = this;
    const luck = new Luck(start.seed);
    this.listen();
    // A reconnect opens the main view: it has to be there before, as it is for a player.
    this.game = await prepareSample({ ...sample, from: sample.from ?? 'scene' }, luck.pick(HEIGHTS));
    const { world } = this.game;
    this.network = new Network(world, this);
    this.finger = new Finger(this.network);
    world.listeners.add((line) => / failed: /.test(line) && this.find(`world: ${line.split('\n')[0]}`, line));
    Facade.addNotify('REQUEST_REFUSED', this, ({ data }) => this.onRefused(data));
    Facade.addNotify('DATA_INIT', this, () => (this.loggedInAt = this.network.now));
    if (start.isRich) world.step(() => enrich(this.player));
    await this.network.pass(400);
    this.ground = Facade.getMediators().filter(
      ({ command }) => !command || GROUND.some((cls) => command instanceof cls),
    );
  }

  end(): void {
    this.undo();
  }

  async take(step: Step): Promise<void> {
    this.steps.push(step);
    this.note(tellStep(step));
    this.hasStruck = false;
    this.callsOfStep = 0;
    this.luck = new Luck(step.seed + 1);
    // A sample waits for each answer, and lets none of the world's time pass.
    const isSample = step.do === 'open' || step.do === 'sample';
    this.game.world.faults.delay = isSample ? 0 : new Luck(this.start.seed).pick(DELAYS);
    this.game.patience = step.aim ? PATIENCE : Number.POSITIVE_INFINITY;
    await this.act(step, new Luck(step.seed));
    await this.network.pass(step.wait);
    this.look();
  }

  harmFor(call: string): Harm | undefined {
    const step = this.steps.at(-1);
    if (!step) return undefined;
    // What the server rolls mustn't depend on how many sparks the client has drawn.
    this.luck = new Luck(step.seed + 2 + this.callsOfStep++);
    const chosen = this.chooseHarm(call, step);
    if (chosen) step.aim ??= { harm: chosen, call };
    if (this.hasStruck || step.aim?.call !== call) return undefined;
    this.hasStruck = true;
    return step.aim.harm;
  }

  /** The same call once more for one gesture, before the client can have heard of the first. */
  onCall(call: Heard): void {
    this.note(`  > ${call.text}${call.harm ? ` [${call.harm}]` : call.isDone ? '' : ' (refused)'}`);
    const unread = this.network.unheard.findLast(({ text, isDone }) => isDone && text === call.text);
    // A counter is new with its first use, which then seems to have cost nothing.
    const before = (what: string) => unread?.price.get(what) ?? (what.startsWith('counter ') ? Infinity : 0);
    if (unread && [...call.price].some(([what, num]) => num > before(what))) {
      this.find(`after a lost answer a price is paid that nobody has read: ${call.name}`, call.text);
    }
    const gesture = this.finger.gestures.at(-1);
    if (!gesture || (DRAWN_CARD.test(call.text) && call.isDone)) return;
    if (BY_ITSELF.test(call.text) && !this.finger.isLettingGo) return;
    const first = this.network.calls.slice(gesture.firstCall).findLast(({ text }) => text === call.text);
    if (!first?.isDone || first.arrival <= call.time) return;
    const how = gesture.kind === 'doubleTap' ? 'a double tap' : 'one tap';
    if (first.price.size && call.price.size) this.find(`${how} paid twice: ${call.name}`, call.text);
    else if (!call.isDone && !call.harm && first.connection === call.connection) {
      this.find(`${how} asked twice, and was refused the second time: ${call.name}`, call.text);
    }
  }

  look(): void {
    for (const name of screenNames()) this.screens.add(name);
    for (const node of shown(Stage.root)) {
      const text = textOf(node);
      const [broken] = BROKEN_TEXT.exec(text) ?? [];
      if (broken) this.find(`broken text: "${broken}" in ${nameOf(node)}`, text.slice(0, 100));
      if (!Number.isFinite(node.x + node.y + node.scaleX + node.scaleY)) this.find(`no place for ${nameOf(node)}`);
    }
  }

  find(title: string, detail = ''): void {
    if (this.findings.some((finding) => finding.title === title)) return;
    this.note(`  ! ${title}`);
    detail = `${detail}\nopen: ${screenNames().join(' ')}`;
    this.findings.push({ ...this.start, title, detail, steps: [...this.steps] });
  }

  note(line: string): void {
    this.log.push(line.slice(0, 160));
  }

  private async act(step: Step, luck: Luck): Promise<void> {
    const { finger } = this;
    switch (step.do) {
      case 'open':
        return this.follow({ open: this.sample.open });
      case 'sample':
        return this.follow({ taps: [this.sample.taps![Number(step.on)]] });
      case 'tap':
      case 'doubleTap':
      case 'hold':
      case 'drag': {
        const all = findTargets(luck);
        const target = all.find(({ id }) => id === step.on) ?? all.find(({ name }) => name === step.on!.split('#')[0]);
        if (!target) return this.note('  (not there)');
        const to = luck.next() < 0.5 ? luck.pick(all).at : anywhere(luck);
        return finger.touch(step.do, target, step.do === 'drag' ? to : undefined);
      }
      case 'visit':
        finger.begin('tap');
        return Facade.getService(FeatureService).openFeature(Number(step.on));
      case 'anywhere':
        return finger.touch('tap', { at: anywhere(luck) });
      case 'type':
        return finger.type(step.on!, luck.next() < 0.4);
      case 'back':
        return finger.back();
      case 'resize':
        return this.game.canvas.fit(720, luck.pick([...HEIGHTS, 1440]));
      case 'wait':
        return;
      case 'again':
        return tapAgain(this);
      case 'home':
        return goHome(this, luck);
      default:
        return this.network.strike(step.do, luck);
    }
  }

  /** A part of the sample's own way. It may well fail on a harmed call or with other goods: the tour judges samples. */
  private async follow(part: Sample): Promise<void> {
    const [tap] = part.taps ?? [];
    try {
      const node = typeof tap === 'string' ? await this.game.waitFor(tap) : undefined;
      const at = node && reach(node, new Luck(0));
      this.finger.begin('tap', at ? { node, at } : undefined);
      await openSample(this.game, part);
      const gesture = this.finger.gestures.at(-1)!;
      gesture.calls = this.network.calls.slice(gesture.firstCall);
      gesture.hasShut = isSwitchedOff(node);
    } catch (fault) {
      this.isAstray = true;
      this.note(`  (${fault})`);
    }
  }

  /** A request has given up waiting on a sound line, long after its answer came. */
  private onRefused({ object, method, text }: { object: string; method: string; text: string }): void {
    const { network } = this;
    const call = network.calls.findLast(({ name }) => name === `${object}.${method}`);
    if (text || !call?.inPlay || !Service.isConnected() || !call.connection.open) return;
    // A lost answer is waited for in vain, once.
    const lost = network.unheard.find((one) => one.name === call.name && !this.givenUp.has(one));
    if (lost) return void this.givenUp.add(lost);
    if (call.time <= network.lastTrouble || call.arrival > network.now - LONG_AGO) return;
    this.find(`dead button for 15 s: the answer to ${call.name} doesn't call answered()`, call.text);
  }

  /** Time and chance are the run's own, and every failure comes here. */
  private listen(): void {
    const onFault = (fault: unknown, place: string) => {
      const stack = String((fault as Error)?.stack ?? '')
        .split('\n')
        .slice(1, 6)
        .join('\n');
      this.find(`exception in ${place}: ${fault}`.slice(0, 160), stack.replace(/\(?http\S+|^ +/gm, ''));
    };
    const onError = (event: Event) =>
      onFault((event as ErrorEvent).error ?? (event as PromiseRejectionEvent).reason, 'the page');
    const sink = setFaultSink(onFault);
    const { reload } = SDKManager;
    const { log, info } = console;
    setSources({
      now: () => PHONE_START + (this.network?.passed ?? 0),
      chance: () => this.luck.next(),
      stopwatch: () => 0,
    });
    // A new start is a way out, and the end of this run.
    SDKManager.reload = () => {
      this.isOver = true;
    };
    console.log = console.info = () => {};
    const { room } = AssetsPool;
    AssetsPool.room = Number.POSITIVE_INFINITY;
    addEventListener('error', onError);
    addEventListener('unhandledrejection', onError);
    this.undo = () => {
      removeEventListener('error', onError);
      removeEventListener('unhandledrejection', onError);
      Object.assign(console, { log, info });
      SDKManager.reload = reload;
      AssetsPool.room = room;
      setSources(null);
      setFaultSink(sink);
    };
  }
}
