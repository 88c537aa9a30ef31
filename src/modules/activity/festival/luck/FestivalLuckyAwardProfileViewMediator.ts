import { ActivityId } from '@/conf/activity/ActivityId';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalLuckyAwardProfileView } from './FestivalLuckyAwardProfileView';

export class FestivalLuckyAwardProfileViewMediator extends ActivityScreenMediator<FestivalLuckyAwardProfileView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_LUCKY;

  override onRegister(): void {
    super.onRegister();
    this.view.frontBtn.on('click', this, () => this.onChangePage(-1));
    this.view.nextBtn.on('click', this, () => this.onChangePage(1));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_LUCKY_OPEN_AWARD_PROFILE_VIEW', () => this.view.draw());
    // The names of the day before are gone.
    this.onNotify('FESTIVAL_LUCKY_ONDAILY', () => this.removeMediator(this));
  }

  private onChangePage(dir: number): void {
    const { tier } = this.view;
    const page = tier.currPage + dir;
    if (!tier.profileMap[page]) {
      this.getService(FestivalLuckyService).getFestivalLuckyAwardProfile(tier.selectNum, page);
      return;
    }
    tier.currPage = page;
    this.view.draw();
  }
}
