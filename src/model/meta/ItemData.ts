import { GameConfig } from '@/conf/GameConfig';
import { GameData } from './GameData';
import type { Item } from './Item';
import { ItemPack } from './ItemPack';
import { Updater } from './Updater';

const MAIN_PACK = 1;
/** Stamina comes back by itself, so it is kept as a counter and lies in no bag. */
const STAMINA = 10300001;
const STAMINA_CD = 2000;

/** The player's bags. */
export class ItemData extends Updater {
  itemPackDic: Record<number, ItemPack> = {};

  /** Templates of items that wait for the quick-use box, the next one first. */
  useItemArr: number[] = [];
  useViewOpen = false;
  /** One counter a kind of experience pill, in the order of display. */
  expDanList: any[] = [];
  /** The search for equipment that is under way. */
  equipExplore: any = {};

  /** The bag is made when it is first asked for, and stays. */
  getItemPack(index: number): ItemPack {
    return (this.itemPackDic[index] ??= new ItemPack(index));
  }

  getItemPacks(indexes: readonly number[]): ItemPack[] {
    return indexes.map((index) => this.getItemPack(index));
  }

  /** The player's holding of a template as an item that is always there, with a count of 0 when he has none. */
  getDefaultItem(templateId: number): Item {
    return this.getHomePack(templateId).getCountedItem(templateId);
  }

  getResItem(templateId: number): Item {
    return this.getDefaultItem(templateId);
  }

  getItemById(id: number): Item | null {
    for (const pack of Object.values(this.itemPackDic)) {
      const item = pack.getItemById(id);
      if (item) return item;
    }
    return null;
  }

  removeItemById(id: number): void {
    const item = this.getItemById(id);
    if (item) this.getItemPack(item.packIndex).removeItem(item);
  }

  getItemCountFromPacks(indexes: readonly number[], templateId: number): number {
    return this.getItemPacks(indexes).reduce((count, pack) => count + pack.getItemCount(templateId), 0);
  }

  getItemListFromPacks(indexes: readonly number[], templateId: number): Item[] {
    return this.getItemPacks(indexes).flatMap((pack) => pack.getItemListByTemplateId(templateId));
  }

  /** How many of the template the player has to spend. */
  getItemNum(templateId: number): number {
    if (templateId === STAMINA) return GameData.profile.getCd(STAMINA_CD).getValue();
    return this.getHomePack(templateId).getItemCount(templateId);
  }

  checkItemIsEnough(templateId: number, num: number): boolean {
    return this.getItemNum(templateId) >= num;
  }

  /** The bags stay with those who watch them. */
  override dropData(): void {
    const packs = this.itemPackDic;
    super.dropData();
    this.itemPackDic = packs;
    for (const pack of Object.values(packs)) pack.dropData();
  }

  private getHomePack(templateId: number): ItemPack {
    const template = GameConfig.getItemTemplate(templateId);
    return this.getItemPack(template?.getItemCategoryTemplate()?.packIndex || MAIN_PACK);
  }
}
