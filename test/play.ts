/// <reference types="vite/types/importMeta.d.ts" />
import '@/model/meta/areas';
import { installPopups } from '@/component/popups';
import { restOfKit } from '@/conf/addresses';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command, type Ctor, Facade, Service } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import {
  AssetsPool,
  addLayouts,
  Button,
  clock,
  type LayoutNode,
  loader,
  Point,
  pointer,
  Sprite,
  Stage,
  titleFont,
} from '@/engine';
import type { openStage } from '@/engine/main';
import { AssetsUtil } from '@/media/AssetsUtil';
import { beginServices } from '@/model/service/begin';
import * as services from '@/model/service/services';
import { GameApp } from '@/view';
import { isBeforePlay } from '../tools/pack';
import { NOON, startWorld, type WorldOptions } from '../world';
import { Console } from '../world/http/Console';
import { joinWorld, reachWorld } from '../world/joinWorld';
import { lookAtAll } from '../world/shell/lookedAt';
import { openBlind } from './blind';
import { beginWithoutLate, bringFor, endWithoutLate, noteEarlyScreens } from './late';

/** What a screen may take to come, in real time: a little less than the test itself may. */
const PATIENCE_MS = 200_000;
/** Opening animations are over by then. */
export const OPENING_MS = 600;
const STRIDE_MS = 300;
const COMING_MS = 10_000;
const FRAME_MS = 20;
/** The games of a file ask for the same pictures: they stay for the next ones, as long as all of them take no more. */
const ROOM = 300e6;
AssetsPool.room = ROOM;

const tables = import.meta.glob('../src/modules/**/screens.ts');
const moduleLayouts = import.meta.glob<LayoutNode>('../src/modules/**/*.layout.ts', { import: 'default' });
const sharedLayouts = import.meta.glob<LayoutNode>('../src/{view,component}/**/*.layout.ts', { import: 'default' });

type Layouts = Record<string, () => Promise<LayoutNode>>;

async function readLayouts(files: Layouts): Promise<void> {
  const trees = await Promise.all(
    Object.entries(files).map(async ([path, read]) => [path.replace(/^.*\/|\.layout\.ts$/g, ''), await read()]),
  );
  addLayouts(Object.fromEntries(trees));
}

let modulesOnTheirWay = 0;

/** Here all screens come with the first script: only the build knows which need which. */
export async function loadAllScreens(): Promise<void> {
  modulesOnTheirWay++;
  try {
    await Promise.all([readLayouts(moduleLayouts), ...Object.values(tables).map((read) => read())]);
  } finally {
    modulesOnTheirWay--;
  }
}

/** Those that a phone has before play. */
async function loadEarlyScreens(): Promise<void> {
  const early = Object.keys(tables).filter((path) => isBeforePlay(path.replace(/^.*\/modules\/|\/screens\.ts$/g, '')));
  await Promise.all(early.map((path) => tables[path]!()));
  noteEarlyScreens();
}

export const isLoading = () => loader.isBusy || modulesOnTheirWay > 0;
/** It takes its time, but nothing else keeps it from the stage. */
const isOfferComing = () => [...Command.opening].some(({ isOffered }) => isOffered);

const frame = typeof document === 'undefined' ? null : document.createElement('div');
let screen: ReturnType<typeof openStage> | null = null;

/** Shows the stage. It can't be drawn in Node, where the code for that doesn't even load. */
function openPage(shown: HTMLElement) {
  document.body.style.margin = '0';
  shown.style.cssText = 'position:relative;width:720px;height:1280px';
  document.body.append(shown);
  titleFont.start();
  return import('@/engine/main').then((main) => main.openStage(shown));
}

/** One canvas serves all tests of a page. */
async function openFrame(): Promise<NonNullable<Awaited<ReturnType<typeof openStage>>>> {
  if (!screen) {
    ClientConfig.assets = '/assets/';
    AssetsUtil.init();
    loader.importModule = (script) => loadAllScreens().then(() => bringFor(script));
    screen = frame ? openPage(frame) : Promise.resolve(openBlind());
    await Promise.all([
      readLayouts(sharedLayouts),
      loadEarlyScreens(),
      // As on a phone, where no picture comes before the stage: the card would know nothing of it until it is seen.
      screen.then(() => new Promise((done) => loader.load(restOfKit, done))),
    ]);
  }
  const opened = await screen;
  if (!opened) throw new Error('this browser has no WebGL');
  if (!frame) return opened;
  // Time passes by hand, so that no test waits for an animation.
  clock.stop();
  paints(opened.canvas, false);
  return opened;
}

