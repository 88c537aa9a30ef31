import { ItemView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { paper } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { Item } from '@/model/meta/item/Item';

/** A cell of the soul bag. A forged piece bears a seal. */
export class SoulItemView extends ItemView {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
  }

  override drawName(): void {
    const { item, cellSize } = this;
    const soul = item instanceof Item ? item.getInstance(SoulEquip) : null;
    this.showNum = !soul;
    super.drawName();
    if (!soul?.forge) return;
    const { graphics } = this.textView;
    const size = Math.max(32, Math.round(cellSize * 0.32));
    const at = cellSize - size - 4;
    drawPicture(graphics, skinUrl('sealMark'), at, at, size, size);
    const style = {
      font: 'title',
      size: Math.round(size * 0.58),
      color: paper[50],
      align: 'center',
      valign: 'middle',
    } as const;
    graphics.fillText('鑄', at + size / 2, at + size / 2, style);
  }
}
