import { GameConfig } from '@/conf/GameConfig';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorAwakenStageTemplate } from '@/conf/warrior/WarriorAwakenStageTemplate';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WarriorAwakenLevelTemplate, WarriorStarTemplate } from '@/conf/warrior/warrior';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { AwakenSkill } from './AwakenSkill';
import { GasStep } from './GasStep';
import { GrowthNode } from './GrowthNode';
import { StarStep } from './StarStep';
import { StarUpSkill } from './StarUpSkill';
import { shownStars } from './shownStars';
import { TalentSkill } from './TalentSkill';
import type { Warrior } from './Warrior';

/** What a form fights with. One that is left out is 0; a record without life tells of none. */
export type FormValues = Partial<
  Record<'hp' | 'phyAtt' | 'magAtt' | 'phyDef' | 'magDef' | 'agi' | 'luck' | 'cr' | 'absDmg', number>
>;

/** What the server tells of a form. Fields that are missing keep their value. */
export interface FormRecord extends Partial<Omit<WarriorFormState, 'awakenSkillList' | 'flags'>> {
  templateId: number;
  awakenSkillVOList?: { awakenSkillId: number; level: number }[];
}

/** Completed stages of awakening from which a form breathes the five energies. */
const HEAVEN_STAGE = 3;
const WEAPON_COLOR = 5;

/**
 * One of the forms of a warrior, active or not, with its own progress. Flag 1: it trains in a training room. The
 * attributes are those with which the form fights, all gear included; the server computes them.
 */
export class WarriorFormState extends Flagable {
  static readonly FLAG_TRAIN = 1;

  actived = false;

  star = 0;
  /** Steps done at this star, 0 to 10. After the last the star can rise. */
  starStep = 0;

  startAwaken = false;
  awakenStage = 0;
  awakenLevel = 0;
  fullAwaken = false;

  gasLevel = 0;
  gasStage = 0;

  fc = 0;
  hp = 0;
  phyAtt = 0;
  magAtt = 0;
  phyDef = 0;
  magDef = 0;
  agi = 0;
  luck = 0;
  cr = 0;
  absDmg = 0;

  // What follows from the sheets is made when it is first asked for: a player has hundreds of forms and looks at few.
  readonly #warrior: Warrior;
  readonly #templateId: number;
  #starNodes: { star: number; steps: StarStep[]; rise: StarStep | null } | null = null;
  #gasNodes: { level: number; steps: GasStep[] } | null = null;
  #awakenSkills: AwakenSkill[] | null = null;
  #talents: TalentSkill[] | null = null;
  #starTalents: StarUpSkill[] | null = null;

  constructor(warrior: Warrior, templateId: number) {
    super();
    this.#warrior = warrior;
    this.#templateId = templateId;
    this.star = this.getFormTemplate()?.initStar ?? 0;
  }

  get templateId(): number {
    return this.#templateId;
  }

  get warrior(): Warrior {
    return this.#warrior;
  }

  get template(): WarriorFormTemplate {
    return this.getFormTemplate();
  }

  get color(): number {
    return this.getColor();
  }

  getFormTemplate(): WarriorFormTemplate {
    return GameConfig.getWarriorFormTemplate(this.templateId)!;
  }

  getColor(): number {
    return this.template.initColor;
  }

  /** A first form comes with its hero's card. 0 for the protagonist's, which nothing brings. */
  getCard(): number {
    return this.template.card || (this.isFirst() ? this.warrior.template.card : 0);
  }

  /** The hero comes in this form. */
  isFirst(): boolean {
    return this.templateId === this.warrior.template.initForm;
  }

  /** How near the player is to unlocking it, in fragments. A card is worth all that it needs. */
  getFragments(): { held: number; needed: number } {
    const { itemData } = GameData;
    const needed = this.template.getStarLevelTemplate().recruitNum;
    const cards = this.getCard() && itemData.getItemNum(this.getCard());
    return { held: itemData.getItemNum(this.template.fragment) + cards * needed, needed };
  }

  getStory(): string {
    return GameConfig.getWarriorStoryTemplate(this.templateId)?.story ?? '';
  }

  /** The player holds the card of the form, or fragments enough. */
  canActive(): boolean {
    const { card, fragment } = this.template;
    if (this.actived) return false;
    return GameUtil.checkItem(card, 1) || GameUtil.checkItem(fragment, this.template.getStarLevelTemplate().recruitNum);
  }

