import { GameConfig } from '@/conf/GameConfig';
import { EXPERIENCE } from '@/conf/goods';
import type { Goods } from '@/core/ui';
import type { ItemTemplate } from './ItemTemplate';

/** Something that the player receives. `id` is the item's template. */
export class AwardItem implements Goods {
  id = 0;
  num = 0;
  /** The chance to get it, in percent, where the sheet tells one. */
  rate = 0;

  static createBy(templateId: number, num: number): AwardItem {
    const award = new AwardItem();
    award.id = templateId;
    award.num = num;
    return award;
  }

  static create(record: Goods & { rate?: number }): AwardItem {
    const award = AwardItem.createBy(record.id, record.num);
    award.rate = record.rate ?? 0;
    return award;
  }

  /** With `merged`, each item comes once and the list is in the order of award popups. */
  static generate(records: readonly Goods[] | null | undefined, merged = false): AwardItem[] {
    const list = (records ?? []).map(AwardItem.create);
    return merged ? AwardItem.mergeAwardItemListSort(list) : list;
  }

  static generateExceptExp(records: readonly Goods[] | null | undefined, merged = false): AwardItem[] {
    return AwardItem.generate(records, merged).filter((award) => award.id !== EXPERIENCE);
  }

  /** One award a record, each `num` times. */
  static generateByNum(records: readonly Goods[] | null | undefined, num: number): AwardItem[] {
    return (records ?? []).map((record) => AwardItem.createBy(record.id, num));
  }

  /** One entry an item, its counts added up; the given list stays as it is. */
  static mergeAwardItemList(list: readonly Goods[]): AwardItem[] {
    return mergeGoods(list, AwardItem.create);
  }

  static mergeAwardItemListSort(list: readonly Goods[], sort = true): AwardItem[] {
    const merged = AwardItem.mergeAwardItemList(list);
    return sort ? merged.sort(AwardItem.sortCommonAwardItem) : merged;
  }

  /** The best quality first, then by id. */
  static sortCommonAwardItem(a: AwardItem, b: AwardItem): number {
    return (b.getTemplate()?.color ?? 0) - (a.getTemplate()?.color ?? 0) || a.id - b.id;
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.id)!;
  }

  getNum(): number {
    return this.num;
  }

  setData(record: Goods): void {
    this.id = record.id;
    this.num = record.num;
  }
}

export function mergeGoods<T extends Goods>(list: readonly Goods[], copy: (goods: Goods) => T): T[] {
  const merged = new Map<number, T>();
  for (const goods of list) {
    const same = merged.get(goods.id);
    if (same) same.num += goods.num;
    else merged.set(goods.id, copy(goods));
  }
  return [...merged.values()];
}
