import { GameConfig } from '@/conf/GameConfig';
import type { GuMuLevelTemplate } from '@/conf/gu/GuMuLevelTemplate';
import { Flagable } from '@/model/meta/Flagable';

/** What the gu mother's owner gets once for one of her levels. */
export class GuMuLevelAward extends Flagable {
  static readonly FLAG_DUE = 1;
  static readonly FLAG_RECEIVED = 2;

  constructor(readonly level = 0) {
    super();
  }

  getTemplate(): GuMuLevelTemplate {
    return GameConfig.getGuMuLevelTemplate(this.level)!;
  }
}