/** The stage follows its frame, sooner or later: both have to agree. */
function fitFrame(canvas: Game['canvas'], height: number): void {
  if (frame) frame.style.height = `${height}px`;
  canvas.fit(720, height);
}

/** The processor plays the card here, and filling pixels is most of its work. So it fills none but for a photograph. */
function paints(canvas: HTMLCanvasElement, isOn: boolean): void {
  const gl = canvas.getContext('webgl2');
  if (isOn) gl?.disable(gl.RASTERIZER_DISCARD);
  else gl?.enable(gl.RASTERIZER_DISCARD);
  canvas.style.opacity = '0';
}

/** Ends the world of the game before. */
let end = async () => {};

export interface PlayOptions extends WorldOptions {
  /** Height of the stage: 1280 to 1580. */
  height?: number;
  /** Opens the main view and the scene, too, as at the start of play. Most tests look at one screen alone. */
  whole?: boolean;
  /**
   * Begins with the login, as the start page does. Everything opens that a player sees, and what comes to his phone after the start
   * comes here, too, when he has been in play for a while or opens a screen that needs it. All other games begin with all of it.
   */
  login?: boolean;
}

/**
 * The game on a stage, against a world of its own:
 *
 *     const game = await play();
 *     const view = await game.open(MailCmd);
 *     await game.tap('attachBtn');
 *     expect(game.text).toContain('領取成功');
 *     expect(game.player.bag.count(10100001)).toBe(50);
 */
export async function play(
  account = 'player',
  { height = 1280, whole = false, login = false, runs = true, ...options }: PlayOptions = {},
) {
  await end();
  // All tests of a page share its storage: each game has a phone of its own.
  globalThis.localStorage?.clear();
  const canvas = await openFrame();
  Facade.reset();
  Service.reset();
  uiCalls.length = 0;
  fitFrame(canvas, height);
  const app = GameApp.open();
  installPopups();
  endWithoutLate();
  if (login) {
    beginWithoutLate();
    beginServices();
  } else for (const service of Object.values(services)) Facade.getService<Service>(service as Ctor<Service>);

  if (options.everyday) lookAtAll(localStorage, options.now ?? NOON);
  const world = await startWorld(options);
  const { opener } = Command;
  if (!whole && !login) Command.opener = () => {};
  const { settle, stop, reconnect } = await (login ? reachWorld : joinWorld)(world, account);
  // Until then it stood still, so that the role began as in the games before.
  if (runs) world.clock.run();
  // The start of play asks for the scene, whose answer would else open it later.
  await settle();
  Command.opener = opener;
  end = async () => {
    for (const mediator of Facade.getMediators()) Facade.removeMediator(mediator);
    // What the end of one has brought would come into the next game.
    if (isOfferComing()) Facade.notify('LOGOUT');
    await stop();
  };
  // A screen that is looked at alone stays alone.
  const comeBack = async () => {
    if (!whole && !login) Command.opener = () => {};
    await reconnect().finally(() => (Command.opener = opener));
  };
  const game = new Game(app, world, account, settle, canvas, comeBack);
  if (login) Facade.getService(services.AccountService).doLogin();
  else if (whole) {
    await game.until(() => app.mainView && app.surfaceLayer.numChildren, 'the main view never came');
    await game.rest();
  }
  return game;
}

type World = Awaited<ReturnType<typeof startWorld>>;
type Joined = Awaited<ReturnType<typeof joinWorld>>;
type CommandClass<C> = Ctor<Command<C>> & { start(context?: C): void };

export class Game {
  /** For how many ms of play `until` waits. */
  patience = Number.POSITIVE_INFINITY;

  constructor(
    readonly app: GameApp,
    readonly world: World,
    private readonly account: string,
    /** Until the server has answered, and the checks that follow have run. */
    readonly settle: Joined['settle'],
    readonly canvas: Awaited<ReturnType<typeof openFrame>>,
    private readonly comeBack: () => Promise<void>,
  ) {}

  /** The role on the server's side. */
  get player(): Joined['player'] {
    return this.world.player(this.account, '1');
  }

