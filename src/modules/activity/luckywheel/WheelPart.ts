import { Ease, Tween, View } from '@/engine';
import type { LuckyWheelItem } from '@/model/meta/activity/LuckyWheelItem';
import { follow } from '@/model/meta/Updater';

/** The sectors wait so long after a turn, and then move for as long. */
export const MERGE_MS = 500;

/** Something on the wheel that keeps to the sector of its award. Its own point is the wheel's middle. */
export abstract class WheelPart extends View {
  private centerAngle: number;
  private areaAngle: number;

  constructor(protected readonly item: LuckyWheelItem) {
    super();
    this.centerAngle = item.centerAngle;
    this.areaAngle = item.areaAngle;
    follow(this, item, this.onItemUpdate);
  }

  /** Its parts go to where the sector is now. */
  protected abstract place(center: number, area: number): void;

  protected placeNow(): void {
    this.place(this.centerAngle, this.areaAngle);
  }

  /** A sector that closes takes its award along. */
  protected onItemUpdate(): void {
    const { centerAngle, areaAngle, hasNum } = this.item;
    if (centerAngle === this.centerAngle && areaAngle === this.areaAngle) return;
    const target = { centerAngle, areaAngle, ...(!hasNum && { alpha: 0 }) };
    const done = hasNum ? null : () => this.destroy();
    const tween = Tween.to(this as this & { centerAngle: number }, target, MERGE_MS, Ease.sineInOut, done, MERGE_MS);
    tween.update = () => this.placeNow();
  }
}
