import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { ElementAwardPreView } from './ElementAwardPreView';

export class ElementAwardPreViewMediator extends AbstractPopupMediator<ElementAwardPreView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_ELEMENT_PATH', this, () => this.closeHandler());
    this.view.setData(GameData.elementPointData);
  }
}
