import { AbstractPopupMediator } from '@/view';
import type { MazeBuffView } from './MazeBuffView';

export class MazeBuffViewMediator extends AbstractPopupMediator<MazeBuffView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;
}
