import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Skill } from './Skill';

/** One of the protagonist's own skills, learnt or not. */
export class MajorSkill extends Skill {
  /** The position in which he wears it; 0: none. */
  pos = 0;

  get needExp(): number | null {
    return this.getNextLevelTemplate() && this.getMajorSkillTemplate().exp;
  }

  /** Some skills are others in each of his forms. */
  getTemplate(): SkillTemplate {
    return GameConfig.getSkillTemplate(this.getMajorSkillTemplate().skillId)!;
  }

  getMajorSkillTemplate(): MajorSkillTemplate {
    return this.templateAt(this.level) ?? GameConfig.getGroup('majorSkill', 'id', this.skillId)[0];
  }

  /** Null at the top level. */
  getNextLevelTemplate(): MajorSkillTemplate | null {
    return this.templateAt(this.level + 1);
  }

  isActiveSkill(): boolean {
    return this.getMajorSkillTemplate().type === MajorSkillTemplate.TYPE_ACTIVE;
  }

  /** He never goes into a fight without a first active skill: that one can only be replaced. */
  mayTakeOff(): boolean {
    return this.pos > (this.isActiveSkill() ? 1 : 0);
  }

  /** It may be learnt or raised now. `tells`: the player hears of a cost that he lacks. */
  isMayLearn(tells = false): boolean {
    const next = this.getNextLevelTemplate();
    const { exp, category, upByStarUp } = this.getMajorSkillTemplate();
    // What only the server can teach isn't even listed, so it must bear no red dot.
    const isOffered = this.isLearn() || upByStarUp || category === MajorSkillTemplate.CATEGORY_STUDIED;
    if (!next || !isOffered || this.exp < exp) return false;
    const { profile, warriorData } = GameData;
    if (profile.level < next.levelLimit || warriorData.getMajorWarrior().getStar() < next.starLimit) return false;
    return GameUtil.checkItemConsumeList(next.consume, tells, tells);
  }

  private templateAt(level: number): MajorSkillTemplate | null {
    const inForm = (formId: number) => GameConfig.getMajorSkillTemplate(this.skillId, formId, level);
    return inForm(GameData.warriorData.getMajorWarrior().formId) ?? inForm(0);
  }
}
