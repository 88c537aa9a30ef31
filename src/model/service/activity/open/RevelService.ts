import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import type { ShareQuestsRecord } from '@/model/meta/activity/ShareQuestsData';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';
import { REMOTE } from './openActivity';

const [GOALS, RANK, SHOP] = [2300102, 2300103, 2300104];
/** Followed by the tab's feature: the player has looked at it today. */
const TIP_KEY = 'TIPTIME_REVEL_RANK';

declare module '@/core/mvc' {
  interface Answers {
    21801: number; // the goal whose award was taken
    21802: ShareQuestsRecord[] | null;
    21803: null; // the quests of a new stage have come
    21804: ShareQuestsRecord[]; // goals on which the server has come further
    21805: number; // what the player has in the stage's rank
  }
  interface Notifications {
    REVEL_SHARE_QUESTS_UPDATE: undefined;
  }
}

/** The revel: a stage a day with quests, a rank and a shop of its own, and goals for the whole server. */
export class RevelService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(21801, this.setShareQuestsReceive);
    this.onRpc(21802, this.setShareQuestsRefresh);
    this.onRpc(21803, () => this.notify('REVEL_QUESTS_LIST_UPDATE'));
    this.onRpc(21804, this.setRevelQuestsUpdate);
    this.onRpc(21805, this.setRevelFcUpdate);
    this.onNotify('REVEL_QUESTS_LIST_UPDATE', this.checkTip);
    this.onActivity(ActivityId.REVEL, { start: this.checkTip });
  }

  receiveShareQuests(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveShareQuests', [templateId]);
  }

  /** The player has looked at a tab of the revel. */
  seeRevelTab(featureId: number): void {
    GameData.setLocalTipTime(TIP_KEY + featureId);
    this.checkTip();
  }

  private setShareQuestsReceive(templateId: number) {
    this.answered('receiveShareQuests', templateId);
    const quests = GameData.shareQuestsData.shareQuestsMap[templateId];
    if (quests) {
      quests.received = true;
      quests.update();
    }
    this.checkTip();
    AwardResultView.alert({ awardList: GameConfig.getRevelShareQuestsTemplate(templateId)?.awardsList ?? [] });
  }

  private setShareQuestsRefresh(records: ShareQuestsRecord[] | null) {
    GameData.shareQuestsData.setData(records ?? []);
    this.notify('REVEL_SHARE_QUESTS_UPDATE');
    this.checkTip();
  }

  private setRevelQuestsUpdate(records: ShareQuestsRecord[] = []) {
    const { shareQuestsList, shareQuestsMap } = GameData.shareQuestsData;
    if (!shareQuestsList) return;
    for (const record of records) {
      const quests = shareQuestsMap[record.templateId];
      quests?.change(record);
    }
    this.checkTip();
  }

  private setRevelFcUpdate(score: number) {
    GameData.profile.activityData.revelScore = score;
    this.notify('REVEL_QUESTS_FC_UPDATE');
  }

  protected countTip() {
    const { activityData, questsData, shareQuestsData, featureData } = GameData;
    const activity = activityData.getActivity(ActivityId.REVEL);
    if (!activity?.isRunning()) return;
    this.dressQuests(activity.stage);
    const hasQuests = questsData.getRevelQuestsList(activity.stage).some((quests) => quests.isCompassable());
    const hasGoals = !!shareQuestsData.shareQuestsList?.some((quests) => quests.isAvailable());
    const waiting: [tab: number, isDue: boolean][] = [
      [FeatureId.REVEL_QUESTS, hasQuests],
      [GOALS, hasGoals],
      [RANK, false],
      [SHOP, false],
    ];
    for (const [tab, isDue] of waiting) {
      const isNew = GameData.checkLocalTipTime(TIP_KEY + tab);
      featureData.getFeature(tab).setTipNum(Number(isNew || isDue));
    }
  }

  /** The picture of the quests' tab and button follows the stage. */
  private dressQuests(stage: number) {
    const feature = GameData.featureData.getFeature(FeatureId.REVEL_QUESTS);
    const icon = `${FeatureId.REVEL_QUESTS}_${stage}`;
    if (feature.icon === icon) return;
    feature.icon = icon;
    feature.update();
  }
}
