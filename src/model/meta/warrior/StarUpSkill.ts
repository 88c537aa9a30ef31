import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import type { WarriorFormState } from './WarriorFormState';

/** A skill that a form has from one of its stars on. */
export class StarUpSkill extends Flagable {
  readonly #form: WarriorFormState;

  constructor(
    form: WarriorFormState,
    readonly templateId: number,
    /** The star that brings it. */
    readonly star: number,
  ) {
    super();
    this.#form = form;
  }

  get form(): WarriorFormState {
    return this.#form;
  }

  getTemplate(): SkillTemplate {
    return GameConfig.getSkillTemplate(this.templateId)!;
  }

  /** 0 until its star is reached. */
  getLevel(): number {
    return this.form.star >= this.star ? this.getTemplate().level : 0;
  }
}
