import type { Named } from '@/component/layout';
import { chance, clock, Dispatcher, Ease, Point, type Sprite, TICK_MS, Tween, View } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { EffectView } from '../clip/EffectView';
import type layout from './FloorBoard.layout';
import { CELL, FloorGame, type FloorLevel, PLACES, SIZES, TILE } from './FloorGame';
import { type FloorItem, LEFT_STACK, RIGHT_STACK } from './FloorItem';
import { FloorItemView } from './FloorItemView';

export interface FloorBoardOptions {
  /** Where the pictures of the tiles lie. */
  folder: string;
  /** How often each tool may be used in a game. */
  free: number;
  /** With some of these left, a tool that is used up raises "PROP_DISRUPT", "PROP_RETURN" or "PROP_OUT". */
  extra?: number;
  /** Tiles rest during a shuffle. */
  restsInShuffle?: boolean;
}

/** What a tool raises that is used up. */
const USED_UP = { disrupt: 'PROP_DISRUPT', return: 'PROP_RETURN', out: 'PROP_OUT' };
type Tool = keyof typeof USED_UP;

const FLIGHT_MS = 320;
const SLIDE_MS = 480;
const VANISH = 'strengthen_succ';
const SOUNDS = { take: 9221, vanish: 9222, shuffle: 9223 };

/** Around the floors. */
const MARGIN = 44;
/** Tiles of a stack lie so far apart. */
const STACK_STEP = 12;
/** Both stacks leave the stage so far during a shuffle. */
const AWAY = 420;
const OUT_PLACES = 3;

/** A shuffle lasts some ticks for each tile, up to a limit; tiles show another picture every so many. */
const SPIN = { each: 4, most: 40, change: 10, radius: 100 };

export interface FloorBoard extends Named<typeof layout> {}

/**
 * The table of the tile game. Tiles fly into the row, and three alike vanish. "GAME_OVER" tells whether all are gone (true), or
 * whether the row is full.
 */
export class FloorBoard extends View {
  game!: FloorGame;
  gameOver = false;
  /** A shuffle runs. */
  isSpinning = false;

  private readonly itemViewMap = new Map<string, FloorItemView>();
  private readonly waitViewMap = new Map<string, FloorItemView>();
  private readonly outViewMap = new Map<string, FloorItemView>();
  /** What is left of each tool. */
  readonly uses: Record<Tool, { free: number; extra: number }> = {
    disrupt: { free: 0, extra: 0 },
    return: { free: 0, extra: 0 },
    out: { free: 0, extra: 0 },
  };
  private spinTime = 0;

  constructor(private readonly options: FloorBoardOptions) {
    super();
    this.createView('FloorBoard');
    this.infoView.takesEachTap = true;
    this.disruptBtn.on('click', this, this.startDisrupt);
    this.returnBtn.on('click', this, this.onReturn);
    this.outBtn.on('click', this, this.onOut);
    this.on('SELECT_FLOOR', this, this.onSelect);
  }

  /** Deals a level. */
  start(level: FloorLevel): void {
    const { free, extra = 0 } = this.options;
    this.game = new FloorGame(level);
    this.gameOver = false;
    this.stopSpin();
    for (const tool of Object.keys(this.uses) as Tool[]) this.uses[tool] = { free, extra };
    for (const views of [this.itemViewMap, this.waitViewMap, this.outViewMap]) {
      for (const view of views.values()) view.destroy();
      views.clear();
    }
    this.centre();
    this.refreshAll();
  }

  /** The floors take the room above the stacks. */
  override changeSize(): void {
    super.changeSize();
    if (!this.stackBox) return;
    const room = this.height - this.stackBox.bottom - this.stackBox.height;
    const [width, height] = [CELL.width, CELL.height].map((cell) => SIZES[0] * cell + MARGIN);
    this.infoView.pos(this.width / 2, room / 2).scale(Math.min(this.width / width, room / height));
  }

