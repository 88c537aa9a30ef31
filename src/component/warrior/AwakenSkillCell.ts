import { Dispatcher } from '@/engine';
import { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import { SkillView } from './SkillView';

const FLAG_READY = 1;

/** An awakening skill on its page. A tap on one that is learnt raises "AWAKEN_SKILL_CLICK"; a locked one tells of itself. */
export class AwakenSkillCell extends SkillView {
  override showLevel = true;
  override showLockText = true;

  override onClick(): void {
    if (this.learnt) Dispatcher.dispatch(this, 'AWAKEN_SKILL_CLICK', this.learnt);
  }

  override draw(): void {
    const { learnt } = this;
    this.hasRedPoint = !!learnt?.hasFlag(FLAG_READY);
    this.tooltipData = learnt ? null : this.skill;
    super.draw();
  }

  private get learnt(): AwakenSkill | null {
    return this.skill instanceof AwakenSkill && this.skill.isActive() ? this.skill : null;
  }
}
