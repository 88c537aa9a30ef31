/*
 * Gives out the login gifts, each from its day on. The ids taken are kept in the player's activity
 * data; they are emptied when a run starts and grow with each answer of the server. Both changes
 * send THREE_LOGIN_GIFT_UPDATE and have the tip counted again.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import type { ThreeLoginGiftTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100801;

declare module '@/core/mvc' {
  interface Answers {
    46701: number; // the gift that was taken
  }
}

/** The circle's gifts for logging in. */
export class ThreeLoginService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46701, this.setReceiveThreeLogin);
    // There is no stop handler: the list of gifts taken outlives the run and is emptied when the
    // next one starts.
    this.onActivity(ActivityId.THREE_DAY_LOGIN, { start: this.resetThreeLogin });
  }

  receiveThreeLoginGift({ id, day }: ThreeLoginGiftTemplate): void {
    const activity = GameData.activityData.getActivity(ActivityId.THREE_DAY_LOGIN);
    if (!activity?.isRunning() || this.record.threeLoginGiftReceiveds.includes(id)) return;
    // A gift that was missed can be taken later: on day 3 those of days 1, 2 and 3 all pass.
    if (activity.getPassDay() >= day) this.rpcOnce(REMOTE, 'receiveThreeLoginGift', [id]);
  }

  private resetThreeLogin() {
    this.record.threeLoginGiftReceiveds = [];
    this.record.event('THREE_LOGIN_GIFT_UPDATE');
    this.checkTip();
  }

  protected countTip() {
    // Without the activity the day is 0, so no gift with a day of 1 or more is due.
    const today = GameData.activityData.getActivity(ActivityId.THREE_DAY_LOGIN)?.getPassDay() ?? 0;
    const { threeLoginGiftReceiveds: taken } = this.record;
    const due = GameConfig.getSheetList('threeLoginGift', 'id').filter(
      ({ id, day }) => day <= today && !taken.includes(id),
    );
    // Each due gift counts: on day 3, with one gift a day and the first taken, the tip is 2.
    GameData.featureData.getFeature(TAB).setTipNum(due.length);
  }

  private setReceiveThreeLogin(id: number) {
    this.answered('receiveThreeLoginGift', id);
    this.record.threeLoginGiftReceiveds = [...this.record.threeLoginGiftReceiveds, id];
    AwardResultView.alert({ awardList: GameConfig.getThreeLoginGiftTemplate(id)?.awards ?? [] });
    this.record.event('THREE_LOGIN_GIFT_UPDATE');
    this.checkTip();
  }

  private get record() {
    return GameData.profile.activityData;
  }
}
