import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { Item } from '@/model/meta/item/Item';
import { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { GameResource } from '@/utils/GameResource';

/** Categories of what mostly lies in no bag, such as experience, and the uses of a counter. */
const KEPT_ELSEWHERE = [102, 103];

/** Something of which an item's cell can show one. */
export type ItemLike = AwardItem | ConsumeItem | Item | ItemTemplate;

/** What item cells take: things, slots that may hold one, costs that count one, or nothing. */
export type ItemSource = ItemLike | WarriorSlot | ForgeMaterial | null | undefined;

export function itemOf(source: ItemSource): ItemLike | null {
  return (source instanceof WarriorSlot || source instanceof ForgeMaterial ? source.item : source) ?? null;
}

export function templateOf(item: ItemLike | null): ItemTemplate | null {
  return item instanceof ItemTemplate ? item : (item?.getTemplate() ?? null);
}

/** The hero whom a card or a fragment brings, in the form that it is for. */
export function warriorOf(template: ItemTemplate): WarriorFormTemplate | WarriorTemplate | null {
  const form = template.isFragment()
    ? WarriorFormTemplate.getWarriorByFragment(template.id)
    : GameConfig.getWarriorFormTemplate(template.target);
  return form ?? GameConfig.getWarriorTemplate(template.target);
}

/** How many lie in the player's bag. Empty in place of a 0 that would be wrong: what is worn, or kept elsewhere, is there. */
export function heldText(item: ItemLike): string {
  const { id = 0, category = 0 } = templateOf(item) ?? {};
  const held = GameData.itemData.getItemNum(id);
  const isElsewhere = KEPT_ELSEWHERE.includes(category) || (item instanceof Item && item.num > 0);
  return held || !isElsewhere ? `持有 ${GameResource.getLongNumber(held)}` : '';
}

/** How far a piece has been strengthened. */
export function levelOf(item: ItemLike | null): number {
  return item instanceof Item ? (item.instance?.strengthenLevel ?? 0) : 0;
}

export function starOf(item: ItemLike | null): number {
  return item instanceof Item ? (item.instance?.star ?? 0) : 0;
}

/** The warrior who wears it; 0 for nobody. */
export function wearerOf(item: Item): number {
  return item.instance?.warriorTemplateId || item.pos;
}

/** The player has locked it, so that nothing uses it up. */
export function isLocked(item: Item): boolean {
  return item.lock || item.instance?.locked === true;
}

/** The name itself, without the kind before it: "松綠" of "稱號顏色：松綠". */
export const bareName = (name: string): string => name.slice(name.indexOf('：') + 1);
