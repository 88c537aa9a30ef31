import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { EquipExplore } from '@/model/meta/gear/EquipExplore';
import { refill } from '@/model/meta/refill';
import { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { Weapon } from '../weapon/Weapon';
import { type HeldRecord, Item } from './Item';
import { ItemInstance } from './ItemInstance';
import { ItemPack } from './ItemPack';

const MAIN_PACK = 1;
const PILLS = 331;
const DEVIL_STONE_PACKS = [9, 10];
const ANTIQUE_PACK = 12;
const APPAREL_MATERIAL = 345;
const [ANTIQUE, UNKNOWN_FRAGMENT] = [704, 708];
const WEAPON_PACK = 22;
/** Stamina and vitality come back by themselves, so they are kept as counters and lie in no bag. */
const COUNTERS: Record<number, number> = { 10300001: CounterId.STAMINA, 10300018: CounterId.VITALITY };

/** The player's bags. */
export class ItemData extends Updater {
  itemPackDic: Record<number, ItemPack> = {};

  /** Templates of items that wait for the quick-use box, the next one first. */
  useItemArr: number[] = [];
  useViewOpen = false;
  readonly equipExplore = new EquipExplore();

  readonly #counted: Record<number, Item> = {};
  #expDans: { load: number; list: Item[] } = { load: 0, list: [] };

  /** One item a kind of experience pill that tells how many are held, in the order of display. */
  get expDanList(): Item[] {
    if (this.#expDans.load !== GameConfig.loads) {
      const list = GameConfig.getGroup('item', 'category', PILLS).map(({ id }) => Item.createBy(id, 0));
      this.#expDans = { load: GameConfig.loads, list };
    }
    return this.#expDans.list;
  }

  /** The experience in all pills together. */
  getExpDanExp(): number {
    return this.expDanList.reduce((exp, { template, num }) => exp + template.resNum * num, 0);
  }

  /** An apparel's material tells whether the player has activated that apparel. */
  getDesc({ category, desc, target }: ItemTemplate): string {
    if (category !== APPAREL_MATERIAL) return desc;
    const apparel = GameData.apparelData.apparelMap[target];
    const state = apparel?.active ? '<#g>【已啟動】<#n>' : '<#r>【暫未啟動】<#n>';
    return GameResource.fill(desc, apparel ? state : '');
  }

  /** The bag is made when it is first asked for, and stays. */
  getItemPack(index: number): ItemPack {
    return (this.itemPackDic[index] ??= new ItemPack(index));
  }

  getItemPacks(indexes: readonly number[]): ItemPack[] {
    return indexes.map((index) => this.getItemPack(index));
  }

  /** The player's holding of a template as an item that is always there, with a count of 0 when he has none. */
  getDefaultItem(templateId: number): Item {
    if (COUNTERS[templateId]) return this.getCountedItem(templateId);
    return this.getHomePack(templateId).getCountedItem(templateId);
  }

  /** All that the player has, as it comes with his profile. */
  setItems(records: readonly HeldRecord[]): void {
    const items: Record<number, Item> = {};
    for (const pack of Object.values(this.itemPackDic)) {
      for (const item of pack.getItemList()) {
        items[item.id] = item;
        // What was reset or taken off while the line was down comes without its zeros.
        if (item.instance instanceof ItemInstance) item.instance.dropValues();
        pack.removeItem(item, false);
      }
    }
    for (const item of refill(items, records, 'id', () => new Item(), { pos: 0, lock: false })) {
      this.getItemPack(item.packIndex).addItem(item, false);
    }
    for (const pack of Object.values(this.itemPackDic)) pack.update();
  }

  getItemById(id: number): Item | null {
    for (const pack of Object.values(this.itemPackDic)) {
      const item = pack.getItemById(id);
      if (item) return item;
    }
    return null;
  }

  getItemCountFromPacks(indexes: readonly number[], templateId: number): number {
    return this.getItemPacks(indexes).reduce((count, pack) => count + pack.getItemCount(templateId), 0);
  }

  getItemListFromPacks(indexes: readonly number[], templateId: number): Item[] {
    return this.getItemPacks(indexes).flatMap((pack) => pack.getItemListByTemplateId(templateId));
  }

  /** The soul equipment of a bag that fits a slot. */
  getEquipListFromPackAndType(pack: number, slot: number): Item[] {
    return this.getItemPack(pack)
      .getItemList()
      .filter((item) => item.getCategoryTemplate().soulSlot === slot);
  }

  /** How many of the template the player has to spend. */
  getItemNum(templateId: number): number {
    if (COUNTERS[templateId]) return GameData.profile.getCd(COUNTERS[templateId]).getValue();
    return this.getHomePack(templateId).getItemCount(templateId);
  }

  checkItemIsEnough(templateId: number, num: number): boolean {
    return this.getItemNum(templateId) >= num;
  }

  /** All devil stones, the worn ones too. */
  getDevilStoneList(): Item[] {
    return this.getItemPacks(DEVIL_STONE_PACKS).flatMap((pack) =>
      pack.getItemList().filter((item) => item.getTemplate().isDevilStone),
    );
  }

  /** Antiques or fragments of them are there to recycle. */
  canFastResolveCollection(): boolean {
    const { collectionItemMap } = GameData.collectionData;
    return this.getItemPack(ANTIQUE_PACK)
      .getItemList()
      .some(({ templateId, num, template: { category, resNum, target } }) => {
        if (category === ANTIQUE) return num > (collectionItemMap[target || templateId]?.active ? 0 : 1);
        return category === UNKNOWN_FRAGMENT && num >= resNum;
      });
  }

  /** The strongest weapon that nobody wears: of those made for the form, or with form 0 of all. */
  getWarriorFormWeapon(formId: number): Item | null {
    let best: Item | null = null;
    for (const item of this.getItemPack(WEAPON_PACK).getItemList()) {
      if (
        item.pos ||
        item.getInstance(Weapon)?.warriorTemplateId ||
        (formId && GameConfig.getWeaponTemplate(item.templateId)?.formId !== formId)
      )
        continue;
      if (!best || item.getFc() > best.getFc()) best = item;
    }
    return best;
  }

  /** The bags stay with those who watch them. */
  override dropData(): void {
    const { itemPackDic: packs } = this;
    super.dropData();
    this.itemPackDic = packs;
    for (const pack of Object.values(packs)) pack.dropData();
  }

  private getCountedItem(templateId: number): Item {
    if (!this.#counted[templateId]) {
      this.#counted[templateId] = Item.createBy(templateId, 0);
      GameData.profile.getCd(COUNTERS[templateId]).onUpdate(this, () => this.getCountedItem(templateId).update());
    }
    const item = this.#counted[templateId];
    item.num = this.getItemNum(templateId);
    return item;
  }

  private getHomePack(templateId: number): ItemPack {
    const template = GameConfig.getItemTemplate(templateId);
    return this.getItemPack(template?.getItemCategoryTemplate()?.packIndex || MAIN_PACK);
  }
}
