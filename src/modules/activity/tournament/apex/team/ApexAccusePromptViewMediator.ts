import { ApexService } from '@/model/service/activity/ApexService';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';
import type { ApexAccusePromptView } from './ApexAccusePromptView';

export class ApexAccusePromptViewMediator extends TournamentPopupMediator<ApexAccusePromptView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_AUTO_AGREE', this, this.agree);
    view.agreeBtn.on('click', this, this.agree);
    view.refuseBtn.on('click', this, () => this.removeMediator(this));
  }

  private agree(): void {
    this.service.apexAppoint(this.view.wish.profileId);
    this.removeMediator(this);
  }
}
