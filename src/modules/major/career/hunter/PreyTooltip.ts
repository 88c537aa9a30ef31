import { CardTooltip } from '@/component/tooltip/CardTooltip';
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { PreyItemView } from './PreyItemView';

/** What a demon is. */
export class PreyTooltip extends CardTooltip {
  protected readonly cell = Object.assign(new PreyItemView(), { showName: false, showToolTip: false });

  override setTooltipData(prey: PreyTemplate): void {
    super.setTooltipData(prey);
    this.itemColor = prey.color;
    this.cell.dataSource = prey;
    this.drawCard({
      name: prey.name,
      color: ColorTemplate.getHexColor(prey.color),
      kind: `[${prey.getCategoryName()}]`,
      text: this.describe(prey).filter(Boolean).join('<br>'),
    });
  }

  protected describe(prey: PreyTemplate): string[] {
    return [prey.desc];
  }
}
