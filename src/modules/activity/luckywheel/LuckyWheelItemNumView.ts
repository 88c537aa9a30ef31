import { TextTooltip, TooltipBox } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { chance, Point } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const SIZE = 36;
const SPREAD = 40;
const BLINK_MS = 150;
const BLINKS = 6;
const LIT = '#FF4A4A';

/** How often an award of the wheel can still be drawn in this round. Its middle is its own point. */
export class LuckyWheelItemNumView extends TooltipBox {
  private num = 0;
  private step = 0;

  constructor() {
    super();
    this.size(SIZE, SIZE).pivot(SIZE / 2, SIZE / 2);
    this.tooltipClass = TextTooltip;
  }

  /** Goes down with a tip for each draw, and blinks. */
  setData(num: number): void {
    const before = this.num;
    if (num === before) return;
    this.num = num;
    this.tooltipData = GameResource.fill('該獎勵剩餘可抽到次數：{0}', num);
    if (!before) {
      this.draw(onDark.text);
      return;
    }
    for (let i = num; i < before; i++) this.showLoss(i > num);
    this.step = 0;
    this.timerLoop(BLINK_MS, this, this.blink);
    this.blink();
  }

  private blink(): void {
    const { step } = this;
    this.draw(step < BLINKS && step % 2 ? LIT : onDark.text);
    this.step++;
    if (step >= BLINKS) this.clearTimer(this, this.blink);
  }

  private showLoss(isFurther: boolean): void {
    const place = this.localToGlobal(new Point());
    const [x, y] = isFurther ? [chance() * SPREAD, chance() * SPREAD] : [0, 0];
    TipsView.showFadeTip('-1', place.x + x, place.y + y, {
      size: 30,
      color: '#FFFF00',
      halign: 'right',
      distanceTime: 1200,
      fadeOutDelay: 1200,
    });
  }

  private draw(color: string): void {
    const { graphics, num } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'stepOn', 0, 0, SIZE, SIZE);
    graphics.fillText(String(num), SIZE / 2, SIZE / 2, {
      font: 'title',
      size: 20,
      color,
      align: 'center',
      valign: 'middle',
    });
  }
}
