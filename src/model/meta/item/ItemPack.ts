import { GameConfig } from '@/conf/GameConfig';
import { ItemPackTemplate } from '@/conf/item/ItemPackTemplate';
import type { Fn } from '@/engine';
import { Updater } from '@/model/meta/Updater';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { Item } from './Item';

interface Watched {
  kind: number;
  /** Empty: all categories of the kind. */
  categories: readonly number[];
}

/** One of the player's numbered bags. */
export class ItemPack extends Updater {
  /** The items by their own id. */
  itemDic: Record<number, Item> = {};
  /** The items by their template, in the order in which they came. */
  itemsMap: Record<number, Item[]> = {};
  itemCount = 0;

  /** What somebody listens to, by the event that tells of it. */
  private readonly watched = new Map<string, Watched>();
  /** The strongest item of each category, as long as nothing in the bag changes. */
  private readonly bestItems = new Map<number, Item | null>();
  /** Screens watch these for the count of one template, whichever items make it up. */
  private readonly countedItems = new Map<number, { item: Item; told: number }>();

  constructor(public packIndex = 0) {
    super();
  }

  addItem(item: Item, notify = true): void {
    this.bestItems.clear();
    this.removeItemById(item.id, false);
    item.packIndex = this.packIndex;
    this.itemDic[item.id] = item;
    (this.itemsMap[item.templateId] ??= []).push(item);
    this.itemCount++;
    if (notify) this.update();
  }

  removeItem(item: Item, notify = true): void {
    this.removeItemById(item.id, notify);
  }

  removeItemById(id: number, notify = true): void {
    const item = this.itemDic[id];
    if (!item) return;
    this.bestItems.clear();
    delete this.itemDic[id];
    this.itemCount--;
    // A record may have changed the item's template since it came in.
    const lists = [this.itemsMap[item.templateId], ...Object.values(this.itemsMap)];
    ArrayUtil.remove(
      lists.find((list) => list?.includes(item)),
      item,
    );
    if (notify) this.update();
  }

  /** The item becomes something else and stays where it is. */
  changeTemplate(item: Item, templateId: number): void {
    this.bestItems.clear();
    ArrayUtil.remove(this.itemsMap[item.templateId], item);
    item.templateId = templateId;
    (this.itemsMap[templateId] ??= []).push(item);
  }

  getItemList(): Item[] {
    return Object.values(this.itemDic);
  }

  getItemById(id: number): Item | null {
    return this.itemDic[id] ?? null;
  }

  getItemByTemplateId(templateId: number): Item | null {
    return this.itemsMap[templateId]?.[0] ?? null;
  }

  getItemListByTemplateId(templateId: number): Item[] {
    return [...(this.itemsMap[templateId] ?? [])];
  }

  getItemListByCategory(category: number): Item[] {
    return this.getItemList().filter((item) => item.getTemplate().category === category);
  }

  /** The item with the highest fighting capacity, of the category or of all. */
  getBestItem(category = 0): Item | null {
    let best = this.bestItems.get(category);
    if (best === undefined) {
      best = null;
      const items = category ? this.getItemListByCategory(category) : this.getItemList();
      for (const item of items) if (!best || item.getFc() > best.getFc()) best = item;
      this.bestItems.set(category, best);
    }
    return best;
  }

  /** How many of the template are held, over all stacks. */
  getItemCount(templateId: number): number {
    let count = 0;
    for (const item of this.itemsMap[templateId] ?? []) count += item.num;
    return count;
  }

  /** An item that is always there and tells how many of the template are held. */
  getCountedItem(templateId: number): Item {
    let counted = this.countedItems.get(templateId);
    if (!counted) {
      counted = { item: Item.createBy(templateId, 0), told: 0 };
      counted.item.packIndex = this.packIndex;
      this.countedItems.set(templateId, counted);
      counted.told = this.count(counted.item);
    } else {
      this.count(counted.item);
    }
    return counted.item;
  }

  getSizeLimit(): number {
    return ItemPackTemplate.getItemPackSizeLimit(this.packIndex);
  }

  getTemplate(): ItemPackTemplate {
    return GameConfig.getItemPackTemplate(this.packIndex) ?? new ItemPackTemplate();
  }

  override update(): void {
    this.bestItems.clear();
    for (const counted of this.countedItems.values()) {
      const num = this.count(counted.item);
      if (num === counted.told) continue;
      counted.told = num;
      counted.item.update();
    }
    super.update();
  }

  /** Listens to items of one kind (3: props), or only to some of its categories (331: experience pills). */
  onCategoryUpdate(caller: unknown, fn: Fn, kind: number, categories: readonly number[] = []): void {
    const event = `CATEGORY ${kind} ${categories}`;
    this.watched.set(event, { kind, categories });
    this.on(event, caller, fn);
  }

  /** Tells the listeners of these categories, each once. */
  updateCategory(categories: readonly number[]): void {
    for (const [event, watched] of this.watched) {
      if (categories.some((category) => concerns(watched, category))) this.event(event);
    }
  }

  /** The bag is emptied; those who watch it or one of its counts go on doing so. */
  override dropData(): void {
    this.bestItems.clear();
    this.itemDic = {};
    this.itemsMap = {};
    this.itemCount = 0;
  }

  private count(item: Item): number {
    item.id = this.getItemByTemplateId(item.templateId)?.id ?? 0;
    item.num = this.getItemCount(item.templateId);
    return item.num;
  }
}

function concerns({ kind, categories }: Watched, category: number): boolean {
  if (categories.length) return categories.includes(category);
  return GameConfig.getItemCategoryTemplate(category)?.type === kind;
}
