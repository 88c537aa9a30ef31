import { GameConfig } from '@/conf/GameConfig';
import { getMergeLoginPass, getMergeLoginState, LOGIN } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { MergeLoginService } from '@/model/service/activity/merge/MergeLoginService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { MergeLoginView } from './MergeLoginView';

export class MergeLoginViewMediator extends ActivityScreenMediator<MergeLoginView> {
  protected override readonly activityId = LOGIN;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.profile.activityData.mergeLogin);
    view.on('E_RECEIVED_BASE', this, this.onReceivedBase);
    view.buyBtn.on('click', this, this.onBuy);
  }

  private onReceivedBase(templateId: number): void {
    const day = GameConfig.getMergeLoginTemplate(templateId);
    if (day && getMergeLoginState(day).due) this.getService(MergeLoginService).mergeLoginReceive(templateId);
  }

  private onBuy(): void {
    const pass = getMergeLoginPass(GameData.profile.activityData.mergeLogin.getMergeLoginTemplates()[0]);
    if (pass) this.getService(PaymentService).recharge(pass.getTemplate());
  }
}
