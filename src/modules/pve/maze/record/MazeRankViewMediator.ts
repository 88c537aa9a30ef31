import type { ButtonTabData } from '@/component';
import { AbstractPopupMediator } from '@/view';
import type { MazeRankView } from './MazeRankView';

export class MazeRankViewMediator extends AbstractPopupMediator<MazeRankView> {
  override hideTopChat = true;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('TAB_SELECTED', this, (tab: ButtonTabData<number>) => this.view.select(tab));
  }
}
