import { DrawCmd } from '../display/DrawCmd';
import type { QuadList } from '../display/QuadList';
import { Sprite } from '../display/Sprite';
import type { Texture } from '../texture/Texture';
import { clock, TICK_MS } from '../time/Clock';
import { type Figure, POSE_SIZE, placeParts } from './Figure';

const WHITE = 0xffffff;

/** A new action starts from how the figure stands, and gets into its own course within these ticks. */
const BLEND_TICKS = 3;

/** Draws all parts of a figure in one go. */
export class FigureCmd extends DrawCmd {
  readonly values: Float32Array;
  readonly matrices: Float32Array;
  readonly pictures: (Texture | null)[] = [];
  /** What it does for long: it stands, or lies there. */
  lasting = '';

  constructor(readonly figure: Figure) {
    const { x, y, width, height } = figure.bounds;
    super(x, y, width, height);
    this.values = new Float32Array(figure.parts.length * POSE_SIZE);
    this.matrices = new Float32Array(this.values.length);
  }

  override get textures(): readonly Texture[] {
    return this.pictures.filter((picture) => picture !== null);
  }

  build(out: QuadList): void {
    const m = this.matrices;
    const { parts } = this.figure;
    for (let i = 0; i < parts.length; i++) {
      const t = this.pictures[i];
      const at = i * POSE_SIZE;
      const alpha = this.values[at + 5]!;
      if (!t || alpha <= 0) continue;
      const left = t.offsetX - parts[i]!.pinX;
      const top = t.offsetY - parts[i]!.pinY;
      const x = m[at]! * left + m[at + 2]! * top + m[at + 4]!;
      const y = m[at + 1]! * left + m[at + 3]! * top + m[at + 5]!;
      const rightX = m[at]! * t.width;
      const rightY = m[at + 1]! * t.width;
      const downX = m[at + 2]! * t.height;
      const downY = m[at + 3]! * t.height;
      const { source } = t;
      const u0 = t.x / source.width;
      const v0 = t.y / source.height;
      const u1 = (t.x + t.width) / source.width;
      const v1 = (t.y + t.height) / source.height;
      const x2 = x + rightX + downX;
      const y2 = y + rightY + downY;
      out.quad(t.source, WHITE, alpha, 0, x, y, x + rightX, y + rightY, x2, y2, x + downX, y + downY, u0, v0, u1, v1);
    }
  }
}

/**
 * A figure of parts that moves through its actions. Raises "stopped" when an action that doesn't loop has ended, and
 * "label" with the name of each mark that it passes.
 */
export class Skeleton extends Sprite {
  /** False: it moves on only by `update`, as in fights. */
  autoPlay = true;
  /** Its pictures take the place of those that the same parts have here: another weapon in the hand. */
  borrowed: Figure | null = null;

  private drawing: FigureCmd | null = null;
  private action = '';
  private loops = false;
  private playing = false;
  private held = false;
  private time = 0;
  private nextLabel = 0;
  private blend = 1;
  private before: Float32Array | null = null;

  /** The figure that `loader` gave for its address. */
  get templet(): Figure | null {
    return this.drawing?.figure ?? null;
  }

  set templet(figure: Figure | null) {
    if (figure === this.templet) return;
    this.graphics.clear();
    this.playing = false;
    this.action = '';
    this.before = null;
    this.drawing = figure && this.graphics.add(new FigureCmd(figure));
    if (figure) clock.eachFrame(this, this, this.onDisplay);
    else clock.clear(this, this, this.onDisplay);
  }

  /** By name or number. An unknown action gives the first. `force` false: one that plays already goes on. */
  play(action: string | number, loop: boolean, force = true): void {
    const { templet } = this;
    if (!templet) return;
    const names = [...templet.actions.keys()];
    const name = typeof action === 'number' ? names[action] : action;
    const known = name !== undefined && templet.actions.has(name) ? name : (names[0] ?? '');
    if (!force && this.playing && known === this.action) return;
    this.before = this.action ? this.drawing!.values.slice() : null;
    this.blend = this.before ? 0 : 1;
    this.action = known;
    this.loops = loop;
    if (loop) this.drawing!.lasting = known;
    this.held = false;
    this.time = 0;
    this.nextLabel = 0;
    this.playing = templet.actions.has(known);
    this.draw();
  }

  /** Ends the action where it is. */
  stop(): void {
    if (!this.playing) return;
    this.playing = false;
    this.event('stopped');
  }

  paused(): void {
    this.held = true;
  }

  resume(): void {
    this.held = false;
  }

  /** How far to the left it reaches between two heights, at rest. Infinite where there is nothing of it. */
  leftBetween(top: number, bottom: number): number {
    const { templet } = this;
    if (!templet) return Number.POSITIVE_INFINITY;
    const pictures: (Texture | null)[] = [];
    this.borrow(templet, pictures);
    return templet.leftBetween(top, bottom, pictures);
  }

  /** Ticks that the action takes. */
  get total(): number {
    return this.templet?.actions.get(this.action)?.ticks ?? 0;
  }

  /** Ticks of the action that have passed. */
  get index(): number {
    return Math.floor(this.time);
  }

  /** Goes on by one tick. `render` false: counts on and draws nothing. */
  update(render = true): void {
    this.move(1, render);
  }

  private readonly onDisplay = (ms: number) => {
    if (this.autoPlay) this.move(ms / TICK_MS, true);
  };

  private move(ticks: number, render: boolean): void {
    const action = this.templet?.actions.get(this.action);
    if (!action || !this.playing || this.held) return;
    this.blend = Math.min(1, this.blend + ticks / BLEND_TICKS);
    this.time += ticks;
    while (this.playing) {
      const label = action.labels[this.nextLabel];
      if (label && label[1] <= this.time) {
        this.nextLabel++;
        this.event('label', label[0]);
        // Whoever heard it may have started something else.
        if (this.templet?.actions.get(this.action) !== action) return;
      } else if (this.time < action.ticks) break;
      else if (this.loops) {
        this.time -= action.ticks;
        this.nextLabel = 0;
      } else {
        this.time = action.ticks;
        this.playing = false;
        if (render) this.draw();
        this.event('stopped');
        return;
      }
    }
    if (render && this.isSeen) this.draw();
  }

  private borrow({ indexes }: Figure, pictures: (Texture | null)[]): void {
    const { borrowed } = this;
    for (const [name, i] of borrowed?.indexes ?? []) {
      const own = indexes.get(name);
      const { picture } = borrowed!.parts[i]!;
      if (picture && own !== undefined) pictures[own] = picture;
    }
  }

  private draw(): void {
    const { drawing, before, blend } = this;
    const action = drawing?.figure.actions.get(this.action);
    if (!drawing || !action) return;
    const { figure, values, matrices, pictures } = drawing;
    figure.pose(action, this.time, values, pictures);
    this.borrow(figure, pictures);
    if (before && blend < 1)
      for (let i = 0; i < values.length; i++) values[i] = before[i]! + (values[i]! - before[i]!) * blend;
    placeParts(figure, values, matrices);
    this.graphics.change();
  }
}
