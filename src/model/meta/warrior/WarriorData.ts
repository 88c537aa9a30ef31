import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Item } from '@/model/meta/item/Item';
import { addUp } from '@/model/meta/item/ItemInstance';
import { WeaponPhotoData } from '@/model/meta/weapon/WeaponPhotoData';
import { Warrior, type WarriorRecord } from './Warrior';
import type { WarriorContext } from './WarriorContext';
import type { WarriorFormState } from './WarriorFormState';
import { type PhotoRecord, WarriorPhoto } from './WarriorPhoto';

/** Worn equipment, devil stones and soul equipment. */
const WORN_PACKS = [7, 10, 18];
const DEVIL_STONE_BAG = 9;

/** The heroes: the protagonist and the partners. Flags 1 and 2 belong to guides. */
export class WarriorData extends Flagable {
  /** Every hero of the game, owned or not. */
  readonly warriorMap: Record<number, Warrior> = {};
  readonly formMap: Record<number, WarriorFormState> = {};
  readonly recruitedList: Warrior[] = [];
  readonly unrecruitedList: Warrior[] = [];
  /** The recruited ones by the element of the form in which they came. */
  readonly elementMap: Record<number, Warrior[]> = {};
  readonly warriorPhotoMap: Record<number, WarriorPhoto> = {};
  readonly weaponPhotoData = new WeaponPhotoData();

  /** The show of a new hero plays. */
  showRecruit = false;
  /** A breakthrough of cultivation waits to be seen. */
  fosterUpgrade = false;
  /** The hero whose cultivation is on show. Only his answers wait for their effects. */
  fosterShown: Warrior | null = null;
  /** The protagonist's level-up that the player has yet to see. */
  majorUpgradeContext: WarriorContext | null = null;
  /** The popup of a level-up is open, or on its way. */
  showLevelUpgrade = false;
  /** When the player last asked for a talent, in ms. */
  talentOperateTime = 0;
  /** Taking a devil stone from a warrior of the lineup asks first, until the player has switched that off. */
  devilReplaceCheck = true;
  /** What the lineup's equipment still lacks to be forged. */
  needMaterials: number[] = [];

  /** The load of the sheets from which the heroes were made. */
  #madeAt = 0;

  getWarrior(templateId: number): Warrior | null {
    return this.warriorMap[templateId] ?? null;
  }

  /** There is one whenever a player is in the game. */
  getMajorWarrior(): Warrior {
    return this.warriorMap[GameData.profile.templateId] ?? this.recruitedList.find((warrior) => warrior.isMajor());
  }

  /** In the order in which screens page through them: the protagonist, the lineup, then the strongest. */
  getRecruitedList(): Warrior[] {
    return [...this.recruitedList].sort(
      (a, b) => rankOf(b) - rankOf(a) || b.getFc() - a.getFc() || a.templateId - b.templateId,
    );
  }

  /** The roster. Whom the player can recruit right now comes before the others whom he lacks. */
  getShowList(): Warrior[] {
    const missing = [...this.unrecruitedList].sort(
      (a, b) =>
        Number(b.canRecruit()) - Number(a.canRecruit()) || b.getColor() - a.getColor() || a.templateId - b.templateId,
    );
    return [...this.getRecruitedList(), ...missing];
  }

  getRecruitedWarriorNumByColor(color: number): number {
    return this.recruitedList.filter((warrior) => warrior.getColor() === color).length;
  }

  /** Partners who can wait on the inn's guests. */
  getWaiterWarriorList(): Warrior[] {
    return this.getRecruitedList().filter((warrior) => !warrior.isMajor());
  }

  getTrainWarriors(): Warrior[] {
    return this.getRecruitedList().filter((warrior) => warrior.getFormTemplate().train);
  }

