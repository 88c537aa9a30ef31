import { drawPicture, type Graphics } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const THOUGHT = { url: 'ui/inn/thought.png', width: 56, height: 63, middle: -36 };
const TROUBLE = { url: 'ui/inn/trouble.png', width: 48, height: 56 };

export const dishUrl = (type: number): string => AssetsUtil.getInnDishUrl(type);

/** A round bubble with a picture in it, whose tip is at (0, y). */
export function drawThought(g: Graphics, url: string, size: number, y = 0): void {
  drawPicture(g, THOUGHT.url, -THOUGHT.width / 2, y - THOUGHT.height, THOUGHT.width, THOUGHT.height);
  drawPicture(g, url, -size / 2, y + THOUGHT.middle - size / 2, size, size);
}

/** Says that something here needs the player. */
export function drawTroubleSign(g: Graphics, y = 0): void {
  drawPicture(g, TROUBLE.url, -TROUBLE.width / 2, y - TROUBLE.height, TROUBLE.width, TROUBLE.height);
}
