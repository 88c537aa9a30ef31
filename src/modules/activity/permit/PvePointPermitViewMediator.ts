import type { ButtonTabData } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Permit } from '@/model/meta/activity/Permit';
import { GameData } from '@/model/meta/GameData';
import { PermitService } from '@/model/service/activity/welfare/PermitService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { AbstractPopupMediator } from '@/view';
import { BuyPermitCmd } from '../commands';
import type { PvePointPermitView } from './PvePointPermitView';

export class PvePointPermitViewMediator extends AbstractPopupMediator<PvePointPermitView> {
  override onRegister(): void {
    const { view } = this;
    const service = this.getService(PermitService);
    super.onRegister();
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<Permit>) => view.setPermit(tab.data));
    view.on('PVE_POINT_PATH', this, this.onPath);
    view.on('PVE_POINT_PERMIT_AWARD', this, (goalId: number) => service.receivePermitGoal(goalId));
    view.on('PVE_POINT_PERMIT_BUY', this, this.onBuy);
    view.buyBtn.on('click', this, this.onBuy);
    const [type] = GameConfig.getGroup('permitType', 'featureId', FeatureId.PERMITS);
    if (!type) return;
    view.setPermits(GameData.permitData.getPermitsOfType(type.id));
    service.getPermitGoalList(type.id);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PERMIT_OPEN_REFRESH', () => this.view.draw());
  }

  /** Guards of the tower stand in no scene. */
  private onPath(goalId: number): void {
    const pointId = GameConfig.getPermitGoalTemplate(goalId)?.pointId ?? 0;
    if (!GameConfig.getPvePointTemplate(pointId)?.scene) {
      this.getService(FeatureService).openFeature(FeatureId.TRIAL_TOWER);
      return;
    }
    this.getService(QuestsPathService).goTo('npc', pointId);
  }

  private onBuy(): void {
    const { permit } = this.view;
    if (permit && !permit.isBuy()) BuyPermitCmd.start(permit);
  }
}