  getWarriorStarTemplate(): WarriorStarTemplate | null {
    return GameConfig.getWarriorStarTemplate(this.templateId, this.star);
  }

  /** Null at the top star. */
  getNextTemplate(): WarriorStarTemplate | null {
    return GameConfig.getWarriorStarTemplate(this.templateId, this.star + 1);
  }

  /** The ten steps of the current star. */
  get starStepAttributeList(): StarStep[] {
    return this.getStarNodes().steps;
  }

  /** The rise to the next star; null at the top. */
  get starAttribute(): StarStep | null {
    return this.getStarNodes().rise;
  }

  /** The step that comes next; the number of steps when only the rise is left. */
  getCurrSelectedStarPos(): number {
    return Math.min(this.starStep, this.starStepAttributeList.length);
  }

  /** Lights the steps that are done. */
  checkStarFlag(): void {
    this.starStepAttributeList.forEach((step, i) => {
      step.light(i < this.starStep);
    });
  }

  getAwakenStar(): number {
    return shownStars(this.star, this.awakenStage).count;
  }

  getStarUrl(size: number): string {
    return `ui/custom/${shownStars(this.star, this.awakenStage).kind}_${size}.png`;
  }

  get awakenSkillList(): AwakenSkill[] {
    this.#awakenSkills ??= this.template.awakenSkills.map((id) => new AwakenSkill(id));
    return this.#awakenSkills;
  }

  get awakenSkillDic(): Record<number, AwakenSkill> {
    return Object.fromEntries(this.awakenSkillList.map((skill) => [skill.awakenSkillId, skill]));
  }

  get awakenBearSkill(): AwakenSkill | null {
    return this.awakenSkillList[0] ?? null;
  }

  get awakenFinalSkill(): AwakenSkill | null {
    return this.awakenSkillList[1] ?? null;
  }

  /** The last step of the last star is done, and the first stage waits. */
  isCanAwaken(): boolean {
    if (!this.actived || this.startAwaken || this.getNextTemplate() || !this.getNextAwakenStageTemplate()) return false;
    return this.getCurrSelectedStarPos() === this.starStepAttributeList.length;
  }

  getWarriorAwakenStageTemplate(): WarriorAwakenStageTemplate | null {
    return GameConfig.getWarriorAwakenStageTemplate(this.templateId, this.awakenStage);
  }

  getNextAwakenStageTemplate(): WarriorAwakenStageTemplate | null {
    return GameConfig.getWarriorAwakenStageTemplate(this.templateId, this.awakenStage + 1);
  }

  /** Null when all levels of the stage under way are taken. */
  getNextAwakenLevelTemplate(): WarriorAwakenLevelTemplate | null {
    return GameConfig.getWarriorAwakenLevelTemplate(this.templateId, this.awakenStage + 1, this.awakenLevel + 1);
  }

  /** Of the next level or, after a stage's last one, of the stage itself. Null at the top. */
  getNextAwakenCosts(): readonly ConsumeItem[] | null {
    return this.getNextAwakenLevelTemplate()?.consumes ?? this.getNextAwakenStageTemplate()?.consumeList ?? null;
  }

  /** The last stage is reached and every skill of the awakening is at its top. */
  checkFullAwaken(): boolean {
    const done = this.awakenStage > 0 && !this.getNextAwakenStageTemplate();
    return done && this.awakenSkillList.every((skill) => skill.isMaxLevel());
  }

