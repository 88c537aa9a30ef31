/** What the screens of soul equipment ask about a piece. */
import { GameConfig } from '@/conf/GameConfig';
import type { Item } from '@/model/meta/item/Item';

/** The packs of what nobody wears, and of what is worn. */
export const [BAG, WORN] = [17, 18];
/** Categories of the bag that are no pieces. */
export const [FEED, OTHER] = [1601, 1602];
export const NOTHING_HERE = '這裡空空如也，九幽魔窟可獲取禦魂裝備';

/** The set of a piece; 0 for anything else. */
export const suitOf = (item: Item | null): number => GameConfig.getSoulEquipTemplate(item?.templateId ?? 0)?.type ?? 0;

export const isPiece = (item: Item): boolean => !!GameConfig.getSoulEquipTemplate(item.templateId);

/** A skill with what it does, as a tagged text. */
export function skillText(skillId: number): string {
  const skill = GameConfig.getSkillTemplate(skillId);
  return skill ? `<#o>【${skill.name}】<#n>${skill.getDesc(skill.level)}` : '';
}

/** The order of the bag. */
export function itemListSort(a: Item, b: Item): number {
  const first = (test: (item: Item) => boolean) => Number(test(b)) - Number(test(a));
  return (
    first(({ template }) => template.category === OTHER) ||
    first(({ template }) => template.usable) ||
    first(({ template }) => template.category !== FEED) ||
    (isPiece(a) && isPiece(b) ? suitOf(a) - suitOf(b) : 0) ||
    b.template.color - a.template.color ||
    a.categoryTemplate.sort - b.categoryTemplate.sort ||
    a.templateId - b.templateId
  );
}