  /** The player's warriors, as they come with his profile. The bags are filled by then, and what is worn is put on. */
  setWarriors(records: readonly WarriorRecord[], photos: readonly PhotoRecord[] = []): void {
    this.makeWarriors();
    const owned = new Map(records.map((record) => [record.templateId, record]));
    this.recruitedList.length = this.unrecruitedList.length = 0;
    for (const element in this.elementMap) delete this.elementMap[element];
    for (const warrior of Object.values(this.warriorMap)) {
      warrior.dropData();
      const record = owned.get(warrior.templateId);
      if (record) this.recruit(warrior, record);
      else if (!warrior.isMajor()) this.unrecruitedList.push(warrior);
    }
    for (const photo of this.warriorPhotoList) photo.dropData();
    for (const record of photos) this.getWarriorPhoto(record.formId)?.setData(record);
    this.dress();
    this.update();
  }

  /** A warrior joins the player; one who is there already only takes the record over. */
  recruit(warrior: Warrior, record: WarriorRecord): void {
    warrior.recruited = true;
    warrior.setData(record);
    const missing = this.unrecruitedList.indexOf(warrior);
    if (missing >= 0) this.unrecruitedList.splice(missing, 1);
    if (this.recruitedList.includes(warrior)) return;
    this.recruitedList.push(warrior);
    this.addWarriorElement(warrior);
  }

  addWarriorElement(warrior: Warrior): void {
    const list = (this.elementMap[warrior.getElementType()] ??= []);
    if (!list.includes(warrior)) list.push(warrior);
  }

  /** Exactly these warriors stand in the player's lineup. */
  setLineup(templateIds: readonly number[] = []): void {
    for (const warrior of Object.values(this.warriorMap)) {
      if (templateIds.includes(warrior.templateId)) warrior.addFlag(Warrior.FLAG_DEPLOYED);
      else warrior.removeFlag(Warrior.FLAG_DEPLOYED);
    }
  }

  /** To be called when cards or fragments came or went. */
  checkRecruitable(): void {
    for (const warrior of this.unrecruitedList) warrior.checkRecruitable();
  }

  removeGuideFlag(): void {
    this.removeFlag(1 | 2);
  }

  get warriorPhotoList(): WarriorPhoto[] {
    return Object.values(this.warriorPhotoMap);
  }

  getWarriorPhoto(formId: number): WarriorPhoto | null {
    return this.warriorPhotoMap[formId] ?? null;
  }

  getMajorWarriorPhoto(): WarriorPhoto {
    return this.warriorPhotoMap[this.getMajorWarrior().formId];
  }

  /** Without those of the protagonist whom the player didn't choose to be. */
  getShowPhotoList(): WarriorPhoto[] {
    const major = this.getMajorWarrior();
    return this.warriorPhotoList.filter((photo) => !photo.getWarrior().isMajor() || photo.getWarrior() === major);
  }

  /** Element 0 stands for all of them. */
  getPhotoListByElement(element: number): WarriorPhoto[] {
    return this.getShowPhotoList().filter((photo) => !element || photo.getFormTemplate().elementType === element);
  }

  getPhotoListByColorAndElement(color: number, element: number): WarriorPhoto[] {
    return this.getPhotoListByElement(element).filter((photo) => photo.getFormTemplate().initColor === color);
  }

  getRecruitedPhotoNum(): number {
    return this.getShowPhotoList().filter((photo) => photo.recruited).length;
  }

  /** What all entries add together, as texts. */
  getPhotoTotalPropertyList(): string[] {
    const gains = this.warriorPhotoList.filter((photo) => photo.recruited).map((photo) => photo.getGains(photo.order));
    return PropertyConstants.getValueDescList(addUp(gains), PropertyConstants.DEFAULT_PROP_LIST);
  }

  /** The worn piece whose materials the player should explore for. */
  getExploreEquip(): Item | null {
    const slots = this.getDeployedList().flatMap((warrior) => warrior.gear.equipList);
    return slots.find((slot) => slot.hasFlag(WarriorEquip.FLAG_EXPLORE))?.item ?? null;
  }

