/*
 * Makes the one button of the home page gift serve both to claim the award and to open the guide.
 * The view follows `simpleData`, where the state is kept, and is drawn again when the platform
 * service announces a change.
 */
import { GameData } from '@/model/meta/GameData';
import { ADD_HOME_DONE } from '@/model/meta/platform/addHome';
import { AliGameService } from '@/model/service/sdk/AliGameService';
import { AbstractPopupMediator } from '@/view';
import { AlipayAddHomeCmd } from '../commands';
import type { AlipayAddHomeInfoView } from './AlipayAddHomeInfoView';

export class AlipayAddHomeInfoViewMediator extends AbstractPopupMediator<AlipayAddHomeInfoView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.profile.simpleData);
    view.receiveBtn.on('click', this, this.receive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ALIGAME_ADD_HOME_PAGE_UPDATE', () => this.view.draw());
  }

  private receive(): void {
    // A received gift can't get here by a click, as its button is hidden.
    if (GameData.profile.simpleData.alipayAddHome === ADD_HOME_DONE) this.getService(AliGameService).addHomePageAward();
    else AlipayAddHomeCmd.start();
  }
}