  /** Presses the switch of the operator's console whose name begins so, and waits for what follows. */
  async press(name: string, value = ''): Promise<void> {
    const operator = new Console(this.world);
    const all = operator.state.groups.flatMap((group) => group.switches.map((title) => ({ group: group.name, title })));
    const found = all.find(({ title }) => title.split(' (')[0] === name) ?? all.find((s) => s.title.startsWith(name));
    const result = found ? await operator.press(found.group, found.title, value) : 'there is none';
    if (result !== '完成') throw new Error(`switch ${name}: ${result}`);
    await this.rest();
  }

  /** The line breaks, and the client comes back by itself. */
  async reconnect(): Promise<void> {
    await this.comeBack();
    await this.rest();
  }

  /** Takes all that is open off the stage: for tests of pieces, which can share a game. */
  clear(): void {
    for (const mediator of Facade.getMediators().toReversed()) Facade.removeMediator(mediator);
    for (const open of this.app.children.flatMap((layer) => layer.children)) open.destroy();
  }

  /** Opens a command's screen and gives its view. */
  async open<C, V = any>(command: CommandClass<C>, context?: C): Promise<V> {
    const opened = () => Facade.getMediators().find((mediator) => mediator.command instanceof command);
    let hasFailed = false;
    const { notOpened } = command.prototype;
    command.prototype.notOpened = function (this: Command<C>) {
      hasFailed = true;
      notOpened.call(this);
    };
    command.start(context);
    await this.until(() => hasFailed || opened(), `${command.name} took too long`);
    command.prototype.notOpened = notOpened;
    if (hasFailed) throw new Error(`${command.name} opened no screen`);
    await this.rest();
    return opened()?.viewComponent as V;
  }

  /** Taps a node where the player sees it: by its name, its label, or the sprite itself. Waits for what follows. */
  async tap(what: string | Sprite): Promise<void> {
    if (typeof what === 'string') await this.unfold(what);
    const node = what instanceof Sprite ? what : this.find(what);
    if (await this.tapIfFree(node)) return;
    const hit = hitOn(node);
    throw new Error(`${describe(node)} takes no tap: ${hit ? `${describe(hit)} lies above it` : 'nothing is there'}`);
  }

  /** Taps these one after the other, each as soon as it has come. */
  async tapInTurn(...names: string[]): Promise<void> {
    for (const name of names) {
      await this.tap(await this.waitFor(name));
      await this.rest();
    }
  }

  /** False, and no tap, when something lies above it. */
  async tapIfFree(node: Sprite): Promise<boolean> {
    const hit = hitOn(node);
    if (!hit || !(node.contains(hit) || hit.contains(node))) return false;
    const { x, y } = middleOf(node);
    await this.tapAt(x, y);
    return true;
  }

  /** Taps a point of the stage. */
  async tapAt(x: number, y: number): Promise<void> {
    pointer.down(x, y);
    this.wait(60);
    pointer.up(x, y);
    await this.rest(100);
  }

  /** The topmost node that shows and has this name, or this label. */
  find<S extends Sprite = any>(what: string): S {
    const found = named(this.app, what);
    if (!found) throw new Error(`nothing that shows is called ${what}`);
    return found as S;
  }

  /** As `find`, for what is still to come: lets up to ten seconds of the game pass, and then its opening. */
  async waitFor<S extends Sprite = any>(what: string): Promise<S> {
    await this.unfold(what);
    if (named(this.app, what)) return this.find(what);
    const end = clock.now + COMING_MS;
    await this.until(() => named(this.app, what) || clock.now > end);
    await this.rest();
    return this.find(what);
  }

  /** An entry of the main screen may stand behind 更多. */
  private async unfold(what: string): Promise<void> {
    if (!/^feature\d+$/.test(what) || named(this.app, what)) return;
    // While the hero walks, 更多 is folded away itself.
    if (this.shows('unfoldBtn')) await this.tapIfFree(this.find('unfoldBtn'));
    if (named(this.app, what) || !this.shows('moreBtn')) return;
    await this.tapIfFree(this.find('moreBtn'));
    await this.rest();
  }

  /** Everything of a class that shows, from the back to the front. */
  all<S extends Sprite>(kind: abstract new (...args: any[]) => S): S[] {
    return shown(this.app).filter((node): node is S => node instanceof kind);
  }

  shows(name: string): boolean {
    return shown(this.app).some((node) => node.name === name);
  }

  /** Everything that can be read on the stage, one line for each sprite that writes. */
  get text(): string {
    this.wait(0);
    return shown(this.app).map(textOf).filter(Boolean).join('\n');
  }

