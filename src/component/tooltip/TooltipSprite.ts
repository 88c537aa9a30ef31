import { type PointerEvt, Sprite } from '@/engine';
import { Tooltip, type TooltipClass, type TooltipOwner } from './Tooltip';

/** Anything drawn that shows a tooltip while it is pressed. A subclass says in `onClick` what a tap does. */
export class TooltipSprite extends Sprite implements TooltipOwner {
  tooltipClass: TooltipClass | null = null;
  tooltipData: unknown = null;
  tooltipDelay = 0;
  tooltipLayout = 0;

  constructor() {
    super();
    Tooltip.register(this);
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}

  override destroy(destroyChildren?: boolean): void {
    Tooltip.clear(this);
    super.destroy(destroyChildren);
  }
}
