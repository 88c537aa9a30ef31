import { DevilStoneTemplate } from '@/conf/devil/DevilStoneTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { EquipTemplate } from '@/conf/gear/EquipTemplate';
import type { ItemCategoryTemplate } from '@/conf/item/item';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import type { Gu } from '@/model/meta/gu/Gu';
import { WarriorGu } from '@/model/meta/gu/WarriorGu';
import type { Item } from '@/model/meta/item/Item';
import { type Attributes, addUp } from '@/model/meta/item/ItemInstance';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorSlot } from '@/model/meta/warrior/WarriorSlot';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { EquipChain } from './EquipChain';
import { SoulEquipCell } from './SoulEquipCell';
import { WarriorEquip } from './WarriorEquip';

const EQUIP_BAG = 6;
const WEAPON_BAG = 22;
const SOUL_CELLS = 4;

/** The soul equipment of one set that a warrior wears. From 4 pieces on the set has a skill. */
export interface SuitWearInfo {
  type: number;
  count: number;
}

/** Everything that a warrior wears and carries. Few warriors ever wear anything, so their slots are made when asked for. */
export class WarriorGear {
  /** Levels that the equipment had reached as a whole when it last changed: a rise is announced against them. */
  chainLevel = 0;
  strengthenChainLevel = 0;
  /** Chain → the skill that the player chose there. */
  chainSkills: Record<number, number> = {};

  #equips: WarriorEquip[] | null = null;
  #chains: EquipChain[] | null = null;
  #stones: WarriorDevilStone[] | null = null;
  #soulCells: SoulEquipCell[] | null = null;
  #gus: WarriorGu[] | null = null;
  /** Undefined: to be looked for among the weapons. */
  #weapon: Item | null | undefined;

  constructor(private readonly warrior: Warrior) {}

  /** The slot that the item belongs into; null for one that nobody wears. */
  getSlot(item: Item): WarriorSlot | null {
    const { instance } = item;
    if (instance instanceof DevilStone) return this.getDevilStone(instance.pos);
    const { id, soulSlot } = item.getCategoryTemplate();
    return this.getSoulEquipCellItemMap()[soulSlot] ?? this.getEquip(id);
  }

