import type { FightSkill } from '@/model/meta/FightSkill';
import { AbstractCmd } from './AbstractCmd';

/** The protagonist learns a skill in the middle of the fight. */
export class FightLearnSkillCmd extends AbstractCmd {
  skill: FightSkill | null = null;

  override recover(): void {
    super.recover();
    this.skill = null;
  }
}
