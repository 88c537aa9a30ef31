import { ink, onDark } from '@/component/layout/tokens';
import { follow } from '@/model/meta/Updater';
import { EquipItemView } from '../item/EquipItemView';

const NAME = { height: 28, size: 20 };

/** A slot of equipment with the name of its category below, for dark grounds. */
export class EquipChainInfoViewItem extends EquipItemView {
  constructor() {
    super(88, 80);
    this.height = this.cellSize + NAME.height;
  }

  protected override redraw(): void {
    const { slot, cellSize } = this;
    super.redraw();
    follow(this, slot?.item, this.redraw);
    this.textView.graphics.fillText(slot?.category.name ?? '', cellSize / 2, cellSize + NAME.height / 2 + 5, {
      font: 'title',
      size: NAME.size,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }
}
