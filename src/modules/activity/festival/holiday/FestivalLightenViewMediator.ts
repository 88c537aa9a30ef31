/*
 * Keeps the holiday page in step with the game data and opens the popup where the choice is made.
 * The popup does not report back here; the page changes when one of the two notices arrives.
 */
import { GameData } from '@/model/meta/GameData';
import { FestivalHolidayService } from '@/model/service/activity/festival/FestivalHolidayService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator, openPopup } from '@/view';
import { FestivalLightenAlertView } from './FestivalLightenAlertView';
import { FestivalLightenAlertViewMediator } from './FestivalLightenAlertViewMediator';
import type { FestivalLightenView } from './FestivalLightenView';

export class FestivalLightenViewMediator extends AbstractPopupMediator<FestivalLightenView> {
  override onRegister(): void {
    super.onRegister();
    this.view.receiveBtn.on('click', this, this.onReceive);
    // A new day brings a new choice.
    DateUtil.onDaily(this, () => this.view.checkButton());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LIGHTEN_TEMPLATE_REFRESH', () => {
      this.view.refreshList();
      this.view.checkButton();
    });
    // Claiming swaps the button for the stamp, and the rows are drawn again from the current
    // offer.
    this.onNotify('LIGHTEN_RECEIVE_REFRESH', () => {
      this.view.refreshList();
      this.view.checkButton();
    });
  }

  override onReconnected(): void {
    // The claim may have gone through while the connection was down, so the button is checked
    // again.
    this.view.checkButton();
  }

  override onStartAgain(): void {
    // An offer already loaded is kept, and only a missing one is requested.
    if (!GameData.festivalData.holiday.lightenTemplate) this.getService(FestivalHolidayService).getLightenTemplate();
  }

  private onReceive(): void {
    openPopup(FestivalLightenAlertViewMediator, FestivalLightenAlertView, true);
  }
}
