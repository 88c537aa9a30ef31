import type { Box } from '@/engine';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { AbstractPopup } from '@/view';
import { EquipSelectedItem } from './EquipSelectedItem';
import { EquipStrengthenViewItem } from './EquipStrengthenViewItem';

const STEP = 100;

/** A popup about one of a hero's slots, under a row of all six. */
export abstract class EquipSlotsPopup extends AbstractPopup {
  declare slotBox: Box;
  readonly cells: EquipStrengthenViewItem[];

  constructor(
    public selectEquip: WarriorEquip,
    type: number,
  ) {
    super(true);
    const slots = selectEquip.warrior.gear.equipList;
    this.cells = slots.map((slot, i) =>
      new EquipStrengthenViewItem(new EquipSelectedItem(type, slot)).pos(i * STEP, 0),
    );
  }

  /** Call it after making the parts that `draw` needs. */
  protected showSlots(): void {
    this.slotBox.addChildren(...this.cells);
    for (const slot of this.selectEquip.warrior.gear.equipList) {
      slot.onUpdate(this, this.onUpdate);
      slot.onFlagChange(this, this.onUpdate);
    }
    this.onSelectEquip(this.selectEquip);
  }

  onSelectEquip(selected: WarriorEquip): void {
    this.selectEquip = selected;
    for (const slot of selected.warrior.gear.equipList) slot.setFlag(WarriorEquip.FLAG_SELECTED, slot === selected);
    this.draw();
  }

  /** Draws anew before the next picture. */
  onUpdate(): void {
    this.callLater(this, this.draw);
  }

  protected abstract draw(): void;
}
