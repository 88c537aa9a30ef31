import type { Sprite } from '@/engine';
import { TextTooltip } from './TextTooltip';
import { Tooltip, type TooltipClass } from './Tooltip';

/** Gives a tooltip to something that has none of its own: a text, unless another panel is named. */
export class TooltipProxy {
  constructor(
    readonly target: Sprite,
    public toolTipData: unknown = null,
    public toolTipClass: TooltipClass = TextTooltip,
  ) {
    target.on('mousedown', this, this.onPress);
  }

  destroy(): void {
    this.target.off('mousedown', this, this.onPress);
    Tooltip.clear(this.target);
  }

  private onPress(): void {
    const { target, toolTipClass: tooltipClass, toolTipData: tooltipData } = this;
    Tooltip.getInstance().press(target, { tooltipClass, tooltipData });
  }
}
