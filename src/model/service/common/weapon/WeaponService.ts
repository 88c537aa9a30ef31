/*
 * Sends the player's requests about weapons and applies the answers to items, heroes, dots and
 * views. A request changes no weapon by itself: the records of an answer do so, and those for
 * wearing, stars, quality and reset all pass through applyAll, which keeps weapon and wearer in
 * step. Forging also holds a flag in the profile and a lock in the UI status from the request
 * until the result is closed, the request is refused or the service shuts down. Two deferred
 * checks refresh the dots of the forge and the flags of the heroes.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, JADE, PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import type { WeaponForgeLevelTemplate } from '@/conf/weapon/WeaponForgeLevelTemplate';
import { type Answers, type Notice, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { HeldRecord, Item } from '@/model/meta/item/Item';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { ForgedWeapon } from '@/model/meta/weapon/contexts';
import { splitWeapons } from '@/model/meta/weapon/splitWeapons';
import { Weapon } from '@/model/meta/weapon/Weapon';
import type { WeaponPhoto } from '@/model/meta/weapon/WeaponPhoto';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorWeaponResultCmd, WeaponForgeResultCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';

const PACK = 22;
/** Where a weapon's next star takes from. */
const STAR_PACKS = [PACK, PROPS, CURRENCIES];
/** Constants: jade for a new entry of the handbook, and what forging costs. */
const HANDBOOK_JADE = { usual: 6701, legendary: 6702 };
/**
 * The dot of the forge counts how many of these costs can be paid, so it runs from 0 to 2.
 */
const FORGE_COSTS = [6704, 6705];
/** Keeps other effects back while the smith works. */
const FORGING = 'popup_show_tween';

type Consumed = Weapon['upgradeStarConsume'];

declare module '@/core/mvc' {
  interface Answers {
    1470: HeldRecord;
    1471: { itemVO?: HeldRecord; oldItemVO?: HeldRecord };
    1472: number; // the weapon whose award in the handbook was taken
    1473: HeldRecord;
    1474: HeldRecord;
    1475: { awardItems?: Consumed; item: HeldRecord };
    1476: ForgedWeapon & { weaponForgeLevel?: number; weaponForgeExp?: number };
    1478: number; // the level of the smith whose award was taken
    1479: Record<number, Consumed>; // what has gone into the stars, by item
  }
  interface Notifications {
    WEAPON_CAST_SUCC: undefined;
    WEAPON_EQUIP_NEW_SUCC: undefined;
    WEAPON_SHOW_REPLACE_RIGHT: undefined;
    /** Who wears a new one. */
    WEAPON_REPLACE_SUCC: number;
    WEAPON_STAR_SUCC: undefined;
    WEAPON_RESOLVE_SUCC: undefined;
    WEAPON_FORGE_SUCC: ForgedWeapon;
    /** The player has seen what was forged. */
    WEAPON_FORGE_RESULT_CLOSE: ForgedWeapon;
  }
}

