import type { Ctor } from '@/core/mvc';
import { Artifact } from '@/model/meta/artifact/Artifact';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { Elf } from '@/model/meta/elf/Elf';
import { Equip } from '@/model/meta/gear/Equip';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { THOUSAND_BOX, ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { Weapon } from '@/model/meta/weapon/Weapon';
import type { ItemInstance } from './ItemInstance';

/** What an item carries besides its count, by the type of its category. */
export const itemInstances: Record<number, Ctor<ItemInstance>> = {
  6: Equip,
  9: DevilStone,
  11: Elf,
  14: Artifact,
  15: SoulEquip,
  21: Weapon,
};

/** The same for single items, which lie among things of another kind. */
export const ownInstances: Record<number, Ctor<ItemInstance>> = {
  [THOUSAND_BOX]: ThousandLottery,
};
