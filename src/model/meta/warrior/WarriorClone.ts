import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { WarriorGu } from '@/model/meta/gu/WarriorGu';
import type { Item } from '@/model/meta/item/Item';
import { Warrior } from './Warrior';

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
