/*
 * Decides what a tap on a card leads to, and passes the end of an activation on to the view. The
 * star that the view then lets fly raises "E_UPDATE_FC" on landing, and only then is the profile
 * asked to update.
 */
import type { Notice } from '@/core/mvc';
import type { Gu } from '@/model/meta/gu/Gu';
import { GuInfoContext } from '@/model/meta/gu/GuInfoContext';
import { GuService } from '@/model/service/common/gu/GuService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { GuInfoCmd, GuPreviewCmd } from '../../commands';
import type { GuListView } from './GuListView';

/**
 * The same number as GUIDES.active in GuListView, which points at the card for this step.
 */
const ACTIVATE_GUIDE = 25404;

export class GuListViewMediator extends AbstractPopupMediator<GuListView> {
  override onRegister(): void {
    const { view } = this;
    view.on('E_GU_CLICK', this, this.openGu);
    view.on('E_UPDATE_FC', this, () => this.getService(ProfileService).updateProfileFc());
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_ACTIVATE_CLOSE', ({ data }: Notice<'GU_ACTIVATE_CLOSE'>) => this.view.flyStar(data));
  }

  private openGu(gu: Gu): void {
    // An activated gu opens its info page, one that can't be activated yet its preview. Only the
    // case left over ends the guide step and asks the service to activate.
    if (gu.activated) GuInfoCmd.start(new GuInfoContext(gu));
    else if (!gu.canActivate()) GuPreviewCmd.start(gu);
    else {
      this.getService(ProfileService).finishGuide(ACTIVATE_GUIDE);
      this.getService(GuService).active(gu);
    }
  }
}
