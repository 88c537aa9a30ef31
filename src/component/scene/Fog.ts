import { type Sprite, Texture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const SIZE = 64;
/** So far the player sees; then the fog closes softly. */
const RADIUS = 500;
/** He sees from his eyes, not from his feet: else people near him would have their heads in the fog. */
const EYE_HEIGHT = 130;
const FADE_MS = 480;
const STEP_MS = 32;
/** Each puff reaches over its neighbours, so that no grid is seen. */
const PUFF = SIZE * 2.4;
/** Bands of mist lie on one in so many squares. */
const CLOUD_EVERY = 17;
const CLOUD = { width: 270, height: 78, alpha: 0.7 };

/** Covers what the player hasn't seen of a map. */
export class Fog {
  static get pictures(): [puff: string, cloud: string] {
    return [AssetsUtil.getForeGround('fog'), AssetsUtil.getForeGround('mist')];
  }

  readonly size = SIZE;
  radius = RADIUS;

  private readonly columns: number;
  private readonly rows: number;
  /** When each square was uncovered; 0: not yet. */
  private readonly openedAt: Float64Array;
  private fadingUntil = 0;
  /** The dense middle of a puff. */
  private core: Texture | null = null;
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
    const puff = Texture.find(Fog.pictures[0]);
    const range = `${startColumn},${startRow},${endColumn},${endRow}`;
    if (!puff || (!force && range === this.drawn && !this.isFading(time))) return;
    this.drawn = range;
    this.drawnAt = time;
    this.core ??= puff.cut(puff.sourceWidth / 2 - 2, puff.sourceHeight / 2 - 2, 4, 4);
    const { graphics } = this.layer;
    const beside = (PUFF - SIZE) / 2;
    const clouds: [x: number, y: number][] = [];
    graphics.clear();
    for (let row = Math.max(0, startRow); row < Math.min(endRow, this.rows); row++) {
      for (let column = Math.max(0, startColumn); column < Math.min(endColumn, this.columns); column++) {
        const [x, y] = [column * SIZE, row * SIZE];
        // Deep in the fog one layer is enough: puffs lie six deep, which a phone feels.
        if (this.isCovered(column, row, 1)) graphics.drawTexture(this.core, x, y, SIZE, SIZE);
        if (this.isCovered(column, row, 2)) {
          if ((column + row * 7) % CLOUD_EVERY === 0) clouds.push([x, y]);
          continue;
        }
        const openedAt = this.openedAt[row * this.columns + column];
        const alpha = openedAt ? 1 - (time - openedAt) / FADE_MS : 1;
        if (alpha > 0) graphics.drawTexture(puff, x - beside, y - beside, PUFF, PUFF, { alpha });
      }
    }
    const { width, height } = CLOUD;
    for (const [x, y] of clouds) {
      graphics.drawTexture(Fog.pictures[1], x + (SIZE - width) / 2, y + (SIZE - height) / 2, width, height, CLOUD);
    }
  }

  /** Nothing is uncovered within so many squares of this one. */
  private isCovered(column: number, row: number, reach: number): boolean {
    for (let r = Math.max(0, row - reach); r <= Math.min(this.rows - 1, row + reach); r++) {
      for (let c = Math.max(0, column - reach); c <= Math.min(this.columns - 1, column + reach); c++) {
        if (this.openedAt[r * this.columns + c]) return false;
      }
    }
    return true;
  }

  private open(x: number, foot: number, time: number, radius: number): void {
    const y = foot - EYE_HEIGHT;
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
