import { RegionActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { OpenRebateService } from '@/model/service/activity/open/OpenRebateService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { OpenRebateView } from './OpenRebateView';

export class OpenRebateViewMediator extends ActivityScreenMediator<OpenRebateView> {
  protected override get activity() {
    return GameData.regionActivityData.getRegionActivity(RegionActivityId.OPEN_REBATE);
  }

  override onRegister(): void {
    const { view } = this;
    const service = this.getService(OpenRebateService);
    super.onRegister();
    view.setData(GameData.profile.commonData);
    view.btnBound.on('click', null, () => service.bound());
    view.on('E_RECEIVE', null, (day: number) => service.receiveRebate(day));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }
}
