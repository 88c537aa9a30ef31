import { ContestGameService } from '@/model/service/activity/contest/ContestGameService';
import { ContestPopupMediator } from '../ContestPopupMediator';
import type { ContestPuzzleFinishView } from './ContestPuzzleFinishView';

export class ContestPuzzleFinishViewMediator extends ContestPopupMediator<ContestPuzzleFinishView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.getService(ContestGameService).showResult(true);
    super.onRegister();
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('HUNTER_CONTEST_PUZZLE_FINISH_CLOSE');
    this.getService(ContestGameService).showResult(false);
  }
}
