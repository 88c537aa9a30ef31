import { GameConfig } from '@/conf/GameConfig';
import type { SwordTrainTemplate } from '@/conf/trial/SwordTrainTemplate';
import { Flagable } from '@/model/meta/Flagable';

/** A stage of sword training. */
export class Sword extends Flagable {
  /** The furthest of its kind that may be challenged. */
  static readonly FLAG_CURRENT = 1;

  unlock = false;
  pass = false;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): SwordTrainTemplate {
    return GameConfig.getSwordTrainTemplate(this.templateId)!;
  }
}
