/*
 * Gives its base class a store of activities and the answer code 1701, and turns the news handed
 * to `tell` into `AREA_ACTIVITY_…` notifications. A start or a stop may also be put into the
 * system channel as a local message, with the text of a horn named by the activity's template.
 */
import { Channel } from '@/conf/ChannelConstants';
import { GameConfig } from '@/conf/GameConfig';
import type { ActivityRecord } from '@/model/meta/activity/AbstractActivity';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import { ChatService } from '@/model/service/common/social/ChatService';
import { type ActivityNews, SharedActivityService } from './SharedActivityService';

declare module '@/core/mvc' {
  interface Answers {
    1701: ActivityRecord;
  }
  interface Notifications {
    AREA_ACTIVITY_START: AreaActivity;
    /** After a reconnect the next run may be on already. */
    AREA_ACTIVITY_STOP: AreaActivity;
    AREA_ACTIVITY_UPDATE: AreaActivity;
    AREA_ACTIVITY_STAGE_CHANGE: AreaActivity;
  }
}

/** Follows tournaments and contests across servers, and announces them in the chat. */
export class AreaActivityService extends SharedActivityService<AreaActivity> {
  protected readonly activities = GameData.areaActivityData;
  protected readonly updateCode = 1701;

  protected tell(news: ActivityNews, activity: AreaActivity) {
    this.notify(`AREA_ACTIVITY_${news}`, activity);
    if (news === 'START') this.blowHorn(activity.getTemplate()?.startHorn);
    // The notification has gone out by now in any case; with the next run on, only the horn is
    // held back.
    if (news === 'STOP' && !activity.isRunning()) this.blowHorn(activity.getTemplate()?.stopHorn);
  }

  private blowHorn(id = 0) {
    // A missing template or horn gives the id 0, so `horn` is false and nothing is said.
    const horn = id > 0 && GameConfig.getHornTemplate(id);
    if (horn) this.getService(ChatService).sendLocalMsg(Channel.SYSTEM, horn.content);
  }
}
