import { loader, type Sprite } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';

const SIZE = 64;
/** So far the player sees; then the fog closes softly. */
const RADIUS = 400;
const FADE_MS = 480;
const STEP_MS = 32;
/** Each puff reaches over its neighbours, so that no grid is seen. */
const PUFF = SIZE * 2.4;

/** Covers what the player hasn't seen of a map. */
export class Fog {
  readonly size = SIZE;
  radius = RADIUS;

  private readonly columns: number;
  private readonly rows: number;
  /** When each square was uncovered; 0: not yet. */
  private readonly openedAt: Float64Array;
  private fadingUntil = 0;
  private drawn = '';
  private drawnAt = 0;

  constructor(
    private readonly layer: Sprite,
    width: number,
    height: number,
  ) {
    this.columns = Math.ceil(width / SIZE);
    this.rows = Math.ceil(height / SIZE);
    this.openedAt = new Float64Array(this.columns * this.rows);
  }

  /** Uncovers what lies around a place. */
  checkFogGrid(x: number, y: number, time: number): void {
    this.open(x, y, time, this.radius);
  }

  checkFogGridList(points: readonly { x: number; y: number }[], time: number, radius: number): void {
    for (const { x, y } of points) this.open(x, y, time, radius);
  }

  /** What was drawn last is out of date, since squares have faded on. */
  isFading(time: number): boolean {
    return this.drawnAt <= this.fadingUntil && time - this.drawnAt >= STEP_MS;
  }

  /** Draws the squares of a part of the map, the ends left out. `force`: also when nothing has changed. */
  render(startColumn: number, startRow: number, endColumn: number, endRow: number, time: number, force = false): void {
    const picture = AssetsUtil.getForeGround('fog');
    const range = `${startColumn},${startRow},${endColumn},${endRow},${!!loader.getRes(picture)}`;
    if (!force && range === this.drawn && !this.isFading(time)) return;
    this.drawn = range;
    this.drawnAt = time;
    const { graphics } = this.layer;
    const beside = (PUFF - SIZE) / 2;
    graphics.clear();
    for (let row = Math.max(0, startRow); row < Math.min(endRow, this.rows); row++) {
      for (let column = Math.max(0, startColumn); column < Math.min(endColumn, this.columns); column++) {
        const openedAt = this.openedAt[row * this.columns + column];
        const alpha = openedAt ? 1 - (time - openedAt) / FADE_MS : 1;
        if (alpha <= 0) continue;
        const [x, y] = [column * SIZE - beside, row * SIZE - beside];
        graphics.drawTexture(picture, x, y, PUFF, PUFF, alpha < 1 ? { alpha } : undefined);
      }
    }
  }

  private open(x: number, y: number, time: number, radius: number): void {
    const reach = Math.ceil(radius / SIZE);
    const [column, row] = [Math.floor(x / SIZE), Math.floor(y / SIZE)];
    for (let r = Math.max(0, row - reach); r <= Math.min(this.rows - 1, row + reach); r++) {
      for (let c = Math.max(0, column - reach); c <= Math.min(this.columns - 1, column + reach); c++) {
        const index = r * this.columns + c;
        if (this.openedAt[index] || Math.hypot((c + 0.5) * SIZE - x, (r + 0.5) * SIZE - y) > radius) continue;
        this.openedAt[index] = time;
        this.fadingUntil = time + FADE_MS;
      }
    }
  }
}
