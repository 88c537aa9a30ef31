import { fillParent, ItemContext, ItemViewWithTex, writeIn } from '@/component';
import { onDark, onPaper } from '@/component/layout/tokens';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

/** What a draw costs, in the middle of the box above its button. */
export class DrawCostView extends View {
  private readonly itemView: ItemViewWithTex;

  constructor(private readonly ground: 'paper' | 'dark' = 'paper') {
    super();
    const isDark = ground === 'dark';
    const context = new ItemContext({
      fontSize: 24,
      showNeed: true,
      colorMap: isDark ? TextUtil.colorDarkMap : TextUtil.colorBrightMap,
      enoughColor: (isDark ? onDark : onPaper).text,
    });
    this.itemView = this.addChild(Object.assign(new ItemViewWithTex(context), { centerX: 0, centerY: 0 }));
    fillParent(this);
  }

  /** Null: it is free. */
  setCost(cost: ConsumeItem | null): void {
    this.itemView.dataSource = cost;
    this.drawFree();
  }

  override changeSize(): void {
    super.changeSize();
    if (this.itemView) this.drawFree();
  }

  private drawFree(): void {
    const text = this.itemView.dataSource ? '' : '<#g>本次免費<#n>';
    writeIn(this, text, { on: this.ground, size: 24, bold: true, align: 'center' });
  }
}
