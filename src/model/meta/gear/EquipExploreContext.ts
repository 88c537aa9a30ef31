import type { WarriorEquip } from './WarriorEquip';

/** Opens the exploration at the place of an item, or on a group of places. */
export class EquipExploreContext {
  static readonly ITEM = 1;
  static readonly GROUP = 2;

  constructor(
    readonly type: number,
    readonly templateId: number,
    /** The slot that the player explores for. */
    readonly selectEquip: WarriorEquip | null = null,
  ) {}
}
