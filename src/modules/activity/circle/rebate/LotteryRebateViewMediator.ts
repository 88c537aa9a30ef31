/*
 * Connects the lottery rebate view with the profile and the services. The record goes in through
 * setData on registering; a wish to draw opens the default summon feature, and a rebate to be
 * received goes to LotteryRebateService.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import { GameData } from '@/model/meta/GameData';
import { LotteryRebateService } from '@/model/service/activity/circle/LotteryRebateService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { LotteryRebateView } from './LotteryRebateView';

export class LotteryRebateViewMediator extends ActivityScreenMediator<LotteryRebateView> {
  protected override readonly activityId = ActivityId.LOTTERY_REBATE;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.profile.activityData.lotteryRebates);
    view.on('E_PATH', this, () => this.getService(FeatureService).openFeature(FeatureId.SUMMON_DEFAULT));
    // The whole rebate is passed, not its id. The service is looked up at the time of the event.
    view.on('E_RECEIVE', this, (rebate: LotteryRebate) =>
      this.getService(LotteryRebateService).receiveLotteryRebateAward(rebate),
    );
  }
}