  /** Whether the player is far enough for any awakening. */
  checkAwakenOpen(): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_STAR);
  }

  checkNeedMaterial(): void {
    const missing = this.getDeployedList().flatMap((warrior) =>
      warrior.gear.equipList.flatMap((slot) => slot.getMissingMaterials()),
    );
    this.needMaterials = [...new Set(missing.map(({ id }) => id))];
  }

  get noWarriorEquipGu(): boolean {
    return this.recruitedList.every((warrior) => warrior.gear.guList.every(({ gu }) => !gu));
  }

  majorCanEquipDevilStone(): boolean {
    return this.getMajorWarriorCanEquipDevilStone() !== null;
  }

  /** The protagonist's first empty slot beside a worn piece for which a devil stone lies in the bag. */
  getMajorWarriorCanEquipDevilStone(): WarriorDevilStone | null {
    if (!GameData.itemData.getItemPack(DEVIL_STONE_BAG).getBestItem()?.template.isDevilStone) return null;
    const { devilStoneList, equipList } = this.getMajorWarrior().gear;
    return devilStoneList.find((slot) => slot.isOpen() && !slot.item && equipList[slot.pos - 1]?.item) ?? null;
  }

  getArtifactFc(): number {
    return GameData.artifactData.equippedArtifactList.reduce((fc, { item }) => fc + (item?.getFc() ?? 0), 0);
  }

  /** The heroes stay, since screens keep them; the next player has none of them yet. */
  override dropData(): void {
    if (this.#madeAt !== GameConfig.loads) this.forgetWarriors();
    for (const warrior of Object.values(this.warriorMap)) warrior.dropData();
    for (const photo of this.warriorPhotoList) photo.dropData();
    this.weaponPhotoData.dropData();
    this.recruitedList.length = this.unrecruitedList.length = 0;
    this.needMaterials = [];
    this.majorUpgradeContext = null;
    this.showRecruit = this.showLevelUpgrade = this.fosterUpgrade = false;
    this.talentOperateTime = this.flags = 0;
    this.devilReplaceCheck = true;
  }

  private getDeployedList(): Warrior[] {
    return this.recruitedList.filter((warrior) => warrior.hasFlag(Warrior.FLAG_DEPLOYED));
  }

  private makeWarriors(): void {
    if (this.#madeAt === GameConfig.loads) return;
    this.forgetWarriors();
    this.#madeAt = GameConfig.loads;
    for (const { id } of GameConfig.getSheetList('warrior', 'id')) {
      const warrior = new Warrior(id);
      this.warriorMap[id] = warrior;
      for (const form of warrior.formList) {
        this.formMap[form.templateId] = form;
        this.warriorPhotoMap[form.templateId] = new WarriorPhoto(form);
      }
    }
  }

  /** Other sheets, other heroes. */
  private forgetWarriors(): void {
    for (const map of [this.warriorMap, this.formMap, this.warriorPhotoMap]) for (const id in map) delete map[id];
  }

  /** Puts the worn gear into its slots. What it has reached so far is no rise to be announced. */
  private dress(): void {
    for (const item of GameData.itemData.getItemPacks(WORN_PACKS).flatMap((pack) => pack.getItemList())) {
      const slot = this.getWarrior(item.pos)?.gear.getSlot(item);
      if (slot) slot.item = item;
    }
    for (const warrior of this.recruitedList) {
      warrior.gear.chainLevel = warrior.gear.getEquipChainLevel();
      warrior.gear.strengthenChainLevel = warrior.gear.getStrengthenChainLevel();
      warrior.gear.checkChainSkill();
    }
  }
}

function rankOf(warrior: Warrior): number {
  if (warrior.isMajor()) return 2;
  return warrior.hasFlag(Warrior.FLAG_DEPLOYED) ? 1 : 0;
}
