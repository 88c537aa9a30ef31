import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** The mark of a tier. */
export class DevilStoneFactorTemplate extends Template {
  color = 0;
  mixLevel = 0;
  /** Names its picture. */
  level = 0;

  static getFactorTemplateByStone(color: number, mixLevel: number): DevilStoneFactorTemplate | null {
    return GameConfig.getDevilStoneFactorTemplate(color, mixLevel);
  }
}