  /** The ten nodes of the level and its breakthrough. */
  get gasStageAttributeList(): GasStep[] {
    if (this.#gasNodes?.level !== this.gasLevel) {
      const steps = GameConfig.getGroup('warriorGas', 'level', this.gasLevel);
      this.#gasNodes = {
        level: this.gasLevel,
        steps: steps.map((template) => new GasStep(template, this.template.fragment)),
      };
      this.checkGasFlag();
    }
    return this.#gasNodes.steps;
  }

  getCurrSelectedGasStagePos(): number {
    return this.gasStage;
  }

  checkGasFlag(): void {
    this.gasStageAttributeList.forEach((step, i) => {
      step.light(i < this.gasStage);
      if (i === this.gasStage) step.addFlag(GrowthNode.FLAG_SELECTED);
      else step.removeFlag(GrowthNode.FLAG_SELECTED);
    });
  }

  /** The form is far enough for them. */
  canBreatheGas(): boolean {
    return this.awakenStage >= HEAVEN_STAGE && this.checkFullAwaken();
  }

  /** In the order of display; those of later stars are there too. */
  getAllSkillList(): (StarUpSkill | AwakenSkill)[] {
    const skills = [this.getStarUpCommonSkill(), this.getStarUpFinalSkill(), ...this.starTalentList];
    return [...skills.filter((skill) => skill !== null), ...this.awakenSkillList.filter((skill) => skill.isActive())];
  }

  getStarUpCommonSkill(): StarUpSkill | null {
    return this.skillOfStar(this.getWarriorStarTemplate()?.commonSkillId);
  }

  getStarUpFinalSkill(): StarUpSkill | null {
    return this.skillOfStar(this.getWarriorStarTemplate()?.finalSkillId);
  }

  /** Each has the level 0 until its star is reached. */
  get starTalentList(): StarUpSkill[] {
    this.#starTalents ??= GameConfig.getGroup('warriorStar', 'formId', this.templateId)
      .filter((star) => star.activationSkillId > 0)
      .map((star) => new StarUpSkill(this, star.activationSkillId, star.star));
    return this.#starTalents;
  }

  getTalentList(): TalentSkill[] {
    if (!this.#talents) {
      this.#talents = this.template.talentSkills.map((id, pos) => new TalentSkill(this.warrior, id, pos));
      this.checkTalentLevel();
    }
    return this.#talents;
  }

  /** The one that the last talent level raised. */
  getCurrentTalent(): TalentSkill | null {
    return this.getTalentList().find((talent) => talent.hasFlag(TalentSkill.FLAG_CURRENT)) ?? null;
  }

  /** Brings the talents up to the warrior's talent level. */
  checkTalentLevel(): void {
    for (const talent of this.getTalentList()) talent.refresh(this.warrior.getTalentLevel());
  }

  /** The attack that counts for the form. */
  get att(): number {
    return this.template.isMagWarrior() ? this.magAtt : this.phyAtt;
  }

  /** One of the five main attributes at a level. */
  getWuweiProperty(key: string, level: number): number {
    const { template } = this;
    const totals: Record<string, (level: number) => number> = {
      wu: template.getTotalLevelWu,
      ling: template.getTotalLevelLing,
      su: template.getTotalLevelSu,
      fang: template.getTotalLevelFang,
      yun: template.getTotalLevelYun,
    };
    return totals[key]?.call(template, level) ?? 0;
  }

  canEquipWeapon(): boolean {
    return this.getColor() >= WEAPON_COLOR;
  }

  isResonateFormation(): boolean {
    return GameData.resonateData.resonateList.some(({ formationPos }) => formationPos.includes(this.templateId));
  }

  setAttributes(record: FormValues): void {
    const keys = PropertyConstants.DEFAULT_PROP_LIST;
    const values = PropertyConstants.pick(record, keys);
    if (values.hp) Object.assign(this, Object.fromEntries(keys.map((key) => [key, values[key] ?? 0])));
  }

  /** A form of which the server tells is unlocked, unless it says otherwise. */
  override setData(record: FormRecord | WarriorFormState): void {
    this.actived = true;
    // Its steps begin anew with each star, and a 0 may be left out.
    if (record.star !== undefined && record.star !== this.star) this.starStep = 0;
    super.setData(record);
    this.setAttributes(record);
    const skills = record instanceof WarriorFormState ? record.awakenSkillList : record.awakenSkillVOList;
    for (const skill of skills ?? []) {
      this.awakenSkillList.find((own) => own.awakenSkillId === skill.awakenSkillId)?.setData(skill);
    }
  }

  /** Another player logs in, who may not have the form. */
  override dropData(): void {
    super.setData(new WarriorFormState(this.warrior, this.templateId));
    for (const skill of this.#awakenSkills ?? []) skill.dropData();
    this.#starNodes = this.#gasNodes = null;
  }

  private getStarNodes() {
    if (this.#starNodes?.star !== this.star) {
      const star = this.getWarriorStarTemplate();
      const { steps, rise } = star ? StarStep.split(star) : { steps: [], rise: null };
      this.#starNodes = { star: this.star, steps, rise: star?.getNextTemplate() ? rise : null };
      this.checkStarFlag();
    }
    return this.#starNodes;
  }

  private skillOfStar(id = 0): StarUpSkill | null {
    return id > 0 ? new StarUpSkill(this, id, 0) : null;
  }
}
