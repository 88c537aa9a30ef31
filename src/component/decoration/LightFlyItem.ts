import { drawPicture, Sprite } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';

const SIZE = 28;
const LIFE_TICKS = 60;

/** A light that flies off, getting smaller, and is gone. */
export class LightFlyItem extends Sprite {
  /** Pixels a tick. */
  speedX = 0;
  speedY = -2;
  /** It begins with a size from 1 down to 1 less this. */
  scaleScope = 0.5;
  private age = 0;

  static newInstance(): LightFlyItem {
    return new LightFlyItem();
  }

  setData(url: string): this {
    drawPicture(this.graphics, url, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    this.once('display', this, this.start);
    return this;
  }

  private start(): void {
    this.scale(1 - (this.scaleScope * DataUtil.random(0, 100)) / 100);
    this.frameLoop(1, this, this.fly);
  }

  private fly(): void {
    this.pos(this.x + this.speedX, this.y + this.speedY);
    this.alpha = 1 - this.age / LIFE_TICKS;
    if (++this.age >= LIFE_TICKS) this.destroy();
  }
}
