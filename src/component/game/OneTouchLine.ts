import type { Place } from '@/core/ui';
import { drawPicture, Sprite } from '@/engine';
import { Line2D } from '@/utils/Line2D';

const PLAIN = 'ui/smallgame/onetouch/one_touch_line_bg.png';
const LIT = 'ui/smallgame/onetouch/one_touch_light_line.png';
const HEIGHT = 26;
/** The picture has round ends, which lie on the points. */
const END = HEIGHT / 2;

/** A line of a figure, or the one that follows the finger. */
export class OneTouchLine extends Sprite {
  readonly line = new Line2D();
  isActivate = false;

  setLine(start: Place, end: Place, isActivate: boolean): void {
    this.line.init(start, end);
    this.isActivate = isActivate;
    this.draw();
  }

  private draw(): void {
    const { line, graphics } = this;
    const [a, b] = [line.getPointA(), line.getPointB()];
    this.pos(a.x, a.y).rotation = (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI;
    graphics.clear();
    const grid = `0,${END},0,${END}`;
    const width = Math.max(HEIGHT, line.length() + 2 * END);
    drawPicture(graphics, this.isActivate ? LIT : PLAIN, -END, -HEIGHT / 2, width, HEIGHT, { grid });
  }
}
