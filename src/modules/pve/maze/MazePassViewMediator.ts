import { AbstractPopupMediator } from '@/view';
import type { MazePassView } from './MazePassView';

export class MazePassViewMediator extends AbstractPopupMediator<MazePassView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
}
