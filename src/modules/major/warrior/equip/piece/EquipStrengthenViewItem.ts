import { EquipChainInfoViewItem } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Dispatcher } from '@/engine';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { EquipSelectedItem } from './EquipSelectedItem';

/** One of the six slots at the head of a popup. A tap raises "SELECT" with it. */
export class EquipStrengthenViewItem extends EquipChainInfoViewItem {
  private readonly frameView = this.addLayer(55);

  constructor(readonly selectedItem: EquipSelectedItem) {
    super();
    this.name = `slot${selectedItem.equip.category.id}`;
    TextureUtil.drawSkin(this.frameView.graphics, 'wareLight', 0, 0, this.cellSize, this.cellSize);
    this.dataSource = selectedItem.equip;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'SELECT', this.slot);
  }

  protected override redraw(): void {
    const { slot } = this;
    const isSelected = slot.hasFlag(WarriorEquip.FLAG_SELECTED);
    const isDue = this.selectedItem.isStrengthen()
      ? slot.hasFlag(WarriorEquip.FLAG_STRENGTHEN)
      : slot.hasFlag(WarriorEquip.FLAG_BETTER) || (!slot.item && slot.haveStrengthenExplore());
    this.hasRedPoint = isDue && !slot.warrior.noPosAndLevel();
    this.frameView.visible = isSelected;
    this.tooltipData = isSelected ? slot.item : null;
    super.redraw();
  }
}
