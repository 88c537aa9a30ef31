import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import { EquipTemplate } from '@/conf/gear/EquipTemplate';
import { STAMINA } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { ItemCategoryTemplate } from '@/conf/item/item';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';

const BAG = 6;
export const STAMINA_OF_EXPLORATION = 1501;
const AMULET = 603;
/** Levels that one press of the batch button takes at most. */
const BATCH = 10;

/** The slot of one category of equipment. */
export class WarriorEquip extends WarriorSlot {
  static readonly FLAG_BETTER = 1;
  static readonly FLAG_FORGE = 2;
  static readonly FLAG_STRENGTHEN = 4;
  /** Chosen on the strengthening popup, which alone sets it. */
  static readonly FLAG_SELECTED = 8;
  /** What its next piece is forged from has to be explored for. */
  static readonly FLAG_EXPLORE = 16;
  /** The devil stone beside it: a better one, or one more level. */
  static readonly FLAG_BETTER_STONE = 32;
  static readonly FLAG_STONE_UPGRADE = 64;

  private explorable = false;

  constructor(
    warrior: Warrior,
    readonly category: ItemCategoryTemplate,
  ) {
    super(warrior);
  }

  get isAmulet(): boolean {
    return this.category.id === AMULET;
  }

  /** The worn piece is the first of its line. */
  get isInitEquip(): boolean {
    return this.item !== null && this.item.getTemplate().grade <= 1;
  }

  checkAdvantageEquip(): void {
    const best = GameData.itemData.getItemPack(BAG).getBestItem(this.category.id);
    this.setFlag(WarriorEquip.FLAG_BETTER, !!best && (!this.item || best.getFc() > this.item.getFc()));
  }

  checkStrengthenEquip(): void {
    this.setFlag(WarriorEquip.FLAG_STRENGTHEN, this.getAffordableLevels(1) > 0);
  }

  checkForgeEquip(): void {
    const materials = this.getForgeMaterials();
    this.setFlag(WarriorEquip.FLAG_FORGE, !!materials && GameUtil.checkItemConsumeList(materials));
  }

  /** Whether exploring serves the slot: for materials of the worn piece, or for a first piece. */
  checkExploreEquip(): void {
    this.setFlag(WarriorEquip.FLAG_EXPLORE, this.canExploreForge());
    this.explorable =
      !this.item &&
      GameUtil.checkItem(STAMINA, ConstantTemplate.getIntValue(STAMINA_OF_EXPLORATION)) &&
      GameConfig.getSheetList('equipExplore', 'id').some(
        (place) =>
          GameData.itemData.equipExplore.isOpen(place) &&
          place.majorAwardList.some((award) => award.getTemplate()?.category === this.category.id),
      );
  }

  haveStrengthenExplore(): boolean {
    return this.explorable;
  }

  /** All that is missing for the next piece can be found by exploring. */
  canExploreForge(): boolean {
    const places = this.getMissingMaterials().map(({ id }) => EquipExploreTemplate.getTemplateByItemTemplateId(id));
    return places.length > 0 && places.every((place) => place && GameData.itemData.equipExplore.isOpen(place));
  }

  /** What the player lacks to forge the worn piece. */
  getMissingMaterials(): ConsumeItem[] {
    return this.getForgeMaterials()?.filter((cost) => !GameUtil.checkItemConsume(cost)) ?? [];
  }

  /** Levels that the batch button takes: as many as the player can pay, and at least the one whose price is shown. */
  getCanStrengthenLevel(): number {
    return Math.max(1, this.getAffordableLevels(BATCH));
  }

  /** The slot for a devil stone that belongs to this one. */
  getWarriorDevilStone(): WarriorDevilStone | null {
    return this.warrior.gear.getDevilStone(EquipTemplate.EQUIP_CATEGORY.indexOf(this.category.id) + 1);
  }

  /** Its devil stone has something to do. */
  markStone(flag: number, on: boolean): void {
    this.setFlag(flag, on);
  }

  override dropData(): void {
    super.dropData();
    this.explorable = false;
  }

  /** Null when the worn piece is the last of its line. */
  private getForgeMaterials(): ConsumeItem[] | null {
    if (!this.item?.getTemplate().forgeResult) return null;
    return this.item.getEquipTemplate().forgeConsumes;
  }

  private getAffordableLevels(most: number): number {
    if (!this.item) return 0;
    const { type, strengthenMax } = this.item.getEquipTemplate();
    const level = this.item.getEquipStrengthenLevel();
    let costs: ConsumeItem[] = [];
    for (let levels = 0; levels < most; levels++) {
      const next = GameConfig.getEquipStrengthenTemplate(type, level + levels);
      if (!next || level + levels >= strengthenMax) return levels;
      costs = ConsumeItem.mergeConsumeItemList([...costs, ...next.consumeList]);
      if (!GameUtil.checkItemConsumeList(costs)) return levels;
    }
    return most;
  }
}
