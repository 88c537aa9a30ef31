import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Item, ItemRecord } from '@/model/meta/item/Item';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { FormValues } from '@/model/meta/warrior/WarriorFormState';
import type { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { ItemService } from '@/model/service/common/item/ItemService';

// What heroes wear lies in slots of theirs and in bags of worn things. Here both are kept in step.

const WORN_PACKS = [7, 10, 18];

export type GearRecord = ItemRecord & { id: number };

export type WearerRecord = { templateId: number } & FormValues;

export interface WearResult {
  resultList: { addedVO?: GearRecord; deleteVO?: GearRecord; updateVO?: GearRecord }[];
  /** The warrior for whom it was asked, with his attributes before and after. */
  newWarriorVO?: WearerRecord;
  oldWarriorVO?: WearerRecord;
}

declare module '@/core/mvc' {
  interface Notifications {
    /** The category of a piece of equipment, or the place of a piece of soul equipment. */
    EQUIP_SUCC_EFFECT: number;
  }
}

/**
 * Brings a thing to the slot or the bag that its record names. Records of one answer come in any order, so a slot is
 * emptied only while it still holds that very thing.
 */
export function place(record: GearRecord): void {
  const items = Facade.getService(ItemService);
  const held = GameData.itemData.getItemById(record.id);
  const from = held && getSlot(held);
  const item = held ? items.itemUpdate(held, record, false, false) : items.itemAdd(record, false);
  if (!item) return;
  const to = WORN_PACKS.includes(item.packIndex) ? getSlot(item) : null;
  const displaced = to && to.item !== held ? to.item : null;
  const giver = from?.item === held ? from : null;
  if (giver) giver.item = null;
  // Equipment changes places: what stood there goes to the warrior who gave his piece away.
  if (displaced && giver && to instanceof WarriorEquip) {
    giver.item = displaced;
    displaced.pos = giver.warrior.templateId;
  } else if (displaced) putAway(displaced);
  if (to) {
    to.item = item;
    if (to instanceof WarriorEquip) Facade.notify('EQUIP_SUCC_EFFECT', to.category.id);
    else if (to instanceof SoulEquipCell) Facade.notify('EQUIP_SUCC_EFFECT', to.pos);
  }
  if (from !== to) updateSlot(from);
  updateSlot(to);
}

/** Something else is worn in its place. Its own record says so, too, unless it came with an answer that got lost. */
export function putAway(item: Item): void {
  const { packIndex } = item.getCategoryTemplate();
  Facade.getService(ItemService).itemUpdate(item, { packIndex }, false, false);
}

/** With 0: the piece lies in the bag. */
export const isWornBy = (id: unknown, warriorId: unknown): boolean =>
  GameData.itemData.getItemById(id as number)?.pos === warriorId;

/** Where the chain offers that skill, from 1 on. */
export const placeInChain = (chainId: number, skillId: number): number =>
  (GameConfig.getEquipChainTemplate(chainId)?.skillList ?? []).indexOf(skillId) + 1;

export function discard({ id }: GearRecord): void {
  const item = GameData.itemData.getItemById(id);
  if (!item) return;
  const slot = getSlot(item);
  if (slot?.item === item) slot.item = null;
  item.pos = 0;
  GameData.itemData.getItemPack(item.packIndex).removeItem(item, false);
  updateSlot(slot);
}

/** Heroes whom the player lacks wear nothing. */
export function getWearer(templateId = 0): Warrior | null {
  const warrior = GameData.warriorData.getWarrior(templateId);
  return warrior?.recruited ? warrior : null;
}

export function getSlot(item: Item): WarriorSlot | null {
  return getWearer(item.pos)?.gear.getSlot(item) ?? null;
}

export function updateSlot(slot: WarriorSlot | null): void {
  slot?.update();
  slot?.warrior.update();
}

export function updatePacks(packs: readonly number[]): void {
  for (const pack of GameData.itemData.getItemPacks(packs)) pack.update();
}
