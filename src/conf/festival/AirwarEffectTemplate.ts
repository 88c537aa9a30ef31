import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A shot at one level. */
export class AirwarEffectTemplate extends Template {
  type = 0;
  level = 0;
  params: number[] = [];
  attGap = 0;
  scale = 1;
  att = 0;
  speed = 0;
  harm = 0;
  hurtEff = '';
  skill = false;
  attArea = 0;

  static getTemplateByTypeAndLv(type: number, level: number): AirwarEffectTemplate | null {
    return GameConfig.getAirwarEffectTemplate(type, level);
  }
}
