import { ItemView } from '../item/ItemView';
import { WeaponTooltip } from '../tooltip/WeaponTooltip';

/** A divine weapon with its stars, its lock and the head of whoever wears it. */
export class WeaponItemView_104_96 extends ItemView {
  override showHead = true;
  override showNum = false;

  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
    this.tooltipClass = WeaponTooltip;
  }
}

export class WeaponItemView_88_80 extends WeaponItemView_104_96 {
  constructor(cellSize = 88, contentSize = 80) {
    super(cellSize, contentSize);
  }
}
