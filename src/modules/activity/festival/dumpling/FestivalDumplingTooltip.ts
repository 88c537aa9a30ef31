import { CardTooltip } from '@/component/tooltip/CardTooltip';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { DumplingMaterial } from '@/model/meta/festival/FestivalDumpling';
import { DumplingItemView } from './DumplingItemView';

const KINDS = ['', '鮮肉', '蔬菜', '烹飪方式'];

export class FestivalDumplingTooltip extends CardTooltip {
  protected readonly cell = Object.assign(new DumplingItemView(), { showToolTip: false });

  override setTooltipData(material: DumplingMaterial): void {
    const { name, color, type, desc: text } = material;
    super.setTooltipData(material);
    this.itemColor = color;
    this.cell.dataSource = material;
    this.drawCard({ name, color: ColorTemplate.getHexColor(color), kind: `[${KINDS[type] ?? ''}]`, text });
  }
}
