import { clock, loader, type ResType, reportFault, type Sprite } from '@/engine';
import { AlertContext, AlertView } from '../ui/AlertView';
import { GameApp } from '../ui/GameApp';
import { TipsView } from '../ui/TipsView';
import { Facade } from './Facade';
import type { Mediator } from './Mediator';
import { loss, scriptOf } from './scripts';
import type { Ctor, Given, Notifications } from './types';
import { Wait } from './Wait';

const TRY_AGAIN = '重試';
const LOOK_MS = 100;
/** What nobody has asked for keeps other news waiting: so long it waits for its pictures, then it opens without the last. */
const PATIENCE_MS = 20_000;

/** The parts of the game. Each has its table of commands, its file of layouts, and a folder for each feature. */
export type ModuleName = 'login' | 'common' | 'fight' | 'major' | 'pve' | 'clan' | 'activity' | 'debug';

/** An address, or one with the kind of file that it names. */
export type ResRequest = string | { url: string; type?: ResType };

/** Shows a screen that has come: at once, later, or not at all. */
type Turn = (show: () => void) => void;

type StartArgs<K extends Command> = K extends { take(...args: infer Args): void } ? Args : Given<K['context']>;

/**
 * Opens a screen from anywhere: `MailCmd.start(context)`. The class is one line in its module's `commands.ts`; the
 * feature's `screens.ts` says which screen belongs to it.
 */
export abstract class Command<C = unknown> {
  static readonly module: ModuleName;

  /** What the screens that are being started depend on. */
  static condition: (() => boolean) | null = null;

  /** The screens that `start` starts open only if `condition` still holds when they have been loaded. */
  static startIf(condition: () => boolean, start: () => void): void {
    const outer = Command.condition;
    Command.condition = condition;
    try {
      start();
    } finally {
      Command.condition = outer;
    }
  }

  /** Tests look here at what would have opened. */
  static opener: (command: Command) => void = (command) => new Opening(command);

  /** What screens are made of. None that `needsCommon` opens before it is here, or its words would stand in the air. */
  static commonRes: ResRequest[] = [];

  /** Screens that are on their way. */
  static readonly opening = new Set<Command>();
  /** Those that nobody waits for now: the stage was taken before they were here. */
  static readonly postponed = new Set<Command>();

  /** What the commands do, by their classes. A feature's script adds its own when it runs. */
  static readonly runs = new Map<Function, (command: Command) => void>();
  /** Make a screen before its turn, unseen, so that it asks for its pictures. Each gives what tells whether these are here. */
  static readonly previews = new Map<Function, (command: Command) => () => boolean>();

  /** What the player has opened last, or where he has turned to another page: no answer of the server has, and no offer. */
  static chosen: { readonly screen: Function } | null = null;

  /** Who starts commands now. */
  private static starter: 'player' | 'server' | 'game' = 'player';
  private static turn: Turn | null = null;

  /** Nobody has asked for its screen, which comes unseen. */
  isOffered = false;
  turn: Turn | null = null;

  /** What the one argument of `start` was. */
  context!: C;

  /** What has ended since the start: its screen hears of it as if it had been open. */
  readonly missed: ((screen: Mediator) => void)[] = [];

  /** The game can't go on without this screen. When it doesn't open, the player is told, and has it tried again. */
  readonly isVital: boolean = false;
  readonly needsCommon: boolean = true;

  /** The screen opens later, never at once. One that is open already hears of the new context. */
  static start<K extends Command>(this: abstract new () => K, ...args: StartArgs<K>): void {
    const command = new (this as Ctor<K>)();
    command.isOffered = Command.starter === 'game';
    command.turn = Command.turn;
    Command.choose(this);
    if (command.take) command.take(...args);
    else command.context = args[0];
    command.init();
  }

  /** `screen`: the class of its command or of its mediator. */
  static choose(screen: Function): void {
    if (Command.starter === 'player') Command.chosen = { screen };
  }

  /** The player taps a tab. Call it before the tab asks for anything: that answer is still wanted. */
  static turnPage(tab: Sprite): void {
    const { popups } = GameApp.getInstance();
    const screen = Facade.getMediators().find(({ viewComponent: view }) => popups.includes(view) && view.contains(tab));
    if (screen) Command.choose(screen.constructor);
  }

  /**
   * For what the game opens by itself: `open` starts the commands. The player may have gone on before they are here: `turn` looks.
   * What is offered within another offer takes its turn.
   */
  static offer(open: () => void, turn: Turn | null = Command.turn): void {
    Command.startAs('game', open, turn);
  }

  /** For what follows from a message of the server. */
  static tell(handle: () => void): void {
    Command.startAs('server', handle);
  }

