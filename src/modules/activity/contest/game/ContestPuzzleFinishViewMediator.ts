import { ContestService } from '@/model/service/activity/contest/ContestService';
import { AbstractPopupMediator } from '@/view';
import type { ContestPuzzleFinishView } from './ContestPuzzleFinishView';

export class ContestPuzzleFinishViewMediator extends AbstractPopupMediator<ContestPuzzleFinishView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.getService(ContestService).showResult(true);
    super.onRegister();
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('HUNTER_CONTEST_PUZZLE_FINISH_CLOSE');
    this.getService(ContestService).showResult(false);
  }
}
