import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';

/** A slot as one of the popups lists it. */
export class EquipSelectedItem {
  static readonly STRENGTHEN = 1;
  static readonly REPLACE = 2;

  constructor(
    readonly type: number,
    readonly equip: WarriorEquip,
  ) {}

  isStrengthen(): boolean {
    return this.type === EquipSelectedItem.STRENGTHEN;
  }
}
