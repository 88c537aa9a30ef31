import type { Ctor } from '@/core/mvc';
import { DevilStone } from './DevilStone';
import { Equip } from './Equip';
import type { ItemInstance } from './ItemInstance';
import { SoulEquip } from './SoulEquip';
import { Weapon } from './Weapon';

/** What an item carries besides its count, by the type of its category. */
export const itemInstances: Record<number, Ctor<ItemInstance>> = {
  6: Equip,
  9: DevilStone,
  15: SoulEquip,
  21: Weapon,
};
