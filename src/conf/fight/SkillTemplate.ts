import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { WarriorStarTemplate } from '@/conf/warrior/warrior';
import type { SkillTypeTemplate } from './fight';

/** A skill. */
export class SkillTemplate extends Template {
  id = 0;
  name = '';
  icon = '';
  type = 0;
  level = 0;
  /** At which a weapon has it. */
  star = 0;
  info = '';
  desc = '';
  trend = 0;
  select = 0;
  moraleCost = 0;
  majorSkillId = 0;
  flag = 0;
  attPer = 0;
  skillAct = '';
  actionEff = '';
  hurtEff = '';
  hurtSound = '';
  preHurtSound = '';
  /** It strikes from afar. */
  remote = false;
  buffDelay = 0;
  aftBuffDelay = 0;
  heji = false;
  morale = false;

  /** The star at which a form learns the skill. */
  static getStarTemplateBySkill(formId: number, skillId: number): WarriorStarTemplate | null {
    return (
      GameConfig.getGroup('warriorStar', 'activationSkillId', skillId).find((one) => one.formId === formId) ?? null
    );
  }

  hasFlag(bit: number): boolean {
    return (this.flag & bit) !== 0;
  }

  /** Several fighters strike together. */
  isHeji(): boolean {
    return this.heji;
  }

  isMorale(): boolean {
    return this.morale;
  }

  getLevel(): number {
    return this.level;
  }

  /** The description with the numbers of the level: "{10+5}" grows by 5 a level. */
  getDesc(level: number): string {
    return this.desc.replace(/\{(-?[\d.]+)\+(-?[\d.]+)\}/g, (_, first, step) =>
      String(Math.round((Number(first) + Number(step) * Math.max(0, level - 1)) * 100) / 100),
    );
  }

  getSkillDesc(level: number, ..._look: unknown[]): string {
    return this.getDesc(level);
  }

  getTypeTemplate(): SkillTypeTemplate | null {
    return GameConfig.getSkillTypeTemplate(this.type);
  }
}
