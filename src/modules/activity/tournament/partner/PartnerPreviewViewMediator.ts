import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { PartnerPreviewView } from './PartnerPreviewView';

export abstract class PartnerPreviewViewMediator extends TournamentPopupMediator<PartnerPreviewView> {
  override hideWhenShowVip = true;
  override closeWhenPopup = false;

  protected abstract override readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.onPath);
  }

  override listNotify(): void {
    super.listNotify();
    // Another one may have been asked for before.
    this.onNotify(this.service.notices.recruited, ({ data }) => data === this.view.partner && this.closeHandler());
  }

  private onPath(): void {
    const { partner } = this.view;
    if (partner.recruited) this.closeHandler();
    else this.service.onRecruit(partner);
  }
}