  onSelect(item: FloorItem): void {
    if (this.gameOver || (this.isSpinning && this.options.restsInShuffle) || !this.game.take(item)) return;
    SoundUtil.playTemplate(SOUNDS.take);
    this.refreshAll();
    this.checkGameOver();
  }

  startDisrupt(): void {
    if (this.isSpinning || !this.use('disrupt')) return;
    this.game.lastFloorItem = null;
    this.isSpinning = true;
    this.spinTime = 0;
    for (const view of this.itemViewMap.values()) view.disruptOffset = 0;
    SoundUtil.playTemplate(SOUNDS.shuffle);
    this.slideStacks(AWAY);
    clock.eachFrame(this, this, this.onFrame);
  }

  onReturn(): void {
    if (!this.game.lastFloorItem || !this.use('return')) return;
    this.game.undo();
    this.refreshAll();
  }

  onOut(): void {
    if (this.game.waitList.length < OUT_PLACES || !this.use('out')) return;
    this.game.moveOut();
    this.refreshAll();
  }

  /** Whether the tool may be used now. */
  private use(tool: Tool): boolean {
    const { free, extra } = this.uses[tool];
    if (free > 0) this.uses[tool].free--;
    else if (extra > 0) Dispatcher.dispatch(this, USED_UP[tool]);
    return free > 0;
  }

  /** The row comes first: its tiles fly from where they still lie. */
  private refreshAll(): void {
    this.refreshWait();
    this.refreshOut();
    this.refreshFloors();
    this.refreshTools();
  }

  private refreshFloors(): void {
    const { game, itemViewMap, infoView, leftView, rightView } = this;
    const stay = new Set(game.source.map((item) => item.getKey()));
    dropAll(itemViewMap, (key) => !stay.has(key));
    for (const item of [...game.source].sort((a, b) => a.z - b.z)) {
      const parent = item.z > 0 ? infoView : item.z === LEFT_STACK ? leftView : rightView;
      const known = itemViewMap.get(item.getKey());
      const view = known ?? this.createItem(item, itemViewMap);
      parent.addChild(view);
      if (known) view.draw();
      else view.drawAtOnce();
      if (item.z > 0 && !this.isSpinning) {
        const { x, y } = game.placeOf(item);
        view.pos(x, y);
      }
    }
    for (const z of [LEFT_STACK, RIGHT_STACK]) {
      const step = z === LEFT_STACK ? STACK_STEP : -STACK_STEP;
      for (const [i, item] of game.stackOf(z).entries()) itemViewMap.get(item.getKey())!.pos(i * step, 0);
    }
  }

  private refreshWait(): void {
    const { game, waitViewMap, waitView } = this;
    for (const [i, item] of game.waitList.entries()) {
      const view = waitViewMap.get(item.getKey()) ?? this.bringToRow(item);
      const x = waitView.width / 2 + (i - (PLACES - 1) / 2) * TILE.width;
      const y = waitView.height / 2;
      if (item.flying || (view.x === x && view.y === y)) continue;
      item.flying = true;
      Tween.to(view, { x, y }, SpeedUtil.transformTime(FLIGHT_MS), Ease.sineInOut, () => this.flyEnd(item));
    }
    const stay = new Set(game.waitList.map((item) => item.getKey()));
    dropAll(waitViewMap, (key) => !stay.has(key));
  }

  private refreshOut(): void {
    const { game, outViewMap, waitView } = this;
    const stay = new Set(game.outList.map((item) => item.getKey()));
    dropAll(outViewMap, (key) => !stay.has(key));
    for (const [i, item] of game.outList.entries()) {
      const view = outViewMap.get(item.getKey()) ?? this.createItem(item, outViewMap);
      waitView.addChild(view).drawAtOnce();
      view.pos(waitView.width / 2 + ((i % OUT_PLACES) - 1) * TILE.width, -TILE.height / 2 - 26);
    }
  }