  private static startAs(starter: typeof Command.starter, start: () => void, turn: Turn | null = null): void {
    const outer = [Command.starter, Command.turn] as const;
    [Command.starter, Command.turn] = [starter, turn];
    try {
      start();
    } finally {
      [Command.starter, Command.turn] = outer;
    }
  }

  get module(): ModuleName {
    return (this.constructor as typeof Command).module;
  }

  /** A command that is started with several arguments declares them here, and keeps them. */
  take?(...args: unknown[]): void;

  /** The script that brings its screen. */
  get script(): string {
    return scriptOf[this.constructor.name] ?? this.module;
  }

  init(): void {
    Command.opener(this);
  }

  /** Opens the screen, now that all is loaded. */
  run(): void {
    const run = Command.runs.get(this.constructor);
    if (run) {
      run(this);
      return;
    }
    reportFault(new Error('its script brings no screen'), this.constructor.name);
    this.notOpened();
  }

  /** More to load before the screen is made. */
  initRes(): ResRequest[] {
    return [];
  }

  /** What it shows besides: asked for at the same time, though the screen is made without it. */
  alsoShown(): string[] {
    return [];
  }

  /** The opening keeps the loading screen up. */
  screenLoading(): boolean {
    return false;
  }

  /** The screen could not be opened. Whatever waits for its end goes on here. */
  notOpened(): void {
    if (this.isVital) askAgain(this);
  }
}

/** Vital commands that have failed, by their classes. One question stands for all of them. */
const failed = new Map<Function, Command>();

function askAgain(command: Command): void {
  failed.set(command.constructor, command);
  Facade.addNotify('LOGOUT', failed, failed.clear);
  AlertView.alert(AlertContext.onlyWay(loss.text, tryAgain, TRY_AGAIN));
}

function tryAgain(): void {
  const commands = [...failed.values()];
  failed.clear();
  for (const command of commands) command.init();
}

/** Loads the feature's script beside what else the command needs; then the screen shows. */
class Opening {
  private readonly missing = new Set(['script', 'pictures']);
  /** Whoever logs out doesn't want to see it any more. */
  private dropped = false;
  private readonly condition = Command.condition;
  private readonly wait: Wait;
  private mayShow: Notifications['STAGE_TAKEN'] = () => true;
  /** Nobody waits for what is offered: it comes when all that it shows is here. */
  private isWhole = () => true;

  constructor(private readonly command: Command) {
    this.wait = new Wait(command.isOffered);
    Command.opening.add(command);
    Facade.addNotify('LOGOUT', this, () => {
      this.dropped = true;
    });
    Facade.addNotify('STAGE_TAKEN', this, ({ data }) => this.postpone(data));
    const common = command.needsCommon ? Command.commonRes : [];
    const resources = [...common, ...command.initRes()].map((res) => (typeof res === 'string' ? { url: res } : res));
    loader.load(resources, () => this.arrived('pictures'));
    loader.load(command.alsoShown());
    loader.loadScript(command.script, (ready: boolean) => (ready ? this.onScript() : this.fail()));
  }

  private onScript(): void {
    const { command } = this;
    if (command.isOffered && !this.dropped) {
      this.isWhole = Command.previews.get(command.constructor)?.(command) ?? this.isWhole;
      clock.once(null, PATIENCE_MS, this, this.hurry);
    }
    this.arrived('script');
  }

  private hurry(): void {
    this.isWhole = () => true;
    this.arrived('pictures');
  }

  private arrived(part: string): void {
    if (this.missing.delete(part) && !this.missing.size) this.open();
  }

  private open(): void {
    const { command } = this;
    // What the player has asked for meanwhile comes first.
    const isEarly = command.isOffered && [...Command.opening].some((other) => !other.isOffered);
    if (isEarly || !(this.dropped || (this.mayShow(command) && this.isWhole()))) {
      clock.once(null, LOOK_MS, this, this.open);
      return;
    }
    this.end();
    if (this.dropped) return;
    const show = () => command.run();
    if (!(this.condition?.() ?? true)) command.notOpened();
    else if (command.turn) command.turn(show);
    else show();
  }

  private postpone(mayShow: Notifications['STAGE_TAKEN']): void {
    const { command } = this;
    if (command.isVital || command.isOffered || mayShow(command)) return;
    this.mayShow = mayShow;
    this.wait.end();
    Command.opening.delete(command);
    Command.postponed.add(command);
  }

  private fail(): void {
    this.end();
    if (this.dropped) return;
    if (!this.command.isVital) TipsView.showAlert(loss.text);
    this.command.notOpened();
  }

  private end(): void {
    clock.clear(null, this, this.hurry);
    Command.opening.delete(this.command);
    Command.postponed.delete(this.command);
    Facade.removeNotify('LOGOUT', this);
    Facade.removeNotify('STAGE_TAKEN', this);
    this.wait.end(!this.command.screenLoading());
  }
}
