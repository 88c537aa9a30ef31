import { startItemPath } from '@/component/path/startItemPath';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { AbstractPopupMediator } from '@/view';
import type { FavorPathView } from './FavorPathView';

export class FavorPathViewMediator extends AbstractPopupMediator<FavorPathView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_PATH', this, this.onPath);
  }

  private onPath(path: ItemPath): void {
    this.removeMediator(this);
    startItemPath(path);
  }
}
