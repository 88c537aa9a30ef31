import { GameConfig } from '@/conf/GameConfig';
import { PropertyTemplate } from '@/conf/PropertyTemplate';

/** A bonus for equipment strengthened alike. */
export class StrengthenChainTemplate extends PropertyTemplate {
  level = 0;
  strengthen = 0;

  static getTemplateByLevel(level: number): StrengthenChainTemplate | null {
    return GameConfig.getStrengthenChainTemplate(level);
  }
}
