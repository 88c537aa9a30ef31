import type { ContinuousRechargeTemplate } from '@/conf/activity/ContinuousRechargeTemplate';
import { GameData } from '@/model/meta/GameData';
import { ContinuousRechargeService } from '@/model/service/activity/welfare/ContinuousRechargeService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import { ContinuousRechargeItemView } from './ContinuousRechargeItemView';
import type { ContinuousRechargeView } from './ContinuousRechargeView';

const RECHARGE = 6001;

export class ContinuousRechargeViewMediator extends AbstractPopupMediator<ContinuousRechargeView> {
  override onRegister(): void {
    const { view } = this;
    view.on(ContinuousRechargeItemView.ON_SELECT_CONTINUOUS, this, this.onSelect);
    super.onRegister();
    view.setData(GameData.profile.activityData.continuousRecharge);
  }

  private onSelect({ id, rechargeDay }: ContinuousRechargeTemplate): void {
    const { continuousAwards, continuousDay } = GameData.profile.activityData.continuousRecharge;
    if (continuousAwards.includes(id)) return;
    if (continuousDay < rechargeDay) this.getService(FeatureService).openFeature(RECHARGE);
    else this.getService(ContinuousRechargeService).onConTinuOusRechargeReceive(id);
  }
}
