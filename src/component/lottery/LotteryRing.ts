import { TextureUtil } from '@/component/layout/TextureUtil';
import { Handler, type Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { DataUtil } from '@/utils/DataUtil';
import { EffectView } from '../clip/EffectView';
import { LotteryTween } from '../decoration/LotteryTween';

export interface RingLook {
  shape: 'square' | 'circle';
  /** From edge to edge, with the cells. */
  size: number;
  /** Where the first cell stands, in quarters clockwise from the upper left corner or the top of the circle. */
  quarter?: number;
  pace?: Partial<typeof PACE>;
  /** The light stays on what was drawn until the cells are new. */
  staysOnPrize?: boolean;
}

/** The times of `LotteryTween`. How hard the light brakes is drawn anew for each spin. */
const PACE = { laps: 4, fastest: 10, slowest: 48, rest: 0, start: 8, leastBrake: 5, mostBrake: 10 };
const IDLE_STEP_MS = 600;
/** So long the light stays on the prize. */
const IDLE_AFTER_MS = 1000;
/** The light and what it leaves behind on the cells that it has just passed. */
const LIGHTS = [1, 0.5, 0.2];
/** The cell under the light stands out from the ring. */
const LIT_ZOOM = 1.12;
/** Bursts over the prize. */
const BURST = 'tavern_open_card';

/** Cells around a ring, and a light that wanders over them until a draw sends it to the prize. */
export class LotteryRing extends View {
  private readonly cellLayer = this.addChild(new View());
  private readonly lights = LIGHTS.map((alpha) => Object.assign(this.addChild(new View()), { alpha }));
  private ring: readonly Sprite[] = [];
  private lit = 0;
  private tween: LotteryTween | null = null;
  private effect: EffectView | null = null;
  private draw: { prize: number; done: () => void; landed?: () => void } | null = null;

  constructor(private readonly look: RingLook) {
    super();
    this.size(look.size, look.size);
    AssetsUtil.preLoadEffect(BURST);
  }

  get cells(): readonly Sprite[] {
    return this.ring;
  }

  /** The cell that the light is on. */
  get selectedIndex(): number {
    return this.lit;
  }

  /** From `spin` until it has reported. A ring that is destroyed meanwhile never reports: who closes it shows the prize. */
  get isSpinning(): boolean {
    return !!this.draw;
  }

  /** Takes the cells over and puts them clockwise; the last ones are destroyed. A spin that is under way reports first. */
  setCells(cells: readonly Sprite[]): void {
    this.skip();
    for (const cell of this.ring) if (!cells.includes(cell)) cell.destroy();
    this.ring = [...cells];
    const reach = (this.look.size - Math.max(0, ...cells.map(({ width }) => width))) / 2;
    for (const [i, cell] of cells.entries()) {
      const [x, y] = this.placeOf(i / cells.length).map((share) => this.look.size / 2 + share * reach);
      this.cellLayer.addChild(cell).pos(Math.round(x - cell.width / 2), Math.round(y - cell.height / 2));
    }
    this.light(Math.min(this.lit, Math.max(0, cells.length - 1)));
    this.idle();
  }

  /**
   * Runs to the prize and lights it up. `done` runs once, and at once where there is no such cell.
   * `landed`: the light has come to the prize, and the show of it begins; a spin that is cut short leaves that out.
   */
  spin(prize: number, done: () => void, landed?: () => void): void {
    this.skip();
    this.stopIdling();
    this.draw = { prize, done, landed };
    if (!this.ring[prize]) {
      this.skip();
      return;
    }
    const { laps, fastest, slowest, rest, start, leastBrake, mostBrake } = { ...PACE, ...this.look.pace };
    this.tween = LotteryTween.lottery(
      Handler.create(this, this.light),
      Handler.create(this, this.arrive),
      this.lit,
      prize,
      this.ring.length,
      laps,
      fastest,
      slowest,
      rest,
      start,
      DataUtil.random(leastBrake, mostBrake),
    );
  }

  /** Ends a spin now: the light stands on the prize, and the spin reports. */
  skip(): void {
    const { draw } = this;
    if (!draw) return;
    this.tween?.end();
    this.effect?.recover();
    this.draw = this.tween = this.effect = null;
    if (this.ring[draw.prize]) this.light(draw.prize);
    if (!this.look.staysOnPrize) this.timerOnce(IDLE_AFTER_MS, this, this.idle);
    draw.done();
  }

  /** From -1 to 1 about the middle, for a share of the way round. */
  private placeOf(share: number): [number, number] {
    const quarters = (share * 4 + (this.look.quarter ?? 0)) % 4;
    if (this.look.shape === 'circle') return [Math.sin((quarters * Math.PI) / 2), -Math.cos((quarters * Math.PI) / 2)];
    const along = (quarters % 1) * 2 - 1;
    const sides: [number, number][] = [
      [along, -1],
      [1, along],
      [-along, 1],
      [-1, -along],
    ];
    return sides[Math.floor(quarters)];
  }

  private idle(): void {
    if (!this.draw) this.timerLoop(IDLE_STEP_MS, this, this.wander);
  }

  private stopIdling(): void {
    this.clearTimer(this, this.idle);
    this.clearTimer(this, this.wander);
  }

  private wander(): void {
    if (this.isSeen && this.ring.length) this.light((this.lit + 1) % this.ring.length);
  }

  private light(index: number): void {
    const { ring } = this;
    this.lit = index;
    for (const [i, cell] of ring.entries()) cell.zoom = i === index ? LIT_ZOOM : 1;
    for (const [behind, light] of this.lights.entries()) {
      const cell = ring[(index - behind + ring.length) % ring.length];
      light.visible = !!cell && (!behind || !!this.tween);
      if (!light.visible) continue;
      light.pos(cell.x, cell.y).zoom = cell.zoom;
      if (light.width === cell.width && light.height === cell.height) continue;
      light.size(cell.width, cell.height).graphics.clear();
      TextureUtil.drawSkin(light.graphics, 'wareLight', 0, 0, cell.width, cell.height);
    }
  }

  private arrive(): void {
    const { x, y, width, height } = this.ring[this.lit];
    this.tween = null;
    this.light(this.lit);
    this.effect = this.addChild(EffectView.create()).pos(x + width / 2, y + height / 2);
    this.effect.setData(BURST, true, false, null, null, Handler.create(this, this.skip));
    this.draw?.landed?.();
  }
}
