import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { LimitRechargeService } from '@/model/service/activity/open/LimitRechargeService';
import { VipCmd } from '@/modules/common/commands';
import { OpenPaymentMediator } from '../shared/OpenPaymentMediator';
import type { LimitTotalRechargeView } from './LimitTotalRechargeView';

export class LimitTotalRechargeViewMediator extends OpenPaymentMediator<LimitTotalRechargeView> {
  protected override readonly activityId = ActivityId.LIMIT_RECHARGE;
  private readonly service = this.getService(LimitRechargeService);

  override onRegister(): void {
    const { view } = this;
    this.showRecord();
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

  protected showRecord(): void {
    this.view.setData(GameData.giftData.limitTotalRecharge);
  }

  private receiveDaily(): void {
    if (GameData.giftData.limitTotalRecharge?.canReceiveDailyAward) this.service.receiveLimitTotalRechargeDaily();
  }
}
