import { ItemPath } from '@/model/meta/item/ItemPath';

/** Names the places where an item comes from, as a tagged text. */
export function sourcesText(entries: readonly string[]): string {
  const names = ItemPath.createList(entries).map((path) => `[${path.getName()}]`);
  return names.length ? `獲取途徑：<#g>${names.join('、')}<#n>` : '';
}
