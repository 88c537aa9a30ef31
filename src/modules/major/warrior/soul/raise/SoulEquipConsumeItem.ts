import { ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import { SoulItemView } from '../SoulItemView';
import { isPiece } from '../souls';
import type layout from './SoulEquipConsumeItem.layout';
import type { SoulEquipConsume } from './SoulFeed';

export interface SoulEquipConsumeItem extends Named<typeof layout> {}

/** Something to feed. Taps raise "CONSUME_CHANGE" with it and by how many its choice is to change. */
export class SoulEquipConsumeItem extends ListCell<SoulEquipConsume> {
  private readonly cell = new SoulItemView(96, 88);

  constructor() {
    super();
    this.createView('SoulEquipConsumeItem');
    this.itemBox.addChild(this.cell).mouseEnabled = false;
    this.itemBox.size(this.cell.width, this.cell.height).on('click', this, this.onTap);
    this.minusBtn.on('click', this, () => this.change(-1));
  }

  protected draw({ item, num, exp }: SoulEquipConsume): void {
    const isCounted = num > 0 && !isPiece(item);
    this.itemBox.name = `feed${item.templateId}`;
    this.cell.dataSource = item;
    this.pickedImg.visible = num > 0;
    this.minusBtn.visible = isCounted;
    this.numLabel.text = isCounted ? `已選 ${num}` : `+${exp}`;
  }

  private onTap(): void {
    const consume = this.dataSource;
    if (consume) this.change(consume.num && isPiece(consume.item) ? -1 : 1);
  }

  private change(by: number): void {
    Dispatcher.dispatch(this, 'CONSUME_CHANGE', this.dataSource, by);
  }
}
