import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, type Graphics } from '@/engine';

/** The field is painted for the tallest stage, and a little larger, so that it can shake. */
const PAINTED = { width: 720, height: 1580 };
const MARGIN = 30;

/** Draws the field at the same place for the formation and for the fight, so that one goes over into the other. */
export function drawFightGround(graphics: Graphics, url: string): void {
  const top = (ClientConfig.height - PAINTED.height) / 2;
  drawPicture(graphics, url, -MARGIN, top - MARGIN, PAINTED.width + 2 * MARGIN, PAINTED.height + 2 * MARGIN);
}
