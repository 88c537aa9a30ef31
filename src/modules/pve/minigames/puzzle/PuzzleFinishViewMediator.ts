import { AbstractPopupMediator } from '@/view';
import type { PuzzleFinishView } from './PuzzleFinishView';

export class PuzzleFinishViewMediator extends AbstractPopupMediator<PuzzleFinishView> {
  override lockMazePoint = true;
  override hidePveSceneContent = false;
  override closeOtherPopup = false;
}
