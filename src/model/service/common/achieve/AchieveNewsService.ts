import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Achieve } from '@/model/meta/achieve/Achieve';
import type { AchieveOpening } from '@/model/meta/achieve/AchieveData';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { TabContext } from '@/model/meta/TabContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AchieveLimitInfoCmd } from '@/modules/common/commands';

/** With the player's id: the achievements that he was told of, and whose awards still wait. */
const TOLD = 'ACHIEVE_TOLD';

declare module '@/core/mvc' {
  interface Notifications {
    /** The news of a goal was tapped. Null: it told of several. */
    ACHIEVE_TIP_CLICK: Achieve | Quests | null;
  }
}

/** Tells the player what he has reached, and leads him there. */
export class AchieveNewsService extends Service {
  override onRegister() {
    super.onRegister();
    this.onNotify('ACHIEVE_TIP_CLICK', ({ data }) => this.openGoal(data));
  }

  override onInitialize() {
    super.onInitialize();
    const { featureData, achieveData, profile } = GameData;
    for (const id of GameData.getLocalString(`${profile.id}${TOLD}`).split(',')) {
      const achieve = achieveData.achieveMap[Number(id)];
      if (achieve) achieve.showTiped = true;
    }
    featureData.on('FEATURE_UPDATE', this, this.checkAchieveList);
  }

  /** Tells of achievements where the player walks; elsewhere they wait until he is back. */
  checkAchieveList(): void {
    const { questsData, uiStatus, achieveData, profile } = GameData;
    const walks = uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_PVE) || uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    if (questsData.isPathLock() || !walks) return;
    const due = Object.values(achieveData.achieveMap).filter((achieve) => achieve.canReceive());
    const news = due.filter((achieve) => !achieve.showTiped);
    if (!news.length) return;
    GameData.setLocalValue(`${profile.id}${TOLD}`, due.map(({ templateId }) => templateId).join());
    for (const achieve of news) {
      achieve.showTiped = true;
      TipsView.showAchieveTipView(achieve);
    }
  }

  private openGoal(goal: Achieve | Quests | null) {
    if (!goal) {
      this.getService(FeatureService).openFeature(FeatureId.ACHIEVEMENTS);
      return;
    }
    const { type } = goal.getTemplate();
    if (goal instanceof Quests)
      this.openList(type === QuestsTemplate.TYPE_WEEK ? FeatureId.WEEKLY_QUESTS : FeatureId.DAILY_QUESTS, 0);
    else if (type === Achieve.TYPE_LIMIT) AchieveLimitInfoCmd.start(goal.templateId);
    else this.openList(GameConfig.getAchieveTypeTemplate(type)?.feature ?? FeatureId.ACHIEVEMENTS, goal.templateId);
  }

  /** Opens a tab of the achievements at the row of one. */
  openList(featureId: number, questsId: number) {
    const feature = GameData.featureData.getFeature(featureId);
    const context = new TabContext<AchieveOpening>(feature, { questsId, fromTip: true });
    this.getService(FeatureService).openFeature(featureId, context);
  }
}
