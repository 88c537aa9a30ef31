import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** A position in the resonance of one element, with what it adds to every hero while somebody stands there. */
export class ResonateTemplate extends PropertyTemplate {
  id = 0;
  type = 0;
  level = 0;
  pos = 0;
  /** For each quality of the form that stands there, heroes of the element gain so many percent of their own attributes. */
  ownRate = 0;

  static getTemplatesByType(type: number): ResonateTemplate[] {
    return GameConfig.getGroup('resonate', 'type', type);
  }
}
