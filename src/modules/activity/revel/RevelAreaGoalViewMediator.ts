import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { RevelService } from '@/model/service/activity/open/RevelService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import type { RevelAreaGoalView } from './RevelAreaGoalView';
import { RevelPageMediator } from './RevelPageMediator';

export class RevelAreaGoalViewMediator extends RevelPageMediator<RevelAreaGoalView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_REVEL_SHARE_RECEIVE', this, (templateId: number) =>
      this.getService(RevelService).receiveShareQuests(templateId),
    );
    this.view.on('E_REVEL_SHARE_ONPATH', this, (templateId: number) => {
      const { pathType } = GameConfig.getRevelShareQuestsTemplate(templateId)!;
      this.getService(QuestsPathService).goTo(pathType);
    });
    this.showGoals();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_SHARE_QUESTS_UPDATE', this.showGoals);
  }

  private showGoals(): void {
    this.view.setData(GameData.shareQuestsData);
  }
}
