import { TextureUtil } from '@/component/layout/TextureUtil';
import type { ClanGuardTemplate } from '@/conf/clan/clan';
import { drawPicture, type Sprite } from '@/engine';
import { bodyUrl } from './GuardView';

const STAR = 30;
const TOP_STAR = 7;

/** A beast with its stars below it. */
export function drawGuard({ graphics, width, height }: Sprite, kind: ClanGuardTemplate, star: number): void {
  const size = height - STAR - 4;
  const left = (width - size) / 2;
  graphics.clear();
  drawPicture(graphics, bodyUrl(kind), left, 0, size, size);
  drawStarLine(graphics, width / 2, height - STAR, star);
}

export function drawStarLine(graphics: Sprite['graphics'], middle: number, y: number, star: number): void {
  for (let i = 0; i < TOP_STAR; i++) {
    TextureUtil.drawSkin(graphics, i < star ? 'star' : 'starOff', middle + (i - TOP_STAR / 2) * STAR, y, STAR, STAR);
  }
}
