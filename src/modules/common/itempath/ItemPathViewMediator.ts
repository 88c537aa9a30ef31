import type { ItemPathView } from '@/component/path/ItemPathView';
import { startItemPath } from '@/component/path/startItemPath';
import { runCallback } from '@/engine';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import type { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';

export class ItemPathViewMediator extends AbstractPopupMediator<ItemPathView, ItemPathCmd> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_PATH', this, this.onPath);
  }

  /** Whoever lacked the item comes back when the player doesn't go for it. */
  override closeHandler(): void {
    super.closeHandler();
    runCallback(this.command.reopen);
  }

  private onPath(path: ItemPath): void {
    this.removeMediator(this);
    startItemPath(path);
  }
}
