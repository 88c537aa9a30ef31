/*
 * Leads from the guide's picture to the platform's own page, and closes the guide once the award
 * has been received. It leaves other popups open, so the gift's popup can stay beneath it.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { ADD_HOME_RECEIVED } from '@/model/meta/platform/addHome';
import { AliGameService } from '@/model/service/sdk/AliGameService';
import { ZkMiniGameUtil } from '@/platform/ZkMiniGameUtil';
import { AbstractPopupMediator } from '@/view';
import type { AlipayAddHomeView } from './AlipayAddHomeView';

export class AlipayAddHomeViewMediator extends AbstractPopupMediator<AlipayAddHomeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.picture.on('click', this, this.addToHome);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ALIGAME_ADD_HOME_PAGE_UPDATE', ({ data: state }) => {
      if (state === ADD_HOME_RECEIVED) this.removeMediator(this);
    });
  }

  private addToHome(): void {
    // The debug way is tried only after the real page has failed to open.
    if (!ZkMiniGameUtil.openAddHomePage() && ClientConfig.debug) this.getService(AliGameService).addHomePageDebug();
  }
}
