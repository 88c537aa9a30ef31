import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { AbstractPopupMediator } from '@/view';
import type { PartnerPreviewView } from './PartnerPreviewView';

export abstract class PartnerPreviewViewMediator extends AbstractPopupMediator<PartnerPreviewView> {
  override hideWhenShowVip = true;
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.pathBtn.on('click', this, this.onPath);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.notices.recruited, () => this.closeHandler());
  }

  private onPath(): void {
    const { partner } = this.view;
    if (partner.recruited) this.closeHandler();
    else this.service.onRecruit(partner);
  }
}
