import type { ActivityTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractActivity } from './AbstractActivity';

/** An activity of the player's own server. */
export class Activity extends AbstractActivity {
  readonly kind = 'activity';

  getTemplate(): ActivityTemplate | null {
    return GameConfig.getActivityTemplate(this.id);
  }

  /** The server's open day on which this run was launched. */
  getStartOpenDay(): number {
    const { openTime } = GameData.globalInfo;
    return Math.max(0, DateUtil.getOffsetOfTowDate(openTime, this.launchTime) + 1);
  }
}
