import type { LuckyWheelTemplate } from '@/conf/activity/wheels';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** An award on a wheel of luck, and its sector. */
export class LuckyWheelItem extends Updater {
  /** How often this round can still bring it. At 0 its sector has no width. */
  hasNum = 0;
  /** Degrees: 0 points to the right, and they grow clockwise. */
  centerAngle = 0;
  areaAngle = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): LuckyWheelTemplate {
    return GameConfig.getLuckyWheelTemplate(this.templateId)!;
  }
}
