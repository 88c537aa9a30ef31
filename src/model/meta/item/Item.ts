import type { DevilStoneTemplate } from '@/conf/devil/DevilStoneTemplate';
import { type ElfAwakenTemplate, ElfLevelTemplate, type ElfStarTemplate, type ElfTemplate } from '@/conf/elf/elf';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { EquipTemplate } from '@/conf/gear/EquipTemplate';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { ItemCategoryTemplate } from '@/conf/item/item';
import type { Ctor } from '@/core/mvc';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { Elf } from '@/model/meta/elf/Elf';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { Equip } from '@/model/meta/gear/Equip';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { type Attributes, ItemInstance } from './ItemInstance';
import { itemInstances, ownInstances } from './itemInstances';

/** What an item record of the server may carry. */
export interface ItemRecord {
  id?: number;
  templateId?: number;
  num?: number;
  /** The bag: that of the item's row in "itemCategory", while no hero wears it. */
  packIndex?: number;
  pos?: number;
  lock?: boolean;
  fc?: number;
  createTime?: number;
  instance?: object | null;
}

/** An item that lies in one of the player's bags. */
export type HeldRecord = ItemRecord & { id: number };

/** What cells and bags read of an instance, whatever its kind. Kinds without a class keep the server's record. */
type AnyInstance = object & {
  strengthenLevel?: number;
  star?: number;
  locked?: boolean;
  /** Who wears a weapon. */
  warriorTemplateId?: number;
  scene?: number;
  pointX?: number;
  pointY?: number;
  /** Fish: in 斤, whether it is a large one of its kind, and the quest that it was caught for. */
  weight?: number;
  isBig?: boolean;
  questsId?: number;
};

/** An item in one of the player's bags, or one made for display. */
export class Item extends Flagable {
  id = 0;
  templateId = 0;
  num = 0;
  packIndex = 0;
  /** The warrior that wears it, or the position on which a spirit stands; 0: none. */
  pos = 0;
  lock = false;
  /** The fighting capacity that was last computed; 0: to be computed again. */
  fc = 0;
  createTime = 0;
  /** What only items of its kind have: the equipment, weapon, gu or spirit that it is. */
  instance: AnyInstance | null = null;

  /** An item that lies in no bag. */
  static createBy(templateId: number, num: number, instance: AnyInstance | null = null): Item {
    const item = new Item();
    item.templateId = templateId;
    item.num = num;
    item.instance = instance;
    return item;
  }

  get template(): ItemTemplate {
    return this.getTemplate();
  }

  get categoryTemplate(): ItemCategoryTemplate {
    return this.getCategoryTemplate();
  }

  get isGu(): boolean {
    return this.getTemplate().isGu;
  }

  get isBigFish(): boolean {
    return !!this.instance?.isBig;
  }

