import type { ElfStarTemplate, ElfTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import type { PveWarriorTemplate } from '@/conf/pve/pve';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import { RoleData } from '@/model/meta/look/RoleData';
import type { FightFormation } from './FightFormation';
import { FightSkill, type FightSkillRecord } from './FightSkill';

/** A fighter as the server sends him. What his template tells may be left out. */
export interface FightWarriorRecord {
  id?: number;
  templateId: number;
  /** 1 a hero, 2 a monster of the sheet "pveWarrior", 3 and 4 the same at the player's side, 5 a spirit, 6 a boss. */
  type?: number;
  profileId?: number;
  warriorId?: number;
  formId?: number;
  /** Row × 3 + column; row 0 is the front. */
  pos?: number;
  side?: number;
  level?: number;
  exp?: number;
  star?: number;
  awakenStage?: number;
  color?: number;
  fc?: number;
  hp?: number;
  maxHp?: number;
  morale?: number;
  buffList?: number[];
  skillList?: FightSkillRecord[];
  name?: string;
  bodyAssets?: number;
  weaponAssets?: number;
  elementType?: number;
  fightType?: number;
}

/** So much morale fills the bar. */
export const FULL_MORALE = 4;

/** A fighter of a side, on the field or in the list of those who may join. He is also the figure that is drawn. */
export class FightWarrior extends RoleData {
  /** A hero of a player. */
  static readonly TYPE_HERO = 1;
  /** A fighter of the game's own, whose template is of the sheet "pveWarrior". */
  static readonly TYPE_PVE = 2;
  /** Stands at the player's side and must be protected: a hero, or one of the game's own. */
  static readonly TYPE_ALLY = 3;
  static readonly TYPE_PVE_ALLY = 4;
  static readonly TYPE_ELF = 5;
  static readonly TYPE_BOSS = 6;
  /** Guards a point of the elements. */
  static readonly TYPE_ELEMENT = 7;

  templateId = 0;
  type = FightWarrior.TYPE_HERO;
  /** The player whose hero he is. */
  profileId = 0;
  /** An ally's own id, by which the server knows him among the player's heroes. */
  warriorId = 0;
  formId = 0;
  /** Row × 3 + column; row 0 is the front. */
  pos = -1;
  /** 8 attacker, 4 defender. */
  side = 0;

  level = 0;
  exp = 0;
  /** Experience that the fight has brought him. */
  awardExp = 0;
  star = 0;
  awakenStage = 0;
  color = 0;
  fc = 0;
  hp = 0;
  maxHp = 0;
  morale = 0;
  elementType = 0;
  /** Names the icon of his way to fight. */
  fightType = 0;
  /** When he acts within his side, from 1; 0: not told. */
  fightIndex = 0;

  haloAssets = '';
  /** Templates of the buffs on him. */
  buffList: number[] = [];

  skillList: FightSkill[] = [];
  normalSkillList: FightSkill[] = [];
  hejiSkillList: FightSkill[] = [];

  /** His side. */
  formation: FightFormation | null = null;

  get row(): number {
    return Math.floor(this.pos / 3);
  }

  get col(): number {
    return this.pos % 3;
  }

  /** Takes over what the record tells, also another fighter's; the lists become his own. */
  override setData(record: Partial<FightWarriorRecord | FightWarrior> | null): void {
    if (!record) return;
    const { buffList, skillList, formation, normalSkillList, hejiSkillList, ...fields } =
      record as Partial<FightWarrior>;
    super.setData(fields);
    if (buffList) this.buffList = [...buffList];
    if (skillList) this.setSkills(skillList);
    if (fields.maxHp === undefined) this.maxHp = Math.max(this.maxHp, this.hp);
    this.readTemplate(fields);
  }

  /** The hero he is; null for spirits and fighters of the game's own. */
  getTemplate(): WarriorTemplate | null {
    const isHero = this.type === FightWarrior.TYPE_HERO || this.type === FightWarrior.TYPE_ALLY;
    return isHero ? GameConfig.getWarriorTemplate(this.templateId) : null;
  }

  getFormTemplate(): WarriorFormTemplate | null {
    const template = this.getTemplate();
    return template && GameConfig.getWarriorFormTemplate(this.formId || template.initForm);
  }

  getPveTemplate(): PveWarriorTemplate | null {
    return this.getTemplate() || this.isElf() ? null : GameConfig.getPveWarriorTemplate(this.templateId);
  }

  getElfTemplate(): ElfTemplate | null {
    return this.isElf() ? GameConfig.getElfTemplate(this.templateId) : null;
  }

  getElfStarTemplate(): ElfStarTemplate | null {
    return this.isElf() ? GameConfig.getElfStarTemplate(this.templateId, this.star) : null;
  }

  /** The protagonist of a player. */
  isMajor(): boolean {
    return !this.isNpc() && !!this.getTemplate()?.major;
  }

  /** An ally who is to be protected. */
  isNpc(): boolean {
    return this.type === FightWarrior.TYPE_ALLY || this.type === FightWarrior.TYPE_PVE_ALLY;
  }

  /** A protagonist whom the player doesn't lead. */
  isNpcMajor(): boolean {
    return this.isNpc() && !!this.getTemplate()?.major;
  }

  isElf(): boolean {
    return this.type === FightWarrior.TYPE_ELF;
  }

  isPveBoss(): boolean {
    return this.type === FightWarrior.TYPE_BOSS;
  }

  isElementPoint(): boolean {
    return this.type === FightWarrior.TYPE_ELEMENT;
  }

  getFc(): number {
    return this.fc;
  }

  getColor(): number {
    return this.color;
  }

  getStar(): number {
    return this.star;
  }

  /** One of his team skills can be chosen now. */
  getHejiSkillActive(): boolean {
    return this.hejiSkillList.some((skill) => skill.isActive());
  }

  /** The badge with the number of his turn. */
  getFightIndexTitle(): string {
    return this.fightIndex > 0 ? `ui/fight/formation/speed_${this.fightIndex}.png` : '';
  }

  /** Skills that he has already keep their object, since buttons show them. */
  private setSkills(records: (FightSkillRecord | FightSkill)[]): void {
    const known = new Map(this.skillList.map((skill) => [skill.skillId, skill]));
    this.skillList = records.map(({ skillId, level, cd, partnerList }) => {
      const skill = known.get(skillId) ?? new FightSkill();
      skill.setData({ skillId, level: level ?? skill.level, cd: cd ?? 0, partnerList: partnerList ?? [] });
      skill.warrior = this;
      return skill;
    });
    this.normalSkillList = this.skillList.filter((skill) => !skill.getTemplate()?.isHeji());
    this.hejiSkillList = this.skillList.filter((skill) => skill.getTemplate()?.isHeji());
  }

  /** Fills in what the record leaves to the sheets. */
  private readTemplate(given: Partial<FightWarrior>): void {
    if (!given.templateId && !given.formId) return;
    const form = this.getFormTemplate();
    const pve = this.getPveTemplate();
    const elf = this.getElfTemplate();
    const unit = pve?.getUnitTemplate();
    if (form) this.formId = form.id;
    this.name = given.name || (form?.name ?? pve?.name ?? elf?.name ?? '');
    this.bodyAssets = given.bodyAssets || (form?.actualAssets ?? unit?.assets ?? elf?.assets ?? 0);
    this.elementType = given.elementType || (form?.elementType ?? unit?.elementType ?? 0);
    this.fightType = given.fightType || (form?.type ?? 1);
    this.color = given.color || (form?.initColor ?? elf?.color ?? 0);
  }
}
