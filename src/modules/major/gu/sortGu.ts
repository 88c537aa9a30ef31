import type { Item } from '@/model/meta/item/Item';

/** The order of cards: the best quality first, then by kind. */
export const sortGu = (a: Item, b: Item): number =>
  b.template.color - a.template.color || b.templateId - a.templateId || a.id - b.id;
