import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import { FestivalLuckyAwardProfileCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalLuckyAwardView } from './FestivalLuckyAwardView';

export class FestivalLuckyAwardViewMediator extends ActivityScreenMediator<FestivalLuckyAwardView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_LUCKY;

  override onRegister(): void {
    super.onRegister();
    this.view.on('FESTIVAL_LUCKY_AWARD_VIEW_ITEM', this, this.openName);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_LUCKY_GET_DATA', () => this.view.draw());
  }

  private openName(tier: FestivalLuckyAward): void {
    if (tier.profileMap[1]) FestivalLuckyAwardProfileCmd.start(tier);
    else this.getService(FestivalLuckyService).getFestivalLuckyAwardProfile(tier.selectNum, 1);
  }
}
