import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What is reported to one channel as an achievement. */
export class VivoAchieveTemplate extends Template {
  id = 0;
  type = 0;
  target = 0;
  eventId = '';

  static getTemplate(type: number, target: number): VivoAchieveTemplate | null {
    return GameConfig.getGroup('vivoAchieve', 'target', target).find((one) => one.type === type) ?? null;
  }
}