  private refreshTools(): void {
    for (const [tool, button] of [
      ['disrupt', this.disruptBtn],
      ['return', this.returnBtn],
      ['out', this.outBtn],
    ] as const) {
      const { free, extra } = this.uses[tool];
      button.gray = !free && !extra;
    }
  }

  private createItem(item: FloorItem, views: Map<string, FloorItemView>): FloorItemView {
    const view = new FloorItemView(item, this.options.folder);
    views.set(item.getKey(), view);
    return view;
  }

  /** It begins where it is seen last. */
  private bringToRow(item: FloorItem): FloorItemView {
    const key = item.getKey();
    const last = this.itemViewMap.get(key) ?? this.outViewMap.get(key);
    const view = this.waitView.addChild(this.createItem(item, this.waitViewMap));
    view.drawAtOnce();
    if (!last) return view;
    const { x, y } = this.waitView.globalToLocal(last.parent!.localToGlobal(new Point(last.x, last.y)));
    return view.pos(x, y);
  }

  private flyEnd(item: FloorItem): void {
    item.flying = false;
    const removed = this.game.checkRemove();
    for (const one of removed) this.vanish(one);
    if (removed.length) SoundUtil.playTemplate(SOUNDS.vanish);
    this.refreshAll();
    this.checkGameOver();
  }

  private vanish(item: FloorItem): void {
    const view = this.waitViewMap.get(item.getKey());
    if (!view) return;
    const effect = this.waitView.addChild(EffectView.create()).pos(view.x, view.y);
    effect.setData(VANISH, true, false, null, null, () => effect.recover());
  }

  private checkGameOver(): void {
    const { game, gameOver } = this;
    if (gameOver || !(game.isLost || game.isCleared)) return;
    this.gameOver = true;
    Dispatcher.dispatch(this, 'GAME_OVER', game.isCleared);
  }

  /** The tiles circle the middle of the table once. */
  private readonly onFrame = (ms: number) => {
    const views = [...this.itemViewMap.values()].filter(({ item }) => item.z > 0);
    const count = views.length;
    const lasts = Math.min(SPIN.most, SPIN.each * count);
    const before = this.spinTime / TICK_MS;
    this.spinTime += ms;
    const tick = this.spinTime / TICK_MS;
    if (tick >= lasts) {
      this.endDisrupt();
      return;
    }
    const changes = !before || Math.floor(before / SPIN.change) !== Math.floor(tick / SPIN.change);
    const kinds = views.map(({ item }) => item.type);
    for (const [i, view] of views.entries()) {
      if (changes) view.draw(kinds[Math.floor(chance() * count)]);
      view.disruptOffset ||= chance() * Math.min(200, 5 * count);
      const angle = (Math.PI / (lasts / 2)) * (tick - (lasts / count) * (i + 1));
      const radius = SPIN.radius + view.disruptOffset;
      view.pos(Math.cos(angle) * radius, Math.sin(angle) * radius);
    }
  };

  private endDisrupt(): void {
    this.stopSpin();
    this.game.disrupt();
    this.centre();
    this.refreshAll();
  }

  /** The last floor is seldom full, and a small game has no other. */
  private centre(): void {
    const { game, infoView } = this;
    const heights = game.source.filter(({ z }) => z > 0).map((item) => game.placeOf(item).y);
    if (heights.length) infoView.pivotY = (Math.min(...heights) + Math.max(...heights)) / 2;
  }

  private stopSpin(): void {
    this.isSpinning = false;
    clock.clear(this, this, this.onFrame);
    this.slideStacks(0);
  }

  private slideStacks(way: number): void {
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    Tween.to(this.leftView, { x: 62 - way }, ms, Ease.sineInOut, null, 0, true);
    Tween.to(this.rightView, { x: 658 + way }, ms, Ease.sineInOut, null, 0, true);
  }
}

function dropAll(views: Map<string, Sprite>, isGone: (key: string) => boolean): void {
  for (const [key, view] of views) {
    if (!isGone(key)) continue;
    view.destroy();
    views.delete(key);
  }
}
