import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { OpenTreasureFragmentView } from './OpenTreasureFragmentView';

export class OpenTreasureFragmentViewMediator extends AbstractPopupMediator<OpenTreasureFragmentView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('END_EFFECT', this, () => this.removeMediator(this));
  }

  override onRemove(): void {
    GameData.openTreasureData.checkFragmentList();
    super.onRemove();
  }
}
