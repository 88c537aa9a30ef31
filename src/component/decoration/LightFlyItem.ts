import { drawPicture, Sprite } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';

const SIZE = 28;
const LIFE_TICKS = 60;
const MOST_SPARES = 16;

/** Those that have flown wait here for the next flight. */
const spares: LightFlyItem[] = [];

/** A light that flies off, getting smaller, and is gone. */
export class LightFlyItem extends Sprite {
  /** Pixels a tick. */
  speedX = 0;
  speedY = -2;
  /** It begins with a size from 1 down to 1 less this. */
  scaleScope = 0.5;
  private age = 0;

  static newInstance(): LightFlyItem {
    return Object.assign(spares.pop() ?? new LightFlyItem(), {
      speedX: 0,
      speedY: -2,
      scaleScope: 0.5,
      age: 0,
      alpha: 1,
    });
  }

  setData(url: string, width = SIZE, height = width): this {
    drawPicture(this.graphics, url, -width / 2, -height / 2, width, height);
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
    if (++this.age >= LIFE_TICKS) this.land();
  }

  private land(): void {
    this.clearTimer(this, this.fly);
    this.graphics.clear();
    this.removeSelf();
    if (spares.length < MOST_SPARES) spares.push(this);
    else this.destroy();
  }
}
