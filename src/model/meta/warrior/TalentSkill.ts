import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import type { Warrior } from './Warrior';

/** One of the four talents of a form. */
export class TalentSkill extends Flagable {
  static readonly COUNT = 4;
  /** The last talent level raised it; a tournament's partner marks the next one. */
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

  /** The levels of the talent raise the four in turn. `marked`: the place of the one that wears the mark. */
  refresh(talentLevel: number, marked = (talentLevel - 1) % TalentSkill.COUNT): void {
    const level = Math.max(0, Math.ceil((talentLevel - this.pos) / TalentSkill.COUNT));
    this.setFlag(TalentSkill.FLAG_CURRENT, marked === this.pos);
    if (level === this.level) return;
    this.level = level;
    this.update();
  }
}
