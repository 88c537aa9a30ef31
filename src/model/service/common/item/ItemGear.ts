import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import { StrengthenChainTemplate } from '@/conf/gear/StrengthenChainTemplate';
import type { Answers } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, GuideView, TipsView } from '@/core/ui';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { GameData } from '@/model/meta/GameData';
import { Equip } from '@/model/meta/gear/Equip';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import { StrengthenChain } from '@/model/meta/gear/StrengthenChain';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { Item, ItemRecord } from '@/model/meta/item/Item';
import { UIStatus } from '@/model/meta/UIStatus';
import type { Fields } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import type { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { DevilService } from '@/model/service/common/devil/DevilService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SoulEquipStrengthenResultCmd } from '@/modules/major/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { ItemGearTips } from './ItemGearTips';

/** The free ones, then the worn ones. */
const EQUIP_PACKS = [6, 7];
const DEVIL_STONE_PACKS = [9, 10];
const SOUL_EQUIP_PACKS = [17, 18];
const WORN_PACKS = [7, 10, 18];

const CHAIN_GUIDE = 16505;
/** Orange devil stones worn from which the deep and the upper mirage open. */
const DEEP_MIRAGE = 7411;
const UPPER_MIRAGE = 7412;
const SOUL_RESET_COST = 7115;
/** Quests that count how far equipment is forged. */
const GRADE_QUESTS = ['warriorEquipGrade', 'warriorEquipGradeCount', 'warriorEquipGreenCount'];

type GearRecord = ItemRecord & { id: number };

interface WearResult {
  resultList: { addedVO?: GearRecord; deleteVO?: GearRecord; updateVO?: GearRecord }[];
  /** The warrior for whom it was asked, with his attributes before and after. */
  newWarriorVO?: { templateId: number };
  oldWarriorVO?: { templateId: number };
}

interface SoulWearResult {
  resultList: GearRecord[];
  newWarriorVO: { templateId: number };
}

type SoulRecord = Partial<SoulEquip> & { itemId: number };

declare module '@/core/mvc' {
  interface Answers {
    1406: WearResult;
    1407: { itemId: number; strengthenExp: number; strengthenLevel: number };
    1408: { item?: GearRecord };
    1410: WearResult;
    1411: number; // the devil stone that has risen a level
    1419: number; // most orange stones worn at a time
    1421: { itemId: number; awardList: Goods[] };
    1422: number; // the same for higher ones
    1446: { warriorId: number; chainId: number; skillId: number };
    23201: SoulRecord;
    23202: SoulWearResult;
    23203: SoulRecord;
    23204: SoulRecord;
    23205: number; // the piece whose forging was undone
    23207: number; // the piece that keeps its washed skill
  }
  interface Notifications {
    DEVIL_SET_EQUIP_SUCC: WearResult;
    DEVIL_SET_EQUIP_UPGRADE: DevilStone;
    EQUIP_CHAIN_LEVEL_UP: WarriorChain;
    EQUIP_CHAIN_SKILL_ACTIVATE: undefined;
    EQUIP_FORGE_SUCCESS: Answers[1408];
    EQUIP_STRENGTHEN_LEVEL_UP: StrengthenChain;
    EQUIP_STRENGTHEN_SUCCESS: undefined;
    /** The category of a piece of equipment, or the place of a piece of soul equipment. */
    EQUIP_SUCC_EFFECT: number;
    SOULE_EQUIP_FORGE_SUCC: { soulEquip: SoulEquip; itemId: number };
    SOULE_EQUIP_UPDARE_ATTR: undefined;
    /** The piece that was fed. */
    SOULE_EQUIP_STRENGTHEN_SUCC: number;
    /** The piece that is offered another skill. */
    SOULE_EQUIP_WASH_SUCC: number;
    WARRIOR_EQUIP_SUCCESS: WearResult;
  }
}

/** What warriors wear: put on, taken off, strengthened, forged, and reset. */
export abstract class ItemGear extends ItemGearTips {
  override onRegister() {
    super.onRegister();
    this.onRpc(1406, this.setItemEquipResult);
    this.onRpc(1407, this.setStrengthen);
    this.onRpc(1408, this.setForge);
    this.onRpc(1421, this.setStrengthenReset);
    this.onRpc(1446, this.setSelectEquipChainSkill);

    this.onRpc(1410, this.setItemDevilStoneResult);
    this.onRpc(1411, this.setDevilUpgrade);
    this.onRpc(1419, this.setDevilEquipMaxNum);
    this.onRpc(1422, this.setDevilEquipHighMaxNum);

    this.onRpc(23201, this.setSoulEquipStrengthen);
    this.onRpc(23202, this.setSoulEquipResult);
    this.onRpc(23203, this.setSoulEquipForge);
    this.onRpc(23204, this.setSoulEquipWash);
    this.onRpc(23205, this.setSoulEquipRest);
    this.onRpc(23207, this.setSoulEquipSaveWash);
  }

  abstract itemUpdate(item: Item, record: ItemRecord, incres?: boolean, notify?: boolean): Item;

  /** Null for a record that names no known item or bag. */
  protected abstract itemAdd(record: ItemRecord, notify?: boolean): Item | null;

  // Requests

  equip(warriorId: number, itemIds: number[]): void {
    this.rpcOnce('itemRO', 'equip', [warriorId, itemIds]);
  }

  strengthen(itemId: number, levels: number): void {
    this.rpcOnce('itemRO', 'strengthen', [itemId, levels]);
  }

  /** Undoes all strengthening of a piece, for jade. */
  strengthenReset(itemId: number): void {
    this.rpcOnce('itemRO', 'strengthenReset', [itemId]);
  }

  forge(itemId: number): void {
    const { questsData } = GameData;
    const counts = [questsData.majorQuests, questsData.lastQuests].some((quest) =>
      GRADE_QUESTS.includes(quest?.getTemplate().needType ?? ''),
    );
    // The quest is handed in when the player has seen the new piece.
    if (counts) questsData.lockStatus = true;
    this.rpcOnce('itemRO', 'forge', [itemId]);
  }

  /** `pos`: the place of the skill in the chain's offer, from 1 on. */
  selectEquipChainSkill(warriorId: number, chainId: number, pos: number): void {
    this.rpcOnce('itemRO', 'selectEquipChainSkill', [warriorId, chainId, pos]);
  }

  equipDevilStone(warriorId: number, itemId: number, pos: number): void {
    this.rpcOnce('itemRO', 'equipDevilStone', [warriorId, itemId, pos]);
  }

  unequipDevilStone(warriorId: number, itemId: number, pos: number): void {
    this.rpcOnce('itemRO', 'unequipDevilStone', [warriorId, itemId, pos]);
  }

  upgradeDevilStone(itemId: number): void {
    this.rpcOnce('itemRO', 'upgradeDevilStone', [itemId]);
  }

  soulEquip(warriorId: number, itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquip', [warriorId, itemId]);
  }

  unSoulEquip(warriorId: number, itemId: number): void {
    this.rpcOnce('itemRO', 'unSoulEquip', [warriorId, itemId]);
  }

  /** Feeds other things to a piece. */
  soulEquipStrengthen(itemId: number, consumes: Goods[]): void {
    this.rpcOnce('itemRO', 'soulEquipStrengthen', [itemId, consumes]);
  }

  soulEquipForge(itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquipForge', [itemId]);
  }

  /** Offers another skill in place of the forged one; saving takes the offer. */
  soulEquipWash(itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquipWash', [itemId]);
  }

  soulEquipSaveWash(itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquipSaveWash', [itemId]);
  }

  soulEquipRest(item: Item): void {
    this.rpcOnce('itemRO', 'soulEquipRest', [item.id]);
  }

  /** Asks before the forging of a piece is undone. */
  getSoulEquipRest(item: Item): void {
    if (!item.getInstance(SoulEquip)?.forge) {
      TipsView.showAlert('當前禦魂還未神鑄');
      return;
    }
    const returns = this.getForgeReturns(item);
    if (!returns) return;
    const text = '是否確認<#r>回退禦魂<#n>，回退會<#g>部分返還<#n>神鑄<br>消耗材料和當前等級禦魂';
    const context = new AlertContext(text, () => this.soulEquipRest(item), false, 'center');
    context.title = '回退禦魂';
    context.showList = true;
    context.itemList = returns;
    context.yesConsume = ConstantTemplate.getConsumeItem(SOUL_RESET_COST);
    AlertView.alertConfirmAwardView(context);
  }

  // Equipment

  /** Tells when the equipment has reached a higher level as a whole, and brings the chain skills up to it. */
  updateWarriorEquipChain(warrior: Warrior): void {
    if (GuideView.current()?.id === CHAIN_GUIDE) GuideView.hide();
    const before = warrior.chainLevel;
    const level = warrior.getEquipChainLevel();
    warrior.chainLevel = level;
    if (level > before && GameConfig.getEquipChainTemplate(level)!.level > 0) {
      this.notify('EQUIP_CHAIN_LEVEL_UP', new WarriorChain(before, warrior.templateId));
    } else this.getService(ProfileService).updateProfileFc();
    warrior.update();
    warrior.checkChainSkill();
    this.checkWarriorChain();
  }

  /** The same for its strengthening. With `showPopup`, a rise is given back to be shown. */
  updateStrengthenChain(warrior: Warrior, showPopup = false): StrengthenChain | null {
    const before = StrengthenChainTemplate.getTemplateByLevel(warrior.strengthenChainLevel);
    warrior.strengthenChainLevel = warrior.getStrengthenChainLevel();
    const now = StrengthenChainTemplate.getTemplateByLevel(warrior.strengthenChainLevel);
    if (!now || (before && now.level <= before.level)) return null;
    if (showPopup) return new StrengthenChain(before, now, warrior);
    warrior.update();
    return null;
  }

  private setItemEquipResult(result: WearResult) {
    this.answered('equip', result.newWarriorVO?.templateId);
    for (const { addedVO, deleteVO, updateVO } of result.resultList ?? []) {
      if (addedVO) this.place(addedVO);
      if (deleteVO) this.discard(deleteVO);
      if (updateVO) this.place(updateVO);
    }
    this.updatePacks(EQUIP_PACKS);
    const warrior = this.getWearer(result.newWarriorVO?.templateId);
    if (warrior) {
      warrior.getForm().setAttributes(result.newWarriorVO!);
      this.updateWarriorEquipChain(warrior);
      this.updateStrengthenChain(warrior);
    }
    this.notify('WARRIOR_EQUIP_SUCCESS', result);
    this.checkEquip();
    this.checkDevilSet();
    this.checkWarriorChain();
  }

  private setStrengthen({ itemId, strengthenExp = 0, strengthenLevel = 0 }: Answers[1407]) {
    this.answered('strengthen', itemId);
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return;
    const before = item.getEquipStrengthenLevel();
    const chain = this.changeStrength(item, { strengthenExp, strengthenLevel });
    if (chain) this.notify('EQUIP_STRENGTHEN_LEVEL_UP', chain);
    else if (item.getEquipStrengthenLevel() >= before) this.notify('EQUIP_STRENGTHEN_SUCCESS');
  }

  private setStrengthenReset({ itemId, awardList }: Answers[1421]) {
    this.answered('strengthenReset', itemId);
    const item = GameData.itemData.getItemById(itemId);
    if (item) this.changeStrength(item, { strengthenExp: 0, strengthenLevel: 0 });
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
  }

  /** Gives back what its wearer's equipment has reached with it. */
  private changeStrength(item: Item, strength: { strengthenExp: number; strengthenLevel: number }) {
    item.needInstance(Equip).setData(strength);
    item.update();
    const warrior = this.getWearer(item.pos);
    const chain = warrior && this.updateStrengthenChain(warrior, true);
    this.updateSlot(this.getSlot(item));
    this.checkEquipStrengthen();
    return chain;
  }

  private setForge(result: Answers[1408]) {
    this.answered('forge');
    this.notify('EQUIP_FORGE_SUCCESS', result);
    // The open popup shows the piece being forged, and changes it when that has been seen.
    const popup = GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_EQUIP_DETAIL);
    if (!popup && result.item) this.applyForge(result.item);
    this.checkEquip();
  }

  /** Puts the forged piece in the place of the old one. */
  applyForge(record: GearRecord): void {
    const held = GameData.itemData.getItemById(record.id);
    if (!held) return;
    const item = this.itemUpdate(held, record);
    const slot = this.getSlot(item);
    if (slot) slot.item = item;
    this.updateSlot(slot);
    this.checkEquipForge();
    if (slot) this.updateWarriorEquipChain(slot.warrior);
  }

  private setSelectEquipChainSkill(chosen: Answers[1446]) {
    this.answered('selectEquipChainSkill', chosen.warriorId);
    const warrior = this.getWearer(chosen.warriorId);
    if (!warrior) return;
    warrior.chainSkills = { ...warrior.chainSkills, [chosen.chainId]: chosen.skillId };
    warrior.checkChainSkill();
    warrior.update();
    this.checkWarriorChain();
    this.notify('EQUIP_CHAIN_SKILL_ACTIVATE');
  }

  // Devil stones

  private setItemDevilStoneResult(result: WearResult) {
    this.answered('equipDevilStone', result.newWarriorVO?.templateId);
    this.answered('unequipDevilStone', result.newWarriorVO?.templateId);
    for (const { addedVO, deleteVO, updateVO } of result.resultList ?? []) {
      if (deleteVO) this.discard(deleteVO);
      if (updateVO) this.place(updateVO);
      if (addedVO) this.place(addedVO);
    }
    this.updatePacks(DEVIL_STONE_PACKS);
    this.notify('DEVIL_SET_EQUIP_SUCC', result);
    this.checkDevilSet();
  }

  private setDevilUpgrade(itemId: number) {
    this.answered('upgradeDevilStone', itemId);
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return;
    const stone = item.needInstance(DevilStone);
    stone.strengthenLevel++;
    item.fc = 0;
    item.update();
    this.updateSlot(this.getSlot(item));
    this.checkDevilSet();
    this.notify('DEVIL_SET_EQUIP_UPGRADE', stone);
  }

  private setDevilEquipMaxNum(count: number) {
    if (count <= 0) return;
    GameData.profile.devilStoneEquipMaxNum = count;
    if (count >= ConstantTemplate.getIntValue(DEEP_MIRAGE)) this.openMirage();
  }

  private setDevilEquipHighMaxNum(count: number) {
    if (count <= 0) return;
    GameData.profile.devilHighEquipMaxNum = count;
    if (count >= ConstantTemplate.getIntValue(UPPER_MIRAGE)) this.openMirage();
  }

  private openMirage() {
    const devils = this.getService(DevilService);
    devils.checkDevilMirageTipNum();
    devils.checkDevilStoneForgeTip();
    GameData.featureData.openFeatureList();
    GameData.devilMirageData.update();
  }

  // Soul equipment

  private setSoulEquipResult({ resultList = [], newWarriorVO }: SoulWearResult) {
    this.answered('soulEquip', newWarriorVO.templateId);
    this.answered('unSoulEquip', newWarriorVO.templateId);
    const warrior = this.getWearer(newWarriorVO.templateId);
    // The number itself, since the cells are about to change.
    const before = warrior?.getSuitWearInfo()?.count ?? 0;
    warrior?.getForm().setAttributes(newWarriorVO);
    for (const record of resultList) this.place(record);
    this.updatePacks(SOUL_EQUIP_PACKS);
    const now = warrior?.getSuitWearInfo()?.count ?? 0;
    const { PIECES } = SoulEquipSuitTemplate;
    if (before > 0 && before < PIECES && now >= PIECES) showBanner('suit_skill_succ');
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
    this.checkSoulEquipTip();
  }

  private setSoulEquipStrengthen({ itemId, ...record }: SoulRecord) {
    this.answered('soulEquipStrengthen', itemId);
    // Just enough for a level leaves no experience, and the answer may then say nothing of it.
    const before = this.changeSoul(itemId, { strengthenExp: 0, ...record });
    if (!before) return;
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
    this.notify('SOULE_EQUIP_STRENGTHEN_SUCC', itemId);
    const { secondAttMap } = before.item.needInstance(SoulEquip);
    const changed = Object.keys(before.secondAttMap).some((key) => before.secondAttMap[key] !== secondAttMap[key]);
    if (changed) SoulEquipStrengthenResultCmd.start({ soulEquip: before, itemId });
    else showBanner('new_upgrade_succ');
  }

  private setSoulEquipForge({ itemId, ...record }: SoulRecord) {
    this.answered('soulEquipForge', itemId);
    const before = this.changeSoul(itemId, record);
    if (!before) return;
    this.notify('SOULE_EQUIP_FORGE_SUCC', { soulEquip: before, itemId });
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
    showBanner('soul_equip_forge_succ');
    this.checkSoulEquipForgeTip();
  }

  private setSoulEquipWash({ itemId, washSkillId }: SoulRecord) {
    this.answered('soulEquipWash', itemId);
    if (!this.changeSoul(itemId, { washSkillId })) return;
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
    this.notify('SOULE_EQUIP_WASH_SUCC', itemId);
  }

  private setSoulEquipSaveWash(itemId: number) {
    this.answered('soulEquipSaveWash', itemId);
    const offered = GameData.itemData.getItemById(itemId)?.getInstance(SoulEquip)?.washSkillId;
    if (!offered) return;
    this.changeSoul(itemId, { optionSkillId: offered, washSkillId: 0 });
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
  }

  private setSoulEquipRest(itemId: number) {
    this.answered('soulEquipRest', itemId);
    const before = this.changeSoul(itemId, { forge: false, optionSkillId: 0, washSkillId: 0 });
    if (!before) return;
    this.notify('SOULE_EQUIP_UPDARE_ATTR');
    const returns = this.getForgeReturns(before.item);
    if (returns) AwardResultView.alert({ awardList: returns });
    this.checkSoulEquipForgeTip();
  }

  /** Gives the piece as it was; null when it isn't held. */
  private changeSoul(itemId: number, record: Fields<SoulEquip>): SoulEquip | null {
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return null;
    const soul = item.needInstance(SoulEquip);
    const before = soul.copy();
    item.fc = 0;
    soul.setData(record);
    soul.update();
    item.update();
    return before;
  }

  /** What undoing the forging gives back; null when it gives nothing. */
  private getForgeReturns(item: Item): AwardItem[] | null {
    const returns = SoulEquipCell.getForgeTemplate(item)?.resetAwardList;
    return returns?.length ? [...returns, AwardItem.createBy(item.templateId, 1)] : null;
  }

  // Slots

  /**
   * Brings a thing to the slot or the bag that its record names. Records of one answer come in any order, so a slot is
   * emptied only while it still holds that very thing.
   */
  private place(record: GearRecord): void {
    const held = GameData.itemData.getItemById(record.id);
    const from = held && this.getSlot(held);
    const item = held ? this.itemUpdate(held, record, false, false) : this.itemAdd(record, false);
    if (!item) return;
    const to = WORN_PACKS.includes(item.packIndex) ? this.getSlot(item) : null;
    const displaced = to && to.item !== held ? to.item : null;
    if (from && from.item === held) {
      from.item = null;
      // Equipment changes places: what stood there goes to the warrior who gave his piece away.
      if (displaced && to instanceof WarriorEquip) {
        from.item = displaced;
        displaced.pos = from.warrior.templateId;
      }
    }
    if (to) {
      to.item = item;
      if (to instanceof WarriorEquip) this.notify('EQUIP_SUCC_EFFECT', to.category.id);
      else if (to instanceof SoulEquipCell) this.notify('EQUIP_SUCC_EFFECT', to.pos);
    }
    if (from !== to) this.updateSlot(from);
    this.updateSlot(to);
  }

  private discard({ id }: GearRecord): void {
    const item = GameData.itemData.getItemById(id);
    if (!item) return;
    const slot = this.getSlot(item);
    if (slot?.item === item) slot.item = null;
    item.pos = 0;
    GameData.itemData.getItemPack(item.packIndex).removeItem(item, false);
    this.updateSlot(slot);
  }

  /** Heroes whom the player lacks wear nothing. */
  private getWearer(templateId = 0): Warrior | null {
    const warrior = GameData.warriorData.getWarrior(templateId);
    return warrior?.recruited ? warrior : null;
  }

  private getSlot(item: Item): WarriorSlot | null {
    return this.getWearer(item.pos)?.getSlot(item) ?? null;
  }

  private updateSlot(slot: WarriorSlot | null): void {
    slot?.update();
    slot?.warrior.update();
  }

  private updatePacks(packs: readonly number[]): void {
    for (const pack of GameData.itemData.getItemPacks(packs)) pack.update();
  }
}

function showBanner(key: string): void {
  TipsView.showTextTweenEffect(AssetsUtil.getTextEffectUrl(key), 'text_normal_bomb');
}