/** The divine weapons: who wears which, their stars, their forge and their handbook. */
export class WeaponService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(1470, this.setUnEquip);
    this.onRpc(1471, this.setEquip);
    this.onRpc(1472, this.setReceiveActiveAward);
    this.onRpc(1473, this.setUpgradeStar);
    this.onRpc(1474, this.setUpgradeColor);
    this.onRpc(1475, this.setResolveWeapon);
    this.onRpc(1476, this.setWeaponForge);
    this.onRpc(1478, this.setReceiveLevelAward);
    this.onRpc(1479, this.setResolveAward);
    // A refusal and the closing of the result both end the forging; the answer itself does not.
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    this.onNotify('WEAPON_FORGE_RESULT_CLOSE', this.endForging);
    this.onNotify('AWAKEN_STAGE_UP', this.checkWeaponEquipRed);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.checkWeaponEquipRed);
    this.onNotify('WARRIOR_CHANGED', this.checkWeaponEquipRed);
  }

  override onInitialize(): void {
    super.onInitialize();
    // Subscribes and also runs both checks once, since the listeners react only to later changes.
    this.onItemUpdate();
    GameData.warriorData.weaponPhotoData.checkRedTip();
  }

  override onUninitialize(): void {
    super.onUninitialize();
    // Flag and lock live outside the service. Left behind by an unfinished forging, the flag would
    // make forge return at once and the lock would stay.
    this.endForging();
  }

  private onItemUpdate(): void {
    for (const cost of this.forgeCosts) cost.onUpdate(this, this.checkWeaponForgeTip);
    // A star can take weapons, props and currencies, so a change in one of these packs may switch
    // the advice on or off.
    for (const pack of STAR_PACKS) GameData.itemData.getItemPack(pack).onUpdate(this, this.checkWeaponEquipRed);
    this.checkWeaponForgeTip();
    this.checkWeaponEquipRed();
  }

  private get forgeCosts(): Item[] {
    return FORGE_COSTS.map((id) => GameData.itemData.getDefaultItem(ConstantTemplate.getConsumeItem(id).id));
  }

  checkWeaponForgeTip(): void {
    // Deferred, so that callers may ask for the check in the middle of a change and it still reads
    // the finished state.
    CallLater.add(this, this.doCheckWeaponForgeTip);
  }

  checkWeaponEquipRed(): void {
    CallLater.add(this, this.doCheckWeaponEquipRed);
  }

  private doCheckWeaponForgeTip(): void {
    const { featureData, weaponData } = GameData;
    // Each cost is tried on its own. Goods that suffice for either but not for both still give 2.
    const payable = FORGE_COSTS.filter((id) =>
      GameUtil.checkItemConsumeList([ConstantTemplate.getConsumeItem(id)], false, false),
    );
    featureData.getFeature(FeatureId.WEAPON_FORGE).setTipNum(payable.length);
    weaponData.checkTipNum();
    weaponData.update();
  }

  private doCheckWeaponEquipRed(): void {
    for (const warrior of GameData.warriorData.recruitedList) {
      // Heroes outside the line-up get 0, which matches neither flag below and so clears both.
      // Otherwise at most one of the two is set, and a stale one goes in the same pass.
      const flag = warrior.hasFlag(Warrior.FLAG_DEPLOYED) ? adviceFor(warrior) : 0;
      for (const one of [Warrior.FLAG_WEAPON_EQUIP, Warrior.FLAG_WEAPON_ALREADY_EQUIP]) {
        warrior.setFlag(one, flag === one);
      }
    }
  }

  equip(itemId: number, warriorId: number): void {
    this.rpcLast('weaponRO', 'equip', [itemId, warriorId]);
  }

  unequip({ id }: Item): void {
    this.rpcLast('weaponRO', 'unequip', [id]);
  }

  private setUnEquip(record: HeldRecord): void {
    // The wish is found by its weapon, the first argument of the request.
    this.answeredWish('unequip', ([id]) => id === record.id);
    this.applyAll([record], record);
    this.notify('WEAPON_CAST_SUCC');
    this.checkWeaponEquipRed();
  }

  private setEquip({ itemVO, oldItemVO }: Answers[1471]): void {
    this.answeredWish('equip', ([id]) => id === itemVO?.id);
    // For a swap both records come: with INK taking the weapon of GUARD, the first names INK and
    // the old one may name GUARD. The old one is passed again as taken off, so that it ends
    // without a wearer if it names none.
    const items = this.applyAll([itemVO, oldItemVO], oldItemVO);
    this.notify(oldItemVO ? 'WEAPON_SHOW_REPLACE_RIGHT' : 'WEAPON_EQUIP_NEW_SUCC');
    this.notify('WEAPON_REPLACE_SUCC', wearerOf(items[0])?.templateId ?? 0);
    // One match is enough, and after a swap the old weapon counts too, if it has gone to a hero of
    // its own form.
    if (items.some((item) => wearerOf(item)?.formId === item.getInstance(Weapon)?.getWeaponTemplate()?.formId)) {
      TipsView.showTextTweenEffect('weapon_attr_succ');
    }
    this.checkWeaponEquipRed();
  }

  /** Takes the records over. Whoever has worn one of the weapons, or does now, looks for his own again after all of them. */
  private applyAll(records: readonly (HeldRecord | undefined)[], takenOff?: HeldRecord): Item[] {
    const wearers = new Set<Warrior | null>();
    const items = records.flatMap((record) => {
      const item = record && GameData.itemData.getItemById(record.id);
      // Weapons that the bag does not hold are skipped, as is a missing record, so the result can
      // be shorter than the input.
      if (!item) return [];
      // Noted before the record is merged, for afterwards the former wearer can no longer be found
      // from the item.
      wearers.add(wearerOf(item));
      item.fc = 0;
      // Its record may say nothing of a wearer when it has none.
      if (record === takenOff) item.getInstance(Weapon)?.setData({ warriorTemplateId: 0 });
      this.getService(ItemService).itemUpdate(item, record, false, false);
      const wearer = wearerOf(item);
      wearers.add(wearer);
      // Each wears one. The answer that took away what he has worn before may have got lost.
      for (const other of wearer ? GameData.itemData.getItemPack(PACK).getItemList() : []) {
        if (other !== item && wearerOf(other) === wearer) other.needInstance(Weapon).warriorTemplateId = 0;
      }
      return [item];
    });
    for (const wearer of wearers) if (wearer) wearer.gear.weaponItem = null;
    for (const item of items) item.update();
    for (const wearer of wearers) wearer?.update();
    // Comes last: listeners of the pack, the check of the heroes' flags among them, then find
    // wearers and gear already changed.
    GameData.itemData.getItemPack(PACK).update();
    return items;
  }

  upgradeStar(itemId: number, sameIds: number[], commonIds: number[]): void {
    // The fodder is only named here; item and star stay as they are until the answer brings the
    // new record.
    this.rpcStep('weaponRO', 'upgradeStar', [itemId, sameIds, commonIds]);
  }

  upgradeColor(itemId: number, sameIds: number[], commonIds: number[]): void {
    this.rpcStep('weaponRO', 'upgradeColor', [itemId, sameIds, commonIds]);
  }

  private setUpgradeStar(record: HeldRecord): void {
    this.answered('upgradeStar', record.id);
    this.applyAll([record]);
    this.notify('WEAPON_STAR_SUCC');
    this.checkWeaponEquipRed();
  }

  private setUpgradeColor(record: HeldRecord): void {
    this.answered('upgradeColor', record.id);
    const held = GameData.itemData.getItemById(record.id);
    if (!held) return;
    // The record will be merged into this same item, so its old state has to be copied first. A
    // step from star 6 to star 1 would otherwise show star 1 twice.
    const oldItem = stateOf(held);
    this.applyAll([record]);
    const newItem = stateOf(held);
    // Only what belongs to exactly this star: at star 1 the skills of higher stars are left out.
    const skillList = newItem.weaponTemplate.getSkillTemplateList().filter(({ star }) => star === newItem.star);
    WarriorWeaponResultCmd.start({ oldItem, newItem: { ...newItem, skillList } });
    // Needs the item with its new template, therefore after applyAll.
    GameData.warriorData.weaponPhotoData.newWarriorWeapon(held);
    this.checkWeaponEquipRed();
  }

  getResetAwards(): void {
    // The answer brings what the stars of each weapon have cost, which is kept in
    // upgradeStarConsume; nothing is reset.
    this.rpc('weaponRO', 'getResetAwards');
  }

  resetWeapon(itemId: number): void {
    this.rpcOnce('weaponRO', 'resetWeapon', [itemId]);
  }

  private setResolveAward(consumed: Answers[1479] = {}): void {
    const { itemData } = GameData;
    // The keys of the answer arrive as strings, hence Number. Items that are gone or are no
    // weapons are passed over.
    for (const [id, upgradeStarConsume] of Object.entries(consumed)) {
      itemData.getItemById(Number(id))?.getInstance(Weapon)?.setData({ upgradeStarConsume });
    }
    itemData.getItemPack(PACK).update();
  }

  private setResolveWeapon({ awardItems = [], item }: Answers[1475]): void {
    this.answered('resetWeapon', item.id);
    const awards = awardItems.map(({ templateId, num }) => AwardItem.createBy(templateId, num));
    // Splitting and notMerge work together: two copies of a weapon stay two entries of 1 and do
    // not become one entry of 2.
    AwardResultView.alert({ awardList: splitWeapons(awards), notMerge: true });
    this.applyAll([item]);
    this.notify('WEAPON_RESOLVE_SUCC');
    this.checkWeaponEquipRed();
  }

  /** One weapon after the other: the next can be forged when the player has seen this one. */
  forge(type: number): void {
    // The flag is set before the request leaves, so a second tap is turned away without waiting
    // for an answer.
    if (GameData.profile.commonData.weaponForging) return;
    this.beginForging();
    // The null goes with the answer, which is matched by the method alone and not by the type that
    // was asked for.
    this.rpcOnce('weaponRO', 'forge', [type], null);
  }

  receiveLevelAward({ level }: WeaponForgeLevelTemplate): void {
    this.rpcOnce('weaponRO', 'receiveLevelAward', [level]);
  }

  /**
   * Flag and lock change together here and in endForging. For one weapon this runs twice, at the
   * request and at the answer, and a single endForging still undoes it.
   */
  private beginForging(): void {
    GameData.profile.commonData.weaponForging = true;
    GameData.uiStatus.lock(FORGING, this);
  }

  private endForging(): void {
    GameData.profile.commonData.weaponForging = false;
    GameData.uiStatus.unlock(FORGING, this);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    // Other refused requests must not free the forge while a weapon is still under way.
    if (object === 'weaponRO' && method === 'forge') this.endForging();
  }

  /**
   * Level and experience go to the profile, the rest describes the weapon. A number that the
   * answer leaves out is taken as 0.
   */
  private setWeaponForge({ weaponForgeLevel = 0, weaponForgeExp = 0, ...forged }: Answers[1476]): void {
    this.answered('forge');
    // An answer that comes after the request was given up still has to be seen.
    this.beginForging();
    // Before the notice, so that its listeners already read the new level.
    Object.assign(GameData.profile.commonData, { weaponForgeLevel, weaponForgeExp });
    this.checkWeaponForgeTip();
    this.notify('WEAPON_FORGE_SUCC', forged);
    // If the forge is on show, listeners of the notice present the weapon instead. In both cases
    // the forging lasts until WEAPON_FORGE_RESULT_CLOSE is raised.
    if (!GameData.weaponData.showsForge) WeaponForgeResultCmd.start(forged);
  }

  private setReceiveLevelAward(level: number): void {
    this.answered('receiveLevelAward', level);
    const { commonData } = GameData.profile;
    // Builds a new list, starting from an empty one if no level has been taken yet: [1] and level
    // 2 give [1, 2].
    commonData.weaponLevelReceiveds = [...(commonData.weaponLevelReceiveds ?? []), level];
    const awardList = GameConfig.getWeaponForgeLevelTemplate(level)?.awardList;
    // A level without a template or award is still noted as taken, only nothing is shown.
    if (awardList) AwardResultView.alert({ awardList });
    this.checkWeaponForgeTip();
  }

  receiveActiveAward({ itemId }: WeaponPhoto): void {
    this.rpcOnce('weaponRO', 'receiveActiveAward', [itemId]);
  }

  private setReceiveActiveAward(id: number): void {
    this.answered('receiveActiveAward', id);
    const { weaponPhotoData } = GameData.warriorData;
    const photo = weaponPhotoData.photoMap[id];
    if (!photo) return;
    // Before the check at the end, which would otherwise still count this entry.
    photo.receive();
    // The amount is not in the answer; it comes from the constant for the rank of the entry.
    const num = ConstantTemplate.getIntValue(HANDBOOK_JADE[photo.isLegend ? 'legendary' : 'usual']);
    AwardResultView.alert({ awardList: [{ id: JADE, num }] });
    weaponPhotoData.checkRedTip();
  }
}

