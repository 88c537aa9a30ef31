import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';

/** A skill that comes with a form's awakening. Flag 1: the player can pay its next level. */
export class AwakenSkill extends Flagable {
  /** 0: not learned. */
  level = 0;

  constructor(public awakenSkillId = 0) {
    super();
  }

  /** The skill as it is now, or as its first level will be. */
  getTemplate(): SkillTemplate {
    const awaken = GameConfig.getWarriorAwakenSkillTemplate(this.awakenSkillId, Math.max(1, this.level));
    return GameConfig.getSkillTemplate(awaken?.skillId ?? 0)!;
  }

  isActive(): boolean {
    return this.level > 0;
  }

  isMaxLevel(): boolean {
    return !GameConfig.getWarriorAwakenSkillTemplate(this.awakenSkillId, this.level + 1);
  }

  override dropData(): void {
    this.level = this.flags = 0;
  }
}
