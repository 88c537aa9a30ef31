import type { Feature } from '@/model/meta/feature/Feature';
import type { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Warrior } from './Warrior';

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
