import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods, GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Equip } from '@/model/meta/gear/Equip';
import { StrengthenChain } from '@/model/meta/gear/StrengthenChain';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Item } from '@/model/meta/item/Item';
import { UIStatus } from '@/model/meta/UIStatus';
import type { Updater } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { checkSlots, countIfOpen, HERO_NEWS, markHeroes } from '@/model/service/common/warrior/heroDots';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import {
  discard,
  type GearRecord,
  getSlot,
  getWearer,
  isWornBy,
  place,
  placeInChain,
  updatePacks,
  updateSlot,
  type WearResult,
} from './slots';

/** The free ones, then the worn ones. */
const PACKS = [6, 7];
const CHAIN_GUIDE = 16505;
/** Quests that count how far equipment is forged. */
const GRADE_QUESTS = ['warriorEquipGrade', 'warriorEquipGradeCount', 'warriorEquipGreenCount'];

declare module '@/core/mvc' {
  interface Answers {
    1406: WearResult;
    1407: { itemId: number; strengthenExp: number; strengthenLevel: number };
    1408: { item?: GearRecord };
    1421: { itemId: number; awardList: Goods[] };
    1446: { warriorId: number; chainId: number; skillId: number };
  }
  interface Notifications {
    EQUIP_CHAIN_LEVEL_UP: WarriorChain;
    EQUIP_CHAIN_SKILL_ACTIVATE: undefined;
    EQUIP_FORGE_SUCCESS: Answers[1408];
    EQUIP_STRENGTHEN_LEVEL_UP: StrengthenChain;
    EQUIP_STRENGTHEN_SUCCESS: undefined;
    WARRIOR_EQUIP_SUCCESS: WearResult;
  }
}

