import { GameConfig } from '@/conf/GameConfig';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import { GameData } from '@/model/meta/GameData';
import { WarriorGear } from '@/model/meta/gear/WarriorGear';
import { Item } from '@/model/meta/item/Item';
import { Warrior, type WarriorRecord } from '@/model/meta/warrior/Warrior';
import { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import type { PartnerData, Step } from './PartnerData';

/** The ways in which a partner grows, by their numbers in the sheet of activations. A weapon activates nothing. */
export const [LEVEL, STAR, TALENT, EQUIP, WEAPON] = [1, 2, 3, 4, 5] as const;
export type Growth = typeof LEVEL | typeof STAR | typeof TALENT | typeof EQUIP | typeof WEAPON;

/** What the server tells of a partner whom the player has recruited. */
export interface PartnerRecord extends WarriorRecord {
  recruited?: boolean;
  /** Who has recruited him, where a team shares its partners. */
  profileId?: number;
  /** His cell in the saved formation; -1 off it. */
  pos?: number;
  levelTemplateId?: number;
  equipLevel?: number;
  /** 0: he has no weapon yet. */
  weaponStar?: number;
}

/** All talents rest while he lacks the stars for his talent level. The marked one is the next to be raised. */
class PartnerForm extends WarriorFormState {
  override checkTalentLevel(): void {
    const { talentLevel } = this.warrior;
    const talents = this.getTalentList();
    const template = GameConfig.getWarriorTalentTemplate(this.template.type, talentLevel);
    const isTop = talentLevel > 0 && !template;
    const isMet = !!template && template.warriorStarReq <= this.star;
    const next = (isTop ? talentLevel - 1 : talentLevel) % talents.length;
    for (const talent of talents) talent.refresh(isMet ? talentLevel : 0, next);
  }
}

/** The weapons in the player's bag are none of his. */
class PartnerGear extends WarriorGear {
  override get weaponItem(): null {
    return null;
  }
}

/**
 * A hero whom a tournament lends for one run. He may share his template with one whom the player owns, and has nothing of
 * that one: he stands in one form, and wears what his equipment's level gives him. His flags are his own, too, except for
 * those of a formation that is being edited.
 */
export class ApexWarrior extends Warrior {
  /** The stages of an awakening follow it. */
  static readonly TOP_STAR = 10;
  /** The list shows him as the chosen one. */
  static readonly FLAG_CHOSEN = 1;
  static readonly FLAG_RECRUITABLE = 8;
  /** An equipment chain waits for a choice. */
  static readonly FLAG_CHAIN = 256;
  /** He can be raised that way now. */
  static readonly FLAG_OF: Record<Growth, number> = {
    [LEVEL]: 32,
    [STAR]: 64,
    [TALENT]: 16,
    [EQUIP]: 128,
    [WEAPON]: 512,
  };

  profileId = 0;
  pos = -1;
  levelTemplateId = 1;
  equipLevel = 0;
  weaponStar = 0;

  readonly #data: PartnerData;
  readonly #partnerId: number;
  #gear: WarriorGear | null = null;

  constructor(templateId: number, data: PartnerData) {
    super(data.terms.sheets.partner(templateId)?.warriorId || templateId);
    this.#data = data;
    this.#partnerId = templateId;
    this.dress();
  }

  /** In the tournament's own sheet, which names the hero. */
  override get templateId(): number {
    return this.#partnerId;
  }

  /** The tournament that lends him. */
  get data(): PartnerData {
    return this.#data;
  }

  /** The player has recruited him, and no teammate. */
  get isOwn(): boolean {
    return !this.#data.isShared || this.profileId === GameData.profile.id;
  }

  /** How far he has come in one way. The stages of his awakening count as further stars. */
  getGrowth(kind: Growth): number {
    return {
      [LEVEL]: this.level,
      [STAR]: this.getStar() + this.getForm().awakenStage,
      [TALENT]: this.talentLevel,
      [EQUIP]: this.equipLevel,
      [WEAPON]: this.weaponStar,
    }[kind];
  }

  /** How far the next step brings him. */
  getNextGrowth(kind: Growth): number {
    return kind === LEVEL ? (this.getNextLevel()?.level ?? this.level) : this.getGrowth(kind) + 1;
  }

  /** What the next step costs; null at the top. */
  getNextStep(kind: Growth): Step | null {
    const { templateId } = this;
    const { sheets } = this.#data.terms;
    const next = this.getGrowth(kind) + 1;
    if (kind === LEVEL) return this.getNextLevel();
    if (kind === STAR) return sheets.star(templateId, next);
    if (kind === TALENT) return sheets.talent(templateId, next);
    return kind === EQUIP ? sheets.equip(next) : sheets.weapon(templateId, next);
  }

  /** The next star is a stage of his awakening. */
  get awakensNext(): boolean {
    return (this.getNextStep(STAR)?.awakenStage ?? 0) > 0;
  }

  /** Behind his last star he awakens. */
  get canAwaken(): boolean {
    return (this.#data.terms.sheets.star(this.templateId, ApexWarrior.TOP_STAR + 1)?.awakenStage ?? 0) > 0;
  }

  /** The weapon that was made for him; null without one. */
  get weaponTemplate(): WeaponTemplate | null {
    const hasOne = !!this.#data.terms.sheets.weapon(this.templateId, 1);
    return (hasOne && GameConfig.getGroup('weapon', 'formId', this.formId)[0]) || null;
  }

  /** The stars that the next step asks for and he hasn't; 0 when nothing bars it. */
  getMissingStar(kind: Growth): number {
    const isLimited = kind === TALENT && !!this.getNextStep(kind);
    const needed = isLimited ? (this.getNextTalentTemplate()?.warriorStarReq ?? 0) : 0;
    return needed > this.getStar() ? needed : 0;
  }

  /** The step is allowed, and the bag pays it. */
  canRaise(kind: Growth, held: number): boolean {
    const step = this.getNextStep(kind);
    const isAllowed = kind !== WEAPON || this.isOwn;
    return !!step && isAllowed && !this.getMissingStar(kind) && step.consume <= held;
  }

  override get gear(): WarriorGear {
    this.#gear ??= new PartnerGear(this);
    return this.#gear;
  }

  /** Every partner shows his red dots. */
  override noPosAndLevel(): boolean {
    return false;
  }

  override setData(record: PartnerRecord): void {
    super.setData(record);
    this.dress();
  }

  /** He is back in the pool. */
  override dropData(): void {
    super.dropData();
    this.setData({
      templateId: this.templateId,
      profileId: 0,
      pos: -1,
      levelTemplateId: 1,
      equipLevel: 0,
      weaponStar: 0,
    });
  }

  protected override createForm(id: number): WarriorFormState {
    return new PartnerForm(this, id);
  }

  private getNextLevel() {
    const { sheets } = this.#data.terms;
    return sheets.level(sheets.level(this.levelTemplateId)?.next ?? 0);
  }

  /** The pieces of his equipment's level, which open the chains as any hero's do. */
  private dress(): void {
    const grade = this.#data.terms.sheets.equip(this.equipLevel)?.grade ?? 1;
    for (const slot of this.gear.equipList) {
      const piece = GameConfig.getGroup('item', 'category', slot.category.id).find((item) => item.grade === grade);
      if (piece && slot.item?.templateId !== piece.id) slot.item = Item.createBy(piece.id, 1);
    }
    this.gear.checkChainSkill();
  }
}
