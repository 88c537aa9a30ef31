import { FeatureId } from '@/conf/feature/FeatureId';
import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GuTower } from '@/model/meta/trial/GuTower';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GuTowerService } from '@/model/service/pve/trial/GuTowerService';
import { AbstractPopupMediator } from '@/view';
import { GuTowerInfoCmd } from '../../../commands';
import type { GuTowerView } from './GuTowerView';

const DAILY_REMINDER = 'LOCAL_GU_TOWER_DAILY_TIP';

export class GuTowerViewMediator extends AbstractPopupMediator<GuTowerView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RuleId.ELEMENT_TOWER));
    view.on('GU_TOWER_VIEW_ITEM', this, this.onFloor);
    view.guMuSoulBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.GU_SOUL));
    this.endReminder(DAILY_REMINDER, () => this.getService(GuTowerService).checkGuTowerTip());
    view.setSoulFeature(GameData.featureData.getFeature(FeatureId.GU_SOUL));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_TOWER_ALL_STAR_SCHEDULE', () => this.view.drawStar());
  }

  override onReconnected(): void {
    this.view.drawStar();
  }

  private onFloor(id: number): void {
    if (!GameData.guTowerData.guTowerMap[id]?.hasFlag(GuTower.FLAG_LOCKED)) GuTowerInfoCmd.start(id);
  }
}
