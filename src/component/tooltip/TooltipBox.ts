import { LayoutView } from '@/component/list/LayoutView';
import { Ease, type PointerEvt, Stage, stamp, Tween } from '@/engine';
import { Tooltip, type TooltipClass, type TooltipOwner } from './Tooltip';

/** A cell to press: it answers each press, shows its tooltip, and a subclass says in `onClick` what a tap does. */
export class TooltipBox extends LayoutView implements TooltipOwner {
  tooltipClass: TooltipClass | null = null;
  tooltipData: unknown = null;
  tooltipDelay = 0;
  tooltipLayout = 0;

  /** Its size while it is pressed. 0: it is stamped on the page, as buttons are. */
  mouseScale = 0;
  mouseScaleTime = 80;

  constructor() {
    super();
    Tooltip.register(this);
    this.on('mousedown', this, this.onMouseDown);
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}

  onMouseDown(_e: PointerEvt): void {
    if (!this.mouseScale) {
      stamp(this);
      return;
    }
    this.zoomTo(this.mouseScale);
    Stage.root.once('mouseup', this, this.zoomTo, [1]);
  }

  override destroy(destroyChildren?: boolean): void {
    Tooltip.clear(this);
    super.destroy(destroyChildren);
  }

  private zoomTo(zoom: number): void {
    Tween.to(this, { zoom }, this.mouseScaleTime, Ease.sineOut);
  }
}
