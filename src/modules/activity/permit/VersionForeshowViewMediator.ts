import { PreviewService } from '@/model/service/common/profile/PreviewService';
import { AbstractPopupMediator } from '@/view';
import type { VersionForeshowView } from './VersionForeshowView';

export class VersionForeshowViewMediator extends AbstractPopupMediator<VersionForeshowView> {
  override onRegister(): void {
    super.onRegister();
    this.view.award.on('click', this, this.onReceive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('VERSION_FORESHOW_RECEIVE', () => this.view.drawAward());
  }

  override onReconnected(): void {
    this.view.drawAward();
  }

  private onReceive(): void {
    if (this.view.award.mark === 'due') this.getService(PreviewService).receiveVersionForeshow();
  }
}
