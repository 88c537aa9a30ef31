import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** A resonance of one element that a level unlocks. */
export class ResonateTemplate extends PropertyTemplate {
  id = 0;
  type = 0;
  level = 0;
  pos = 0;

  static getTemplatesByType(type: number): ResonateTemplate[] {
    return GameConfig.getGroup('resonate', 'type', type);
  }
}
