import { drawPicture, Sprite } from '@/engine';

const SIZE = 56;
/** Ticks a beat's picture, and how far it roams. */
const SPEED = 3;
const REACH_X = 90;
const REACH_Y = 36;

/** A butterfly that roams about its place. */
export class ButterFlyView extends Sprite {
  /** One beat of the usual ones. */
  static readonly WINGS = [1, 2, 3, 4].map((beat) => `ui/customother/butter_left_${beat}.png`);

  private readonly wings = this.addChild(new Sprite());
  private pictures: readonly string[] = [];
  private speed = SPEED;
  private tick = 0;

  /** `pictures`: of one beat of its wings. `speed`: ticks that each of them lasts. */
  setData(pictures: readonly string[], scale = 1, speed = SPEED): void {
    this.pictures = pictures;
    this.speed = speed;
    this.wings.scale(scale);
    this.frameLoop(1, this, this.fly);
  }

  private fly(): void {
    if (!this.isSeen) return;
    const { wings, pictures, speed } = this;
    const beat = Math.floor(this.tick / speed);
    if (this.tick % speed === 0) {
      wings.graphics.clear();
      drawPicture(wings.graphics, pictures[beat % pictures.length], -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    }
    const way = ++this.tick / 60;
    wings.pos(Math.sin(way) * REACH_X, Math.sin(way * 2.3) * REACH_Y);
    wings.rotation = Math.cos(way) * 12;
  }
}