  /** Caught or grown for a quest, which will ask for it. */
  get isQuestsItem(): boolean {
    return !!this.instance?.questsId;
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.templateId)!;
  }

  getCategoryTemplate(): ItemCategoryTemplate {
    return this.getTemplate()?.getItemCategoryTemplate();
  }

  getNum(): number {
    return this.num;
  }

  getFc(): number {
    this.fc ||= FormulaUtil.evalFc(this.getAttributes());
    return this.fc;
  }

  /** What the item adds to the warrior who wears it. */
  getAttributes(): Attributes {
    if (this.instance instanceof ItemInstance) return this.instance.getAttributes();
    const kind = itemInstances[this.getCategoryTemplate()?.type];
    return kind ? new kind(this).getAttributes() : {};
  }

  getEquipTemplate(): EquipTemplate {
    return GameConfig.getEquipTemplate(this.templateId)!;
  }

  getEquipStrengthenLevel(): number {
    return this.instance instanceof Equip ? this.instance.strengthenLevel : 0;
  }

  /** Attribute → what strengthening has added to it. */
  getEquipStrengthenValueList(): Attributes {
    return this.instance instanceof Equip ? this.instance.getBonus() : {};
  }

  /** The equipment can't be strengthened any further, or the spirit is at its last level. */
  get strengthenMax(): boolean {
    if (this.template.isElf()) return this.getElf().level >= GameData.elfData.getElfMaxLevel(this.template.color);
    return this.getEquipStrengthenLevel() >= this.getEquipTemplate().strengthenMax;
  }

  /** What comes back when the equipment's strengthening is undone: all that it has cost. */
  getStrengthenResetAwards(): AwardItem[] {
    const { type } = this.getEquipTemplate();
    const costs: AwardItem[] = [];
    for (let level = 0; level < this.getEquipStrengthenLevel(); level++) {
      const { consumeList } = GameConfig.getEquipStrengthenTemplate(type, level)!;
      costs.push(...AwardItem.generate(consumeList));
    }
    return AwardItem.mergeAwardItemList(costs);
  }

  /** The devil stone at its level. */
  getDevilStoneTemplate(): DevilStoneTemplate | null {
    const level = this.instance instanceof DevilStone ? this.instance.strengthenLevel : 1;
    return GameConfig.getDevilStoneTemplate(this.templateId, level);
  }

  /** The devil stone can be forged into a better one now. */
  get devilStoneForge(): boolean {
    const forge = GameConfig.getDevilStoneForgeTemplate(this.templateId);
    const mixLevel = this.getDevilStoneTemplate()?.mixLevel ?? 0;
    if (!forge || !GameData.devilMirageData.hasWornEnough(mixLevel)) return false;
    return forge.costs.every(({ id, num }) => GameData.itemData.checkItemIsEnough(id, num));
  }

  getSoulEquipMainAttr(): Attributes {
    return this.instance instanceof SoulEquip ? this.instance.getMainAttributes() : {};
  }

  getSoulEquipSecondAttr(): Attributes {
    return this.instance instanceof SoulEquip ? this.instance.secondAttMap : {};
  }

  /** How far the spirit has been raised; for one that never was, the beginning. */
  getElf(): Elf {
    return this.getInstance(Elf) ?? new Elf(this);
  }

  getElfStar(): number {
    return this.getElf().star;
  }

  getElfFc(): number {
    return this.getElf().getFc();
  }

  getElfTemplate(): ElfTemplate {
    return GameConfig.getElfTemplate(this.templateId)!;
  }

  getElfLevelTemplate(): ElfLevelTemplate | null {
    return GameConfig.getElfLevelTemplate(this.template.color, this.getElf().level);
  }

  getElfStarTemplate(): ElfStarTemplate | null {
    return GameConfig.getElfStarTemplate(this.templateId, this.getElfStar());
  }

  getNextElfStarTemplate(): ElfStarTemplate | null {
    return GameConfig.getElfStarTemplate(this.templateId, this.getElfStar() + 1);
  }

  /** Null when all stages are lit, and on the way to an ordinary star. */
  getNextElfAwakenTemplate(): ElfAwakenTemplate | null {
    if (!this.getNextElfStarTemplate()?.awaken) return null;
    return GameConfig.getElfAwakenTemplate(this.templateId, this.getElf().awakenStage + 1);
  }

  /** What tells the cost of the spirit's next step towards a star. Null at its last star, and before a closed awakening. */
  getElfStarStep(): ElfAwakenTemplate | ElfStarTemplate | null {
    const next = this.getNextElfStarTemplate();
    if (!next || (next.awaken && !this.getElf().openAwaken)) return null;
    return this.getNextElfAwakenTemplate() ?? this.getElfStarTemplate();
  }

  /** The spirit's awakening can be opened now. */
  checkOpenAwaken(): boolean {
    const isDue = !!this.getNextElfStarTemplate()?.awaken && !this.getElf().openAwaken;
    return isDue && GameData.featureData.isFeatureOpen(FeatureId.ELF_AWAKENING);
  }

  /** The experience that the spirit leaves when it is resolved: that of its levels, its own, and that of all in it. */
  getElfItemExp(): number {
    const elf = this.getElf();
    const levels = elf.getLevelCosts().find(({ id }) => id === ElfLevelTemplate.EXPERIENCE)?.num ?? 0;
    return levels + this.template.resNum * (1 + elf.starConsumeCount);
  }

  /** What comes back when the spirit goes into another. A reset gives back only what its levels have cost. */
  getRebornElfExp(withStars = true): AwardItem[] {
    const elf = this.getElf();
    return AwardItem.mergeAwardItemList([...elf.getLevelCosts(), ...(withStars ? elf.getStarCosts() : [])]);
  }

  /** The same thing as a new object, for another bag. Its instance goes on with it, since screens watch that. */
  renew(): Item {
    const item = new Item();
    item.setData({ ...this, instance: undefined });
    item.instance = this.instance;
    if (item.instance instanceof ItemInstance) item.instance.moveTo(item);
    return item;
  }

  /** With `increase`, the record's count comes on top of the one held. A count that is no number is 0. */
  override setData({ instance, ...record }: ItemRecord, increase = false): void {
    const held = this.num;
    if (instance !== undefined || record.templateId !== undefined) this.fc = 0;
    super.setData(record);
    if (record.num !== undefined) this.num = (Number(record.num) || 0) + (increase ? held : 0);
    if (instance !== undefined) this.setInstance(instance);
  }

  /** Its instance as one of that kind; null when it has none, or another. */
  getInstance<Kind extends ItemInstance>(kind: Ctor<Kind>): Kind | null {
    return this.instance instanceof kind ? this.instance : null;
  }

  /** As `getInstance`, but a piece that has none yet gets it. */
  needInstance<Kind extends ItemInstance>(kind: Ctor<Kind>): Kind {
    return (this.instance = this.getInstance(kind) ?? new kind(this));
  }

  private setInstance(record: object | null): void {
    const kind = ownInstances[this.templateId] ?? itemInstances[this.getCategoryTemplate()?.type];
    if (!kind || !record) {
      this.instance = record;
      return;
    }
    // The record is whole, but may leave out zeros, as of strengthening that has gone over to another piece.
    const instance = this.needInstance(kind);
    instance.dropValues();
    instance.setData(record);
  }

  /** Enough fragments are there to become what they are a part of. */
  isFragmentForgeable(): boolean {
    const template = this.getTemplate();
    return template.isFragment() && template.forgeResult > 0 && this.num >= template.resNum;
  }

  /** The item waits to be used: a red dot in the bag. */
  isShowTip(): boolean {
    const { showUseView, resNum } = this.getTemplate();
    return this.isFragmentForgeable() || (showUseView && this.num >= Math.max(1, resNum));
  }
}
