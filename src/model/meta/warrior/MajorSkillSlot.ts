import { GameConfig } from '@/conf/GameConfig';
import type { MajorSkillOpenTemplate } from '@/conf/warrior/warrior';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from './MajorSkill';

/** A position in which the protagonist wears a skill. */
export class MajorSkillSlot extends Flagable {
  /** It is empty, and a skill waits for it. */
  static readonly FLAG_READY = 1;

  skill: MajorSkill | null = null;

  constructor(
    /** 1 active, 2 passive. */
    readonly type: number,
    readonly pos: number,
  ) {
    super();
  }

  getMajorSkillOpenTemplate(): MajorSkillOpenTemplate | null {
    return GameConfig.getMajorSkillOpenTemplate(this.type, this.pos);
  }

  isOpen(): boolean {
    const template = this.getMajorSkillOpenTemplate();
    return !!template && GameData.profile.level >= template.levelLimit;
  }

  isFree(): boolean {
    return this.isOpen() && !this.skill;
  }
}