function wearerOf(item: Item): Warrior | null {
  // 0 stands for nobody and is also used for an item that is no weapon.
  return GameData.warriorData.getWarrior(item.getInstance(Weapon)?.warriorTemplateId ?? 0);
}

/** What the page of the hero's weapon asks him to look at; 0 for nothing. */
function adviceFor(warrior: Warrior): number {
  const weapon = warrior.gear.weaponItem?.needInstance(Weapon);
  // A star within reach goes first, even when the weapon is foreign: that hero gets the plain
  // advice, not the foreign flag.
  if (weapon?.checkStarUp()) return Warrior.FLAG_WEAPON_EQUIP;
  if (!warrior.gear.getWarriorReplaceWeapon()) return 0;
  // A hero without a weapon has nothing foreign, so a find in the bag gives him the plain advice.
  // A foreign weapon with no replacement has already ended at 0.
  const isForeign = weapon && weapon.getWeaponTemplate()?.formId !== warrior.formId;
  return isForeign ? Warrior.FLAG_WEAPON_ALREADY_EQUIP : Warrior.FLAG_WEAPON_EQUIP;
}

/**
 * Copies template, star and ratio into a plain object, which stays as it is when the item changes
 * later.
 */
function stateOf(item: Item) {
  const { star } = item.needInstance(Weapon);
  const { templateId } = item;
  return {
    itemTemplate: item.getTemplate(),
    star,
    weaponTemplate: GameConfig.getWeaponTemplate(templateId)!,
    ratio: Weapon.getRatio(templateId, star),
  };
}
