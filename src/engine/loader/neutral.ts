/*
 * Paints a small landscape in code and wraps it in a texture of 96 by 96, which keeps that size
 * but has no picture where no canvas can be had.
 */
import { Texture, TextureSource } from '../texture/Texture';

const SIZE = 96;

/** Hills in the mist on a piece of paper: nothing that could be taken for the real picture. */
export function drawNeutral(): Texture {
  const canvas = typeof document === 'undefined' ? null : document.createElement('canvas');
  const pen = canvas?.getContext('2d');
  if (canvas && pen) {
    canvas.width = canvas.height = SIZE;
    const hill = (color: string, x: number, y: number, width: number) => {
      pen.fillStyle = color;
      pen.beginPath();
      // Both control points lie at the peak's height, which rounds the top. The first hill spans
      // 14 to 118, cut off at 96.
      pen.moveTo(x - width, SIZE);
      pen.quadraticCurveTo(x - width / 4, y, x, y);
      pen.quadraticCurveTo(x + width / 4, y, x + width, SIZE);
      pen.fill();
    };
    pen.fillStyle = '#f5ebd4';
    pen.fillRect(0, 0, SIZE, SIZE);
    hill('#e0d2b4', 66, 34, 52);
    hill('#cdbb98', 28, 52, 44);
    pen.strokeStyle = '#a98c5c';
    pen.lineWidth = 4;
    pen.strokeRect(2, 2, SIZE - 4, SIZE - 4);
  }
  return new Texture(new TextureSource(canvas, SIZE, SIZE), '');
}
