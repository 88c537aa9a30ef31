import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import type { Warrior } from './Warrior';

/** One of the four talents of a form. */
export class TalentSkill extends Flagable {
  static readonly COUNT = 4;
  /** The last talent level raised it. */
  static readonly FLAG_CURRENT = 1;

  level = 0;
  readonly #warrior: Warrior;

  constructor(
    warrior: Warrior,
    readonly templateId: number,
    /** Its place, 0 to 3. */
    readonly pos: number,
  ) {
    super();
    this.#warrior = warrior;
  }

  get warrior(): Warrior {
    return this.#warrior;
  }

  getTemplate(): SkillTemplate {
    return GameConfig.getSkillTemplate(this.templateId)!;
  }

  /** 0: not gained yet. */
  getLevel(): number {
    return this.level;
  }

  /** The levels of the talent raise the four in turn. */
  refresh(talentLevel: number): void {
    const level = Math.max(0, Math.ceil((talentLevel - this.pos) / TalentSkill.COUNT));
    const current = talentLevel > 0 && (talentLevel - 1) % TalentSkill.COUNT === this.pos;
    this.setFlag(TalentSkill.FLAG_CURRENT, current);
    if (level === this.level) return;
    this.level = level;
    this.update();
  }
}
