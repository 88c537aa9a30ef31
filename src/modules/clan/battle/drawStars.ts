import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Graphics } from '@/engine';

/** A line of stars around a middle, `lit` of them won. */
export function drawStars(g: Graphics, x: number, y: number, lit: number, total: number, size = 28): void {
  const step = size + 4;
  for (let i = 0; i < total; i++) {
    const left = x - (total * step - 4) / 2 + i * step;
    TextureUtil.drawSkin(g, i < lit ? 'star' : 'starOff', left, y - size / 2, size, size);
  }
}
