import { CLAIM_TOOLTIP_DELAY, ItemView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';

const PLUS = 36;

/** A place for something that is to be cooked. A tap raises the event, whatever lies there; a longer press tells what it is. */
export class KitchenSlot extends ItemView {
  constructor(
    private readonly clickEvent: string,
    private readonly caption = '',
  ) {
    super(104, 96);
    this.showCell = true;
    this.showNum = false;
    this.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    this.name = clickEvent;
    this.dataSource = null;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, this.clickEvent);
  }

  override drawItem(): void {
    super.drawItem();
    if (this.item) return;
    this.drawContent(skinUrl('plus'), PLUS);
    if (!this.caption) return;
    const style = { font: 'body', size: 20, color: onPaper.text, align: 'center', valign: 'middle' } as const;
    this.itemView.graphics.fillText(this.caption, this.cellSize / 2, this.cellSize - 20, style);
  }
}
