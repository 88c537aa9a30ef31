import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { pinYin } from './pinYinTable';

export interface ItemEntry {
  template: ItemTemplate;
  /** Its name as it is typed on a Latin keyboard. */
  py: string;
}

/** Finds items by what a developer types. */
export class PinYinUtil {
  private static syllables: Map<string, string> | null = null;

  static convertPinyin(value: string): string {
    return [...value.toLowerCase()].map((one) => (/[a-z0-9 -]/.test(one) ? one : PinYinUtil.search(one))).join('');
  }

  /** Nothing for a character that isn't in the table. */
  static search(character: string): string {
    PinYinUtil.syllables ??= new Map(
      Object.entries(pinYin).flatMap(([syllable, all]) => [...all].map((one) => [one, syllable] as const)),
    );
    return PinYinUtil.syllables.get(character) ?? '';
  }

  /** Whether the letters come in the same order, not necessarily side by side. */
  static match(fullPy: string, searchPy: string): boolean {
    let at = 0;
    return [...searchPy].every((letter) => {
      at = fullPy.indexOf(letter, at) + 1;
      return at > 0;
    });
  }

  /** The items that players can have, by their kinds. */
  static getItemPyMap(): Map<number, ItemEntry[]> {
    const map = new Map<number, ItemEntry[]>();
    for (const template of GameConfig.getSheetList('item', 'id')) {
      const { type } = template.getItemCategoryTemplate() ?? {};
      if (type === undefined || !template.obtain) continue;
      const entries = map.get(type) ?? [];
      entries.push({ template, py: PinYinUtil.convertPinyin(template.name) });
      map.set(type, entries);
    }
    return map;
  }
}
