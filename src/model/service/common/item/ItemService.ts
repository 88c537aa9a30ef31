import { FormulaUtil } from '@/conf/FormulaUtil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE, PROPS, STAMINA } from '@/conf/goods';
import { INN_EXP } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Notice, type NoticeOf, Service } from '@/core/mvc';
import { AwardResultView, type Goods, GuideView, TipsView } from '@/core/ui';
import { reportFault } from '@/engine';
import type { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { BAG_TABS } from '@/model/meta/item/bagTabs';
import { type HeldRecord, Item, type ItemRecord } from '@/model/meta/item/Item';
import { ItemInstance } from '@/model/meta/item/ItemInstance';
import type { Fields, Updater } from '@/model/meta/Updater';
import { WEAPON } from '@/model/meta/weapon/splitWeapons';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { ItemUseService } from './ItemUseService';

const RECRUIT_CARDS = 3;
const EQUIPMENT = 6;
const DEVIL_STONES = 9;
const ANTIQUE_FRAGMENTS = 12;
const TRACKING_MAPS = 13;

/** Values that are kept elsewhere: they show their tip and lie in no bag. */
const OUTSIDE_BAGS = [STAMINA, 10300018, 10200001, INN_EXP, 10200023, 10200027];

const RECRUIT_CARD = 501;
const GU = 1001;
const STORY_ITEM = 1801;
/** Kinds of categories. */
const CARDS = 5;
const WEAPONS = 21;

const TIP_COLOR = '#FFF5D4';

interface SoulLock {
  id: number;
  locked: boolean;
}

declare module '@/core/mvc' {
  interface Answers {
    1401: HeldRecord[]; // goods that were gained: `num` is how many more there are
    1402: HeldRecord[]; // goods that were gained without a word to the player
    1403: HeldRecord[]; // goods that were spent: the `id` of the item, and how many fewer there are
    1404: HeldRecord; // an item as it is now
    1405: Goods[]; // goods to show as tips
    1409: Goods[]; // what fragments have become
    1412: Goods[]; // what resolved devil stones have left
    1414: Goods[]; // what released spirits have left
    1417: Goods[]; // what resolved pieces of the collection have left
    1418: Goods[]; // what the reset of a spirit has given back
    1457: Fields<ElfTreasureData>;
  }
  interface Notifications {
    COLLECTION_SET_RESOLVE_SUCC: undefined;
    DEVIL_SET_RESOLVE_SUCC: undefined;
    ELF_SET_RESOLVE_SUCC: undefined;
  }
}

/** The player's bags: what comes in, goes out, is searched for and is made into something else. */
export class ItemService extends Service {
  /** Soul equipment whose lock was asked to switch, as it was before: its screen shows the new state at once. */
  private askedLocks: SoulLock[] = [];
  private refusedLocks: SoulLock[] = [];

  override onRegister() {
    super.onRegister();
    this.onRpc(1401, (records: HeldRecord[]) => this.setItemObtain(records));
    this.onRpc(1402, this.setItemObtainSilent);
    this.onRpc(1403, this.setItemConsume);
    this.onRpc(1404, this.setLockItem);
    this.onRpc(1405, showItemTips);
    this.onRpc(1409, this.setItemForgeFragment);

    this.onRpc(1412, (awards) => this.setResolved('resolveDevilStone', awards, 'DEVIL_SET_RESOLVE_SUCC'));
    this.onRpc(1414, (awards) => this.setResolved('resolveElf', awards, 'ELF_SET_RESOLVE_SUCC'));
    this.onRpc(1417, (awards) => this.setResolved('resolveCollectionFragment', awards, 'COLLECTION_SET_RESOLVE_SUCC'));
    this.onRpc(1418, this.setElfReset);
    this.onRpc(1457, this.setElfTreasureUpdate);

    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onInitialize() {
    super.onInitialize();
    this.checkExpDan();
    this.check();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    const { itemData } = GameData;
    itemData.getItemPack(RECRUIT_CARDS).onCategoryUpdate(this, this.checkItemBagTip, CARDS, [RECRUIT_CARD]);
    DateUtil.onDaily(this, this.check);
  }

  override onUninitialize() {
    super.onUninitialize();
    this.askedLocks = [];
  }

  check(): void {
    this.checkItemBagTip();
    this.checkDevilBagTip();
  }

  checkItemBagTip(): void {
    CallLater.add(this, this.doCheckItemBagTip);
  }

  checkDevilBagTip(): void {
    CallLater.add(this, this.doCheckDevilBagTip);
  }

  /** One dot for the feature while anything in these bags waits to be used. */
  checkItemTipByPacks(featureId: number, packs: readonly number[]): void {
    const { featureData, itemData } = GameData;
    if (!featureData.isFeatureOpen(featureId)) return;
    const waits = itemData.getItemPacks(packs).some((pack) => pack.getItemList().some((item) => item.isShowTip()));
    featureData.getFeature(featureId).setTipNum(waits ? 1 : 0);
  }

  private doCheckItemBagTip() {
    for (const [feature, packs] of Object.entries(BAG_TABS)) this.checkItemTipByPacks(Number(feature), packs);
  }

  private doCheckDevilBagTip() {
    this.checkItemTipByPacks(FeatureId.DEVIL_STONE_BAG, [DEVIL_STONES]);
  }

  private checkRecruitable() {
    CallLater.add(GameData.warriorData, GameData.warriorData.checkRecruitable);
  }

  /** What the red dots depend on. */
  private getWatched(): [data: Updater, check: () => void][] {
    const pack = (index: number) => GameData.itemData.getItemPack(index);
    return [
      [pack(TRACKING_MAPS), this.checkItemBagTip],
      [pack(ANTIQUE_FRAGMENTS), this.checkItemBagTip],
      [pack(DEVIL_STONES), this.checkItemBagTip],
      [pack(EQUIPMENT), this.checkItemBagTip],
      [pack(PROPS), this.check],
      [pack(PROPS), this.checkRecruitable],
      [pack(RECRUIT_CARDS), this.checkRecruitable],
      [GameData.featureData.getFeature(FeatureId.DEVIL_STONE_BAG), this.checkDevilBagTip],
    ];
  }

  /** Things that the player has got. Each bag announces them once. */
  setItemObtain(records: HeldRecord[] = [], showTips = true): void {
    const gained: Goods[] = [];
    const touched = new TouchedPacks();
    let fragments = false;
    let spirit = 0;
    for (const record of records) {
      const template = GameConfig.getItemTemplate(record.templateId ?? 0);
      if (!template) {
        reportUnknown(record);
        continue;
      }
      gained.push({ id: template.id, num: Number(record.num) || 0 });
      // Uses of a counter, too, come without an item of their own.
      if (!record.id || OUTSIDE_BAGS.includes(template.id)) continue;

      const held = GameData.itemData.getItemById(record.id);
      const item = held ? this.itemUpdate(held, record, true, false) : this.itemAdd(record, false);
      if (!item) continue;
      touched.add(item);
      fragments ||= template.isFragment() && !template.isGiftFragment();
      if (template.isElf()) spirit = template.id;
      this.getService(ItemUseService).offerUse(template, item.packIndex, showTips);
      if (item.getCategoryTemplate().type === WEAPONS) GameData.warriorData.weaponPhotoData.newWarriorWeapon(item);
      if (template.category === STORY_ITEM) this.getService(QuestsStoryService).checkQuestsAndDrama(false);
    }
    if (fragments) this.forgeFragment();
    if (spirit) this.getService(DeliveryGiftService).checkDeliveryGift([spirit]);
    this.checkExpDan();
    touched.announce();
    if (showTips) showItemTips(gained);
    GuideView.check();
  }

  setItemObtainSilent(records: HeldRecord[]): void {
    this.setItemObtain(records, false);
  }

  setItemConsume(records: HeldRecord[] = []): void {
    const { itemData } = GameData;
    const touched = new TouchedPacks();
    for (const { id, num } of records) {
      this.getService(ItemUseService).onTaken(id);
      const item = itemData.getItemById(id);
      if (!item) continue;
      touched.add(item);
      item.num -= Number(num) || 0;
      if (item.num > 0) item.update();
      else itemData.getItemPack(item.packIndex).removeItem(item, false);
    }
    this.checkExpDan();
    touched.announce();
    this.getService(DeliveryGiftService).checkDeliveryGift();
    if (itemData.useItemArr.length) this.getService(ItemUseService).onCheckOpenUserView();
  }

  /**
   * Replaces what is known of an item. One that changes its bag goes on as a new object, which is given back: whoever
   * holds the item has to hold that one from then on.
   */
  itemUpdate(item: Item, record: ItemRecord, increase = false, notify = true): Item {
    const { itemData } = GameData;
    const pack = itemData.getItemPack(item.packIndex);
    const { packIndex = item.packIndex, templateId = item.templateId } = record;
    if (!isKnown(templateId, packIndex)) {
      reportUnknown(record);
      return item;
    }
    if (packIndex !== item.packIndex) {
      pack.removeItem(item, notify);
      const moved = item.renew();
      // In the new bag nobody wears it, unless the record says so.
      moved.setData({ pos: 0, ...record });
      itemData.getItemPack(packIndex).addItem(moved, notify);
      return moved;
    }
    if (templateId !== item.templateId) pack.changeTemplate(item, templateId);
    item.setData(record, increase);
    if (notify) pack.update();
    return item;
  }

  /** Null for a record that names no known item or bag. */
  itemAdd(record: ItemRecord, notify = true): Item | null {
    const { templateId = 0, packIndex = 0 } = record;
    if (!isKnown(templateId, packIndex)) {
      reportUnknown(record);
      return null;
    }
    const item = new Item();
    item.setData(record);
    GameData.itemData.getItemPack(packIndex).addItem(item, notify);
    return item;
  }

  /** Brings the counters of the experience pills up to date. */
  checkExpDan(): void {
    const pack = GameData.itemData.getItemPack(PROPS);
    for (const pill of GameData.itemData.expDanList) {
      const num = pack.getItemCount(pill.templateId);
      if (num === pill.num) continue;
      pill.num = num;
      pill.update();
    }
  }

  /** The server makes all that it can of the player's fragments. */
  forgeFragment(): void {
    const items = GameData.itemData.getItemPack(PROPS).getItemList();
    if (items.some((item) => item.isFragmentForgeable())) this.rpcOnce('itemRO', 'forgeFragment');
  }

  /** What they have become lies in the bag by now. */
  private setItemForgeFragment(made: Goods[]) {
    this.answered('forgeFragment');
    showItemTips(made);
    this.checkItemBagTip();
  }

  lockItem(itemId: number): void {
    this.rpc('itemRO', 'lockItem', [itemId]);
  }

  soulEquipLock(itemId: number): void {
    const locked = GameData.itemData.getItemById(itemId)?.instance?.locked ?? false;
    this.askedLocks.push({ id: itemId, locked });
    this.rpc('itemRO', 'soulEquipLock', [itemId]);
  }

  /** Any new state of an item, mostly its lock. */
  private setLockItem(answer: HeldRecord) {
    const record = { lock: false, ...answer };
    this.askedLocks = this.askedLocks.filter(({ id }) => id !== record.id);
    const held = GameData.itemData.getItemById(record.id);
    if (!held) return;
    const { lock } = held;
    const item = this.itemUpdate(held, record);
    item.update();
    if (item.lock === lock) return;
    const { category } = item.getTemplate();
    if (category === WEAPON) {
      TipsView.showAlert(item.lock ? '神兵已鎖定，不能用於升星消耗' : '神兵已解鎖，可用於升星消耗');
    } else if (category === GU) {
      TipsView.showAlert(item.lock ? '靈蠱已鎖定，不能用於升星消耗' : '靈蠱已解鎖，可用於升星消耗');
    }
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object !== 'itemRO' || method !== 'soulEquipLock') return;
    const refused = this.askedLocks.shift();
    if (!refused) return;
    this.refusedLocks.push(refused);
    // A call without a connection is refused at once, before the screen has switched its picture.
    CallLater.add(this, this.restoreLocks);
  }

  private restoreLocks() {
    for (const { id, locked } of this.refusedLocks.splice(0)) {
      const item = GameData.itemData.getItemById(id);
      if (!item?.instance) continue;
      item.instance.locked = locked;
      if (item.instance instanceof ItemInstance) item.instance.update();
      item.update();
    }
  }

  resolveDevilStone(itemIds: number[]): void {
    this.rpcOnce('itemRO', 'resolveDevilStone', [itemIds], null);
  }

  resolveElf(itemIds: number[]): void {
    this.rpcOnce('itemRO', 'resolveElf', [itemIds], null);
  }

  resolveCollectionFragment(itemIds: number[]): void {
    this.rpcOnce('itemRO', 'resolveCollectionFragment', [itemIds], null);
  }

  /** Makes a spirit begin anew, for jade. */
  elfReset(itemId: number): void {
    if (!GameUtil.checkItem(JADE, FormulaUtil.evalResetElf(), true, true)) return;
    this.rpcOnce('itemRO', 'elfReset', [itemId]);
  }

  private setElfReset(awards: Goods[]) {
    this.answered('elfReset');
    showAwards(awards);
  }

  private setResolved(method: string, awards: Goods[], notice: NoticeOf) {
    this.answered(method);
    showAwards(awards);
    this.notify(notice);
  }

  private setElfTreasureUpdate(record: Fields<ElfTreasureData>) {
    GameData.elfTreasureData.change(record);
  }
}

/** The bags that an answer has changed, each with the categories of the things concerned. */
class TouchedPacks {
  private readonly categories = new Map<number, Set<number>>();

  add(item: Item): void {
    const categories = this.categories.get(item.packIndex) ?? new Set();
    this.categories.set(item.packIndex, categories.add(item.getTemplate().category));
  }

  announce(): void {
    for (const [index, categories] of [...this.categories].sort(([a], [b]) => a - b)) {
      const pack = GameData.itemData.getItemPack(index);
      pack.update();
      pack.updateCategory([...categories]);
    }
  }
}

function isKnown(templateId: number, packIndex: number): boolean {
  return !!GameConfig.getItemTemplate(templateId) && !!GameConfig.getItemPackTemplate(packIndex);
}

function reportUnknown({ id, templateId, packIndex }: ItemRecord): void {
  reportFault(`item ${id} of template ${templateId} in bag ${packIndex} is unknown`, 'items');
}

/** One tip a thing, however many records it came in. */
function showItemTips(goods: Goods[] = []): void {
  for (const { id, num } of AwardItem.mergeAwardItemList(goods).sort((a, b) => a.id - b.id)) {
    TipsView.showItemTip(id, String(num), 0, 0, TIP_COLOR);
  }
}

function showAwards(awards: Goods[]): void {
  AwardResultView.alert({ awardList: AwardItem.generate(awards) });
}
