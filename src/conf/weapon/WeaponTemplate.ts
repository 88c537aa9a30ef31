import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** A divine weapon, by its item. */
export class WeaponTemplate extends PropertyTemplate {
  id = 0;
  /** The only form that can draw on all of it. */
  formId = 0;
  itemId = 0;
  skills: number[] = [];
  stars = 0;

  getMaxStar(): number {
    return this.stars;
  }

  getSkillTemplateList(): SkillTemplate[] {
    return this.skills.map((id) => GameConfig.getSkillTemplate(id)!);
  }
}
