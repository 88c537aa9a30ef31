import { ApexService } from '@/model/service/activity/ApexService';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';
import type { ApexChangeLimitView } from './ApexChangeLimitView';

export class ApexChangeLimitViewMediator extends TournamentPopupMediator<ApexChangeLimitView> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    this.view.createBtn.on('click', this, this.onChange);
  }

  private onChange(): void {
    const { limitId } = this.view.limits;
    if (!limitId) return;
    this.service.changeFcLimit(limitId);
    this.closeHandler();
  }
}
