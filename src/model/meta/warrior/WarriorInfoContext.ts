import type { Feature } from '@/model/meta/feature/Feature';
import type { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Warrior } from './Warrior';

/** Opens the detail screen of a hero on one of its tabs. */
export class WarriorInfoContext {
  static readonly POINT = 0;
  static readonly FORGE = 1;
  static readonly STRENGTHEN = 2;
  static readonly LEVEL = 3;
  static readonly CHAIN = 4;

  /** What the equipment tab does first; the first three kinds concern `equip`. */
  type = WarriorInfoContext.POINT;
  equip: WarriorEquip | null = null;
  soulEquip: SoulEquipCell | null = null;
  replaceSoulEquip = false;

  constructor(
    readonly warrior: Warrior,
    readonly feature: Feature | null = null,
  ) {}
}
