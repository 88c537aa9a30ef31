import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import type { PveSceneTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { KEEPER } from '@/model/service/activity/circle/CircleTreasureService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleTreasureView } from './CircleTreasureView';

export class CircleTreasureViewMediator extends ActivityScreenMediator<CircleTreasureView> {
  protected override readonly activityId = ActivityId.CIRCLE_TREASURE;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.circleTreasureData);
    view.startBtn.on('click', this, () => this.getService(QuestsPathService).goTo('npc', KEEPER));
    view.on('E_CIRCLE_TREASURE_PATH', this, this.onPath);
  }

  private onPath({ id }: PveSceneTemplate): void {
    if (GameData.profile.getCd(CounterId.TREASURE_DIGS).getValue() <= 0) {
      TipsView.showAlert('今日尋寶次數不足');
      return;
    }
    GameData.circleTreasureData.openUseAlert = true;
    if (!this.getService(PveService).standsIn(id)) {
      this.getService(QuestsPathService).goTo('pveScene', id);
      return;
    }
    TipsView.showBlackAlert('您已在該場景！');
    this.notify('NAVIGATE_CLICK', FeatureId.SCENE);
    this.getService(FeatureService).openFeature(FeatureId.SCENE);
    this.notify('CIRCLE_TREASURE_SHOW');
  }
}
