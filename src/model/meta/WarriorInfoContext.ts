import type { Feature } from './Feature';
import type { SoulEquipCell } from './SoulEquipCell';
import type { Warrior } from './Warrior';
import type { WarriorEquip } from './WarriorEquip';

/** Opens the detail screen of a hero on one of its tabs. */
export class WarriorInfoContext {
  /** What the equipment tab opens first: 1 forging, 2 strengthening, 3 the level-up panel, 4 the chains. */
  type = 0;
  equip: WarriorEquip | null = null;
  soulEquip: SoulEquipCell | null = null;
  replaceSoulEquip = false;

  constructor(
    readonly warrior: Warrior,
    readonly feature: Feature | null = null,
  ) {}
}