/** Equipment: put on, strengthened, forged, and what it brings as a whole. */
export class EquipService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1406, this.setItemEquipResult);
    this.onRpc(1407, this.setStrengthen);
    this.onRpc(1408, this.setForge);
    this.onRpc(1421, this.setStrengthenReset);
    this.onRpc(1446, this.setSelectEquipChainSkill);
    for (const news of HERO_NEWS) this.onNotify(news, this.check);
  }

  override onInitialize() {
    super.onInitialize();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.questsData.on('MAJOR_UPDATE', this, this.checkEquipForge);
    DateUtil.onDaily(this, this.check);
    this.check();
  }

  /** A hero gets one piece after the other, quicker than the server answers. */
  equip(warriorId: number, itemIds: number[]): void {
    this.rpcLast('itemRO', 'equip', [warriorId, itemIds]);
  }

  strengthen(itemId: number, levels: number): void {
    this.rpcStep('itemRO', 'strengthen', [itemId, levels]);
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
    this.rpcStep('itemRO', 'forge', [itemId]);
  }

  /** `pos`: the place of the skill in the chain's offer, from 1 on. */
  selectEquipChainSkill(warriorId: number, chainId: number, pos: number): void {
    this.rpcLast('itemRO', 'selectEquipChainSkill', [warriorId, chainId, pos], `${warriorId} ${chainId}`);
  }

  private setItemEquipResult(result: WearResult) {
    for (const { addedVO, deleteVO, updateVO } of result.resultList ?? []) {
      if (addedVO) place(addedVO);
      if (deleteVO) discard(deleteVO);
      if (updateVO) place(updateVO);
    }
    this.answeredWish('equip', ([warriorId, ids]) => (ids as number[]).every((id) => isWornBy(id, warriorId)));
    updatePacks(PACKS);
    const warrior = getWearer(result.newWarriorVO?.templateId);
    if (warrior) {
      warrior.getForm().setAttributes(result.newWarriorVO!);
      this.updateWarriorEquipChain(warrior);
      this.updateStrengthenChain(warrior);
    }
    this.notify('WARRIOR_EQUIP_SUCCESS', result);
    this.check();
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
    const warrior = getWearer(item.pos);
    const chain = warrior && this.updateStrengthenChain(warrior, true);
    updateSlot(getSlot(item));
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
    const item = this.getService(ItemService).itemUpdate(held, record);
    const slot = getSlot(item);
    if (slot) slot.item = item;
    updateSlot(slot);
    this.checkEquipForge();
    if (slot) this.updateWarriorEquipChain(slot.warrior);
  }

  private setSelectEquipChainSkill(chosen: Answers[1446]) {
    const chain = `${chosen.warriorId} ${chosen.chainId}`;
    const place = placeInChain(chosen.chainId, chosen.skillId);
    this.answeredWish('selectEquipChainSkill', ([id, of, pos]) => `${id} ${of}` === chain && pos === place, chain);
    const warrior = getWearer(chosen.warriorId);
    if (!warrior) return;
    warrior.gear.chainSkills = { ...warrior.gear.chainSkills, [chosen.chainId]: chosen.skillId };
    warrior.gear.checkChainSkill();
    warrior.update();
    this.checkWarriorChain();
    this.notify('EQUIP_CHAIN_SKILL_ACTIVATE');
  }

  /** Tells when the equipment has reached a higher level as a whole, and brings the chain skills up to it. */
  updateWarriorEquipChain(warrior: Warrior): void {
    if (GuideView.current()?.id === CHAIN_GUIDE) GuideView.hide();
    const before = warrior.gear.chainLevel;
    const level = warrior.gear.getEquipChainLevel();
    warrior.gear.chainLevel = level;
    if (level > before && GameConfig.getEquipChainTemplate(level)!.level > 0) {
      this.notify('EQUIP_CHAIN_LEVEL_UP', new WarriorChain(before, warrior.templateId));
    } else this.getService(ProfileService).updateProfileFc();
    warrior.update();
    warrior.gear.checkChainSkill();
    this.checkWarriorChain();
  }

  /** The same for its strengthening. With `showPopup`, a rise is given back to be shown. */
  updateStrengthenChain(warrior: Warrior, showPopup = false): StrengthenChain | null {
    const before = GameConfig.getStrengthenChainTemplate(warrior.gear.strengthenChainLevel);
    warrior.gear.strengthenChainLevel = warrior.gear.getStrengthenChainLevel();
    const now = GameConfig.getStrengthenChainTemplate(warrior.gear.strengthenChainLevel);
    if (!now || (before && now.level <= before.level)) return null;
    if (showPopup) return new StrengthenChain(before, now, warrior);
    warrior.update();
    return null;
  }

  check(): void {
    this.checkEquip();
    this.checkWarriorChain();
  }

  checkEquip(): void {
    CallLater.add(this, this.doCheckAdvanceEquip);
    this.checkEquipStrengthen();
    this.checkEquipForge();
  }

  checkEquipStrengthen(): void {
    CallLater.add(this, this.doCheckEquipStrengthen);
  }

  checkEquipForge(): void {
    CallLater.add(this, this.doCheckEquipForge);
  }

  checkWarriorChain(): void {
    CallLater.add(this, this.doCheckWarriorChain);
  }

  doCheckAdvanceEquip(): void {
    countIfOpen(FeatureId.EQUIP_FAST_DRESS, () =>
      markHeroes(Warrior.FLAG_BETTER_EQUIP, ({ gear: { equipList } }) =>
        checkSlots(equipList, WarriorEquip.FLAG_BETTER, (slot) => slot.checkAdvantageEquip()),
      ),
    );
  }

  doCheckEquipStrengthen(): void {
    countIfOpen(FeatureId.EQUIP_STRENGTHEN, () =>
      markHeroes(Warrior.FLAG_EQUIP_STRENGTHEN, ({ gear: { equipList } }) =>
        checkSlots(equipList, WarriorEquip.FLAG_STRENGTHEN, (slot) => slot.checkStrengthenEquip()),
      ),
    );
  }

  /** A warrior can count twice: for what can be forged, and for what can be explored for. */
  doCheckEquipForge(): void {
    countIfOpen(FeatureId.EQUIP_FORGE, () => {
      const forge = markHeroes(Warrior.FLAG_EQUIP_FORGE, ({ gear: { equipList } }) =>
        checkSlots(equipList, WarriorEquip.FLAG_FORGE, (slot) => {
          slot.checkForgeEquip();
          slot.checkExploreEquip();
        }),
      );
      const explore = markHeroes(Warrior.FLAG_EXPLORE_EQUIP, ({ gear: { equipList } }) =>
        equipList.some((slot) => slot.haveStrengthenExplore()),
      );
      GameData.warriorData.checkNeedMaterial();
      return forge + explore;
    });
  }

  doCheckWarriorChain(): void {
    countIfOpen(FeatureId.EQUIP_CHAIN_SKILLS, () =>
      markHeroes(Warrior.FLAG_CHAIN_SKILL, (warrior) => warrior.gear.hasChainTip(), false),
    );
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const { itemData, profile } = GameData;
    return [
      [itemData.getItemPack(PROPS), this.check],
      [itemData.getItemPack(CURRENCIES), this.checkEquip],
      [itemData.getItemPack(PACKS[0]), this.checkEquip],
      [profile.getCd(CounterId.STAMINA), this.checkEquipForge],
    ];
  }
}
