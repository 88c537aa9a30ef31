import { GameData } from '@/model/meta/GameData';
import { OpenActivityService } from '@/model/service/activity/OpenActivityService';
import { RecommendCmd, VipCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { OpenRechargeView } from './OpenRechargeView';

const ACTIVITY = 3012;
const TIP_KEY = 'LOCAL_OPEN_RECHARGE';

export class OpenRechargeViewMediator extends ActivityScreenMediator<OpenRechargeView> {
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
    this.showRecord();
    view.rechargeBtn.on('click', null, () =>
      GameData.recommendData.hasRecommend() ? RecommendCmd.start() : VipCmd.start(),
    );
    view.receiveBtn.on('click', this, () => this.service.receiveOpenRecharge(view.rechargeTemplate?.id ?? 0));
    GameData.setLocalTipTime(TIP_KEY);
    this.service.checkOpenRechargeTip();
    DateUtil.onDaily(this, this.showRecord);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RECOMMEND_VIEW_CLOSE', () => this.closeHandler());
    this.onNotify('TODAY_RECHARGE_UPDATE', this.showRecord);
  }

  override onReconnected(): void {
    this.showRecord();
  }

  override onRemove(): void {
    this.view.setData(null);
    GameData.featureData.openFeatureList();
    super.onRemove();
  }

  private showRecord(): void {
    this.view.setData(GameData.profile.activityData);
  }
}
