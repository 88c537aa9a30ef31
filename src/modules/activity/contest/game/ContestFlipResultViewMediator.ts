import { ContestGameService } from '@/model/service/activity/contest/ContestGameService';
import { AbstractPopupMediator } from '@/view';
import type { ContestFlipResultView } from './ContestFlipResultView';

export class ContestFlipResultViewMediator extends AbstractPopupMediator<ContestFlipResultView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.getService(ContestGameService).showResult(true);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', () => this.removeMediator(this));
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('FISH_CONTEST_FLIP_RESULT_CLOSE');
    this.getService(ContestGameService).showResult(false);
  }
}
