import { isMergeDayAwardDue, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { MergeRechargeService } from '@/model/service/activity/merge/MergeRechargeService';
import { VipCmd } from '@/modules/common/commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { MergeRechargeView } from './MergeRechargeView';

export class MergeRechargeViewMediator extends ActivityScreenMediator<MergeRechargeView> {
  protected override readonly activityId = RECHARGE;

  override onRegister(): void {
    const { view } = this;
    const service = this.getService(MergeRechargeService);
    super.onRegister();
    view.setData(GameData.profile.activityData.mergeRecharge);
    view.on('LIMIT_ITEM_CLICK', null, (templateId: number) => view.onChooseItem(templateId));
    view.btnRecharge.on('click', null, () => VipCmd.start());
    view.btnReceive.on('click', null, () => service.mergeRechargeReceive(view.chooseTemplateId));
    view.dailyBox.on('click', null, () => isMergeDayAwardDue() && service.mergeRechargeDayAwardReceive());
  }
}
