import { GameData } from '@/model/meta/GameData';
import { OpenActivityService } from '@/model/service/activity/OpenActivityService';
import { VipCmd } from '@/modules/common/commands';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { LimitTotalRechargeView } from './LimitTotalRechargeView';

const ACTIVITY = 3024;

export class LimitTotalRechargeViewMediator extends ActivityScreenMediator<LimitTotalRechargeView> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;

  protected get activity() {
    return GameData.activityData.getActivity(ACTIVITY);
  }

  private get service() {
    return this.getService(OpenActivityService);
  }

  override onRegister(): void {
    const { view } = this;
    view.layout();
    this.showOffer();
    view.on('LIMIT_ITEM_CLICK', null, (templateId: number) => view.onChooseItem(templateId));
    view.rechargeBtn.on('click', null, () => VipCmd.start());
    view.receiveBtn.on('click', this, () => this.service.receiveLimitTotalRechargeAward(view.chooseTemplateId));
    view.dailyBox.on('click', this, this.receiveDaily);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LIMIT_TOTAL_RECHARGE_RECEIVED', () => this.view.defaultChoose());
  }

  override onReconnected(): void {
    this.showOffer();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private showOffer(): void {
    this.view.setData(GameData.giftData.limitTotalRecharge);
  }

  private receiveDaily(): void {
    if (GameData.giftData.limitTotalRecharge?.canReceiveDailyAward) this.service.receiveLimitTotalRechargeDaily();
  }
}
