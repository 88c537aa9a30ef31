import { gold, ink } from '@/component/layout/tokens';
import { drawPicture, type Graphics } from '@/engine';

const SIZE = { width: 62, height: 56 };

/** A heart with the level of somebody's favour. */
export function drawHeart(graphics: Graphics, level: number, width: number, x = 0, y = 0): void {
  const height = (width * SIZE.height) / SIZE.width;
  drawPicture(graphics, 'ui/favor/heart.png', x, y, width, height);
  writeLevel(graphics, level, width, x, y);
}

/** The same without the heart. */
export function writeLevel(graphics: Graphics, level: number, width: number, x = 0, y = 0): void {
  const height = (width * SIZE.height) / SIZE.width;
  graphics.fillText(String(level), x + width / 2, y + height * 0.45, {
    font: 'title',
    size: Math.round(width * 0.45),
    color: gold[100],
    stroke: ink[900],
    align: 'center',
    valign: 'middle',
  });
}
