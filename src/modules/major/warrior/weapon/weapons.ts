/** What the weapons' screens ask about one. */
import { GameConfig } from '@/conf/GameConfig';
import type { Item } from '@/model/meta/item/Item';

export const BAG_LIMIT = 7425;

export const PACK = 22;
export const QUALITIES = [5, 4, 3];

/** The form that it was made for. */
export const formOf = ({ templateId }: Item): number => GameConfig.getWeaponTemplate(templateId)?.formId ?? 0;

export const bestFirst = (a: Item, b: Item): number =>
  b.template.color - a.template.color || b.getFc() - a.getFc() || a.templateId - b.templateId || a.id - b.id;

/** Stars, fodder and resets. */
export const RULE = 7401;
