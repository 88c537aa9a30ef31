import { onPaper } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const ARROW = 36;
const NOD = 2;
const NOD_FRAMES = 20;

/** The arrow that nods, and how long the talk will wait. Its own point is the middle of the arrow's left edge. */
export class ContinueMark extends Sprite {
  private readonly arrow = this.addChild(new Image());
  private seconds = -1;

  constructor(uiType: number) {
    super();
    this.mouseEnabled = false;
    this.arrow.skin = `ui/dialogue/arrow_${uiType}.png`;
    this.arrow.size(ARROW, ARROW);
  }

  update(frame: number, leftMs: number): void {
    this.arrow.y = -ARROW / 2 - NOD * Math.sin((2 * Math.PI * frame) / NOD_FRAMES);
    const seconds = Math.ceil(leftMs / 1000);
    if (seconds === this.seconds) return;
    this.seconds = seconds;
    const text = DateUtil.formatTime(seconds * 1000, 'ss秒後繼續', true);
    const { graphics } = this;
    graphics.clear();
    graphics.fillText(text, -8, 0, {
      font: GameResource.FONT_NAME,
      size: 20,
      color: onPaper.soft,
      align: 'right',
      valign: 'middle',
    });
  }
}
