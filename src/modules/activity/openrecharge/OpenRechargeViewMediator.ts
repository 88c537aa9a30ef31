import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { OpenRechargeService } from '@/model/service/activity/open/OpenRechargeService';
import { RecommendCmd, VipCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { OpenPaymentMediator } from '../shared/OpenPaymentMediator';
import type { OpenRechargeView } from './OpenRechargeView';

const TIP_KEY = 'LOCAL_OPEN_RECHARGE';

export class OpenRechargeViewMediator extends OpenPaymentMediator<OpenRechargeView> {
  protected override readonly activityId = ActivityId.OPEN_RECHARGE;
  private readonly service = this.getService(OpenRechargeService);

  override onRegister(): void {
    const { view } = this;
    this.showRecord();
    view.rechargeBtn.on('click', null, () =>
      GameData.recommendData.hasRecommend() ? RecommendCmd.start() : VipCmd.start(),
    );
    view.receiveBtn.on('click', this, () => this.service.receiveOpenRecharge(view.rechargeTemplate?.id ?? 0));
    this.endReminder(TIP_KEY, () => this.service.checkTip());
    DateUtil.onDaily(this, this.showRecord);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RECOMMEND_VIEW_CLOSE', () => this.closeHandler());
    this.onNotify('TODAY_RECHARGE_UPDATE', this.showRecord);
  }

  override onRemove(): void {
    GameData.featureData.openFeatureList();
    super.onRemove();
  }

  protected showRecord(): void {
    this.view.setData(GameData.profile.activityData);
  }
}
