import { drawPicture, Sprite } from '@/engine';

const SIZE = 26;

/** Stars on a bow over the sprite's own point. */
export class CircleStarView extends Sprite {
  /** `step`: degrees between two stars. */
  setData(lit: number, total: number, litSkin: string, darkSkin: string, radius: number, step: number): void {
    const { graphics } = this;
    graphics.clear();
    for (let i = 0; i < total; i++) {
      const angle = ((-90 + (i - (total - 1) / 2) * step) * Math.PI) / 180;
      const x = Math.cos(angle) * radius;
      const y = Math.sin(angle) * radius;
      drawPicture(graphics, i < lit ? litSkin : darkSkin, x - SIZE / 2, y - SIZE / 2, SIZE, SIZE);
    }
  }
}
