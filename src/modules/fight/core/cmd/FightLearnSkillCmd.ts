import type { FightSkill } from '@/model/meta/fight/FightSkill';
import { FightSkillLearnCmd } from '../../commands';
import { OPERATOR_MAJOR } from '../FightSkills';
import type { FightView } from '../FightView';
import { AbstractCmd } from './AbstractCmd';

/** The protagonist learns a skill in the middle of the fight. */
export class FightLearnSkillCmd extends AbstractCmd {
  skill: FightSkill | null = null;

  override run(currentTime: number): void {
    const { view, skill } = this;
    if (!skill || currentTime !== this.regTime) return;
    const { quickEndMode, replay, review } = view.record;
    // The command has long gone to another fight when the popup closes.
    const callback = () => learn(view, skill);
    if (quickEndMode || replay || review || !view.isOpen()) {
      callback();
      return;
    }
    view.onOperator(OPERATOR_MAJOR);
    FightSkillLearnCmd.start({ skill, callback, fightView: view });
  }

  override recover(): void {
    super.recover();
    this.skill = null;
  }
}

function learn(view: FightView, skill: FightSkill) {
  const major = view.record.attacker.getMajorWarrior();
  // The server may have told of it again while the popup was open.
  if (major && !major.skillList.some(({ skillId }) => skillId === skill.skillId)) {
    major.normalSkillList.push(skill);
    major.skillList.push(skill);
  }
  if (!view.destroyed) view.skills.layoutSkillList();
}