  get equipList(): WarriorEquip[] {
    this.#equips ??= EquipTemplate.EQUIP_CATEGORY.map(
      (id) => new WarriorEquip(this.warrior, GameConfig.getItemCategoryTemplate(id)!),
    );
    return this.#equips;
  }

  getEquip(category: number): WarriorEquip | null {
    return this.equipList[EquipTemplate.EQUIP_CATEGORY.indexOf(category)] ?? null;
  }

  /** The strongest piece in the bag for the slot. */
  getFirstFcEquip(category: ItemCategoryTemplate): Item | null {
    return GameData.itemData.getItemPack(EQUIP_BAG).getBestItem(category.id);
  }

  /** Putting everything on at once would change something. */
  hasAllEquipFlag(): boolean {
    return this.equipList.some((slot) => slot.hasFlag(WarriorEquip.FLAG_BETTER));
  }

  /** The level that the worn equipment has reached as a whole: every slot counts, and the weakest decides. */
  getEquipChainLevel(): number {
    const grade = Math.min(...this.equipList.map(({ item }) => item?.getTemplate().grade ?? 0));
    return GameConfig.getSheetList('equipChain', 'id').findLast((chain) => chain.grade <= grade)?.id ?? 0;
  }

  /** The levels that offer skills. */
  get chainList(): EquipChain[] {
    if (!this.#chains) {
      this.#chains = GameConfig.getSheetList('equipChain', 'id')
        .filter((chain) => chain.skillList.length > 0)
        .map((chain) => new EquipChain(this.warrior, chain.id));
      this.checkChainSkill();
    }
    return this.#chains;
  }

  /** Opens and closes the chains by the equipment that is worn now. */
  checkChainSkill(): void {
    const level = this.getEquipChainLevel();
    for (const chain of this.chainList) {
      chain.refresh(chain.templateId > level, this.chainSkills[chain.templateId] ?? 0);
    }
  }

  /** A chain is open, and no skill is chosen. */
  hasChainTip(): boolean {
    return this.chainList.some((chain) => !chain.isLock && !chain.selectSkillId);
  }

  /** The same for the strengthening of the worn pieces. */
  getStrengthenChainLevel(): number {
    const strength = Math.min(...this.equipList.map(({ item }) => item?.getEquipStrengthenLevel() ?? 0));
    const chains = GameConfig.getSheetList('strengthenChain', 'level');
    return chains.findLast((chain) => chain.strengthen <= strength)?.level ?? 0;
  }

  /** Setting it to null after a change has it looked for again. */
  get weaponItem(): Item | null {
    if (this.#weapon === undefined) {
      const weapons = GameData.itemData.getItemPack(WEAPON_BAG).getItemList();
      this.#weapon =
        weapons.find((item) => item.getInstance(Weapon)?.warriorTemplateId === this.warrior.templateId) ?? null;
    }
    return this.#weapon;
  }

  set weaponItem(item: Item | null) {
    this.#weapon = item ?? undefined;
  }

  /**
   * A free weapon that suits him better. One made for his form comes first, even if it is weaker than the worn one that
   * was made for another. Whoever wears his own changes only to a stronger one of that kind.
   */
  getWarriorReplaceWeapon(): Item | null {
    const { formId } = this.warrior;
    const { weaponItem: worn } = this;
    const own = GameData.itemData.getWarriorFormWeapon(formId);
    const any = GameData.itemData.getWarriorFormWeapon(0);
    if (!worn) return this.warrior.getForm().canEquipWeapon() ? (own ?? any) : null;
    const isStronger = (item: Item | null) => !!item && item.getFc() > worn.getFc();
    if (GameConfig.getWeaponTemplate(worn.templateId)?.formId === formId) return isStronger(own) ? own : null;
    return own ?? (isStronger(any) ? any : null);
  }

  get devilStoneList(): WarriorDevilStone[] {
    this.#stones ??= Array.from(
      { length: DevilStoneTemplate.MAX_EQUIP_NUM },
      (_, i) => new WarriorDevilStone(this.warrior, i + 1),
    );
    return this.#stones;
  }

  getDevilStone(pos: number): WarriorDevilStone | null {
    return this.devilStoneList[pos - 1] ?? null;
  }

  getDevilSetFc(): number {
    return this.devilStoneList.reduce((fc, { item }) => fc + (item?.getFc() ?? 0), 0);
  }

  /** The mark that all stones have reached; 0 while one is missing. */
  getDevilSetChainLevel(): number {
    const marks = this.devilStoneList.map(({ item }) => {
      const mixLevel = item?.getDevilStoneTemplate()?.mixLevel ?? 0;
      return item ? (GameConfig.getDevilStoneFactorTemplate(item.template.color, mixLevel)?.level ?? 0) : 0;
    });
    return Math.min(...marks);
  }

  getSoulEquipCellItem(): SoulEquipCell[] {
    this.#soulCells ??= Array.from({ length: SOUL_CELLS }, (_, i) => new SoulEquipCell(this.warrior, i + 1));
    return this.#soulCells;
  }

  /** The cells by their position. */
  getSoulEquipCellItemMap(): Record<number, SoulEquipCell> {
    return Object.fromEntries(this.getSoulEquipCellItem().map((cell) => [cell.pos, cell]));
  }

  /** The set with the most pieces; null without any soul equipment. */
  getSuitWearInfo(): SuitWearInfo | null {
    const suits: Record<number, SuitWearInfo> = {};
    for (const { equipItem } of this.getSoulEquipCellItem()) {
      if (!equipItem) continue;
      const type = GameConfig.getSoulEquipTemplate(equipItem.templateId)?.type ?? 0;
      suits[type] ??= { type, count: 0 };
      suits[type].count++;
    }
    return Object.values(suits).sort((a, b) => b.count - a.count)[0] ?? null;
  }

  getSoulEquipAttr(): Attributes {
    return addUp(this.getSoulEquipCellItem().map(({ equipItem }) => equipItem?.getAttributes() ?? {}));
  }

  checkSoulEquipForgeRed(): boolean {
    return this.getSoulEquipCellItem().some((cell) => cell.hasFlag(SoulEquipCell.FLAG_FORGE));
  }

  get guList(): WarriorGu[] {
    this.#gus ??= GameConfig.getSheetList('guPosOpen', 'pos').map(({ pos }) => new WarriorGu(this.warrior, pos));
    return this.#gus;
  }

  get guMap(): Record<number, WarriorGu> {
    return Object.fromEntries(this.guList.map((slot) => [slot.pos, slot]));
  }

  getGuFc(): number {
    return this.guList.reduce((fc, { gu }) => fc + (gu?.getFc() ?? 0), 0);
  }

  /** A slot is open and empty, and there is a gu that can serve one more hero, and doesn't serve this one. */
  hasCanEquipGuPos(): boolean {
    const { templateId } = this.warrior;
    const canServe = (gu: Gu) => !gu.linkWarriorInfo[templateId] && gu.getLinkNum() < gu.getStarTemp().linkNum;
    return this.guList.some((slot) => !slot.gu && slot.isOpen()) && GameData.guData.recruitedList.some(canServe);
  }

  /** Another player logs in. */
  dropData(): void {
    this.chainLevel = this.strengthenChainLevel = 0;
    this.chainSkills = {};
    this.#weapon = undefined;
    for (const slot of [...(this.#equips ?? []), ...(this.#stones ?? []), ...(this.#soulCells ?? [])]) slot.dropData();
    for (const slot of this.#gus ?? []) slot.gu = null;
  }
}
