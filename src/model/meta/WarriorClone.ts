import type { Item } from './Item';
import type { SoulEquipCell } from './SoulEquipCell';
import { Warrior } from './Warrior';
import type { WarriorDevilStone } from './WarriorDevilStone';
import type { WarriorEquip } from './WarriorEquip';
import type { WarriorGu } from './WarriorGu';

/** A copy on which a screen plays a rise step by step, before the warrior himself changes. His gear stays with him. */
export class WarriorClone extends Warrior {
  readonly #original: Warrior;

  constructor(warrior: Warrior) {
    super(warrior.templateId);
    this.#original = warrior;
    this.setData(warrior);
  }

  override get equipList(): WarriorEquip[] {
    return this.#original.equipList;
  }

  override get devilStoneList(): WarriorDevilStone[] {
    return this.#original.devilStoneList;
  }

  override getSoulEquipCellItem(): SoulEquipCell[] {
    return this.#original.getSoulEquipCellItem();
  }

  override get guList(): WarriorGu[] {
    return this.#original.guList;
  }

  override get weaponItem(): Item | null {
    return this.#original.weaponItem;
  }
}
