/*
 * Draws a row of numbered discs with a caption under each, spread evenly over the box.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper, paper } from '@/component/layout/tokens';
import type { Sprite } from '@/engine';

const DISC = 56;

/** What the player is to do, as numbered stations from left to right. */
export function drawSteps(box: Sprite, steps: readonly string[]): void {
  const { graphics, width } = box;
  const room = width / steps.length;
  const centred = { align: 'center', valign: 'middle' } as const;
  // Runs from the first disc's centre to the last one's and is drawn first, so the discs cover it.
  // With a width of 600 and three steps the centres are 100, 300 and 500, and the line is 400
  // long.
  graphics.drawRect(room / 2, DISC / 2 - 2, width - room, 4, paper.line);
  steps.forEach((step, i) => {
    const x = (i + 0.5) * room;
    TextureUtil.drawSkin(graphics, 'stepOn', x - DISC / 2, 0, DISC, DISC);
    graphics.fillText(String(i + 1), x, DISC / 2, { ...centred, font: 'title', size: 26, color: paper[50] });
    graphics.fillText(step, x, DISC + 26, { ...centred, font: 'body', size: 22, color: onPaper.text });
  });
}
