import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { InnOfflineView } from './InnOfflineView';

export class InnOfflineViewMediator extends AbstractPopupMediator<InnOfflineView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.award.show = GameData.uiStatus.innOfflineViewOpen = true;
  }

  override onRemove(): void {
    GameData.uiStatus.innOfflineViewOpen = false;
    super.onRemove();
  }
}