  /** Until that can be read somewhere. */
  async waitForText(text: string): Promise<void> {
    await this.until(() => this.text.includes(text), `${text} never showed`);
  }

  /** Lets time pass at once. */
  wait(ms: number): void {
    clock.advance(ms);
  }

  /** Until the server has answered, all pictures are here and so much time has passed. */
  async rest(ms = OPENING_MS): Promise<void> {
    await this.settle();
    for (const time of [ms, FRAME_MS]) {
      await this.until(() => !(isLoading() || isOfferComing()), 'loading never ends');
      this.wait(time);
    }
  }

  /** Lets time pass as a player sees it: what is asked for on the way, of the server or as a file, comes on the way. */
  async pass(ms: number): Promise<void> {
    const end = clock.now + ms;
    while (clock.now < end || isLoading()) {
      // Without a connection nothing else gives the operator's answers their turn.
      if (!Service.isConnected()) await new Promise((done) => setTimeout(done));
      await this.settle();
      await this.until(() => !isLoading(), 'loading never ends');
      const stop = Math.min(end, clock.now + STRIDE_MS);
      do this.wait(FRAME_MS);
      while (clock.now < stop && !isLoading());
    }
  }

  /** Lets time pass until something is true. It stands still while files load, so that a slow machine plays the same game. */
  async until(isTrue: () => unknown, otherwise = 'it never came true'): Promise<void> {
    const end = performance.now() + PATIENCE_MS;
    const last = clock.now + this.patience;
    while (!isTrue()) {
      if (performance.now() > end || clock.now > last) throw new Error(otherwise);
      await new Promise((done) => setTimeout(done, 2));
      this.wait(isLoading() ? 0 : FRAME_MS);
    }
  }

  /** Gives the stage another height, as a phone that is turned or folded does. */
  resize(height: number): void {
    fitFrame(this.canvas, height);
    this.wait(FRAME_MS);
  }

  /** How many pictures are drawn in so many frames; none while nothing changes. */
  drawn(frames: number): number {
    const before = this.canvas.stats.pictures;
    for (let i = 0; i < frames; i++) {
      this.wait(FRAME_MS);
      this.canvas.draw();
    }
    return this.canvas.stats.pictures - before;
  }

  /** Draws until all that shows is here: some pictures are asked for only then, and others have given their memory back. */
  async develop(): Promise<void> {
    for (let round = 0; round < 5; round++) {
      this.drawAll();
      await new Promise((done) => setTimeout(done));
      if (!isLoading()) return;
      await this.until(() => !isLoading(), 'loading never ends');
    }
  }

  /** The picture as it is now. */
  photo(): HTMLCanvasElement {
    const { canvas } = this.canvas;
    this.drawAll();
    paints(canvas, true);
    this.canvas.redraw();
    const copy = Object.assign(document.createElement('canvas'), { width: canvas.width, height: canvas.height });
    copy.getContext('2d', { willReadFrequently: true })!.drawImage(canvas, 0, 0);
    paints(canvas, false);
    return copy;
  }

  /** Only so many pictures go to the card with each frame. A stage that has them all isn't drawn again. */
  private drawAll(): void {
    for (let i = 0; i < 30; i++) {
      this.wait(0);
      this.canvas.draw();
    }
  }
}

export function middleOf(node: Sprite): Point {
  const { x, y, width, height } = node.getOwnBounds();
  return node.localToGlobal(new Point(x + width / 2, y + height / 2));
}

function hitOn(node: Sprite): Sprite | null {
  const { x, y } = middleOf(node);
  return Stage.root.findHit(x, y);
}

/** All sprites that show, from the back to the front. */
export function shown(sprite: Sprite): Sprite[] {
  if (!sprite.visible || !sprite.alpha) return [];
  return [sprite, ...sprite.children.flatMap(shown)];
}

export function named(root: Sprite, what: string): Sprite | undefined {
  const nodes = shown(root).reverse();
  return (
    nodes.find((node) => node.name === what) ??
    nodes.find((node) => node instanceof Button && node.label === what) ??
    nodes.find((node) => textOf(node) === what)
  );
}

export function textOf(sprite: Sprite): string {
  const texts = (sprite.ownGraphics?.cmds ?? []) as readonly { text?: { text?: string } }[];
  return texts.map((cmd) => cmd.text?.text ?? '').join('');
}

const describe = (sprite: Sprite) => `${sprite.constructor.name}${sprite.name ? ` "${sprite.name}"` : ''}`;
