import { drawPicture, Sprite } from '@/engine';

const LIGHT = 'ui/customother/light_purple.png';
const SIZE = 24;
const SHRINK = 1 / 20;
const spares: GuMuBornLight[] = [];

/** A point of light that flies away from the heart, a pixel a frame, and shrinks at last. */
export class GuMuBornLight extends Sprite {
  imgUrl = LIGHT;
  scaleSize = 1;
  /** In degrees. */
  flyAngle = 0;
  initX = 0;
  initY = 0;
  frameCount = 0;
  /** From this frame on it shrinks. */
  changeScale = 250;

  static newInstance(): GuMuBornLight {
    const light = spares.pop() ?? new GuMuBornLight();
    Object.assign(light, { scaleSize: 1, flyAngle: 0, frameCount: 0 });
    return light.scale(1);
  }

  constructor() {
    super();
    this.mouseEnabled = false;
  }

  recycle(): void {
    this.removeSelf();
    spares.push(this);
  }

  draw(): void {
    const size = SIZE * this.scaleSize;
    this.graphics.clear();
    drawPicture(this.graphics, this.imgUrl, -size / 2, -size / 2, size, size);
  }

  /** False when it has burnt down. */
  fly(): boolean {
    const angle = (this.flyAngle * Math.PI) / 180;
    const { frameCount: way } = this;
    this.pos(this.initX + way * Math.sin(angle), this.initY + way * Math.cos(angle));
    if (way > this.changeScale) this.scale(this.scaleX - SHRINK);
    this.frameCount++;
    return this.scaleX > 0;
  }
}
