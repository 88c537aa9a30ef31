import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { Flagable } from '@/model/meta/Flagable';

/** What the server tells of a skill. Fields that are missing keep their value. */
export interface SkillRecord {
  skillId: number;
  level?: number;
  exp?: number;
  pos?: number;
}

/** A skill of the protagonist or of his team. It grows by being taken into fights. */
export abstract class Skill extends Flagable {
  /** It can be learnt or raised now. */
  static readonly FLAG_READY = 1;

  /** 0: not learnt. */
  level = 0;
  /** Proficiency within the level. */
  exp = 0;

  constructor(readonly skillId: number) {
    super();
  }

  /** The proficiency that leads to the next level; null at the top. */
  abstract get needExp(): number | null;

  abstract getTemplate(): SkillTemplate;

  isLearn(): boolean {
    return this.level > 0;
  }
}
