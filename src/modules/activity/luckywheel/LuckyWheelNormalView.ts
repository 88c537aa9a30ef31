import { ItemView } from '@/component';
import { Sprite } from '@/engine';
import type { LuckyWheelItem } from '@/model/meta/activity/LuckyWheelItem';
import { divider } from './LuckyWheelCellView';
import { LuckyWheelItemNumView } from './LuckyWheelItemNumView';
import { WheelPart } from './WheelPart';

const DEGREE = Math.PI / 180;

/** An award on the wheel with the draws that are left of it. It stands upright when the wheel has come to rest. */
export class LuckyWheelNormalView extends WheelPart {
  readonly itemView: ItemView;
  readonly holder = new Sprite();
  private readonly line = divider();
  private readonly numView = new LuckyWheelItemNumView();

  constructor(
    item: LuckyWheelItem,
    size = 70,
    private readonly reach = 216,
  ) {
    super(item);
    const { holder, numView } = this;
    this.itemView = new ItemView(size, Math.round(size * 0.91));
    this.addChildren(this.line, holder);
    holder.addChildren(this.itemView, numView);
    this.itemView.pos(-size / 2, -size / 2);
    numView.pos(size / 2 - 4, -size / 2 + 4);
    this.itemView.dataSource = item.getTemplate().award;
    numView.setData(item.hasNum);
    this.placeNow();
  }

  setChildRotation(wheelRotation: number): void {
    this.holder.rotation = -wheelRotation;
  }

  protected place(center: number, area: number): void {
    const angle = center * DEGREE;
    this.holder.pos(Math.cos(angle) * this.reach, Math.sin(angle) * this.reach);
    this.line.rotation = center + 90 - area / 2;
  }

  protected override onItemUpdate(): void {
    this.numView.setData(this.item.hasNum);
    super.onItemUpdate();
  }
}
