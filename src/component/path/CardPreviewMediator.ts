import type { Button, Sprite } from '@/engine';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { startItemPath } from './startItemPath';

interface CardPreview extends Sprite {
  pathBtn: Button;
  /** The item that brings what is previewed. */
  cardId: number;
  layout(): void;
}

/** Drives a popup that shows what a card would bring. Its links lead to one source, its button lists all. */
export class CardPreviewMediator<V extends CardPreview> extends AbstractPopupMediator<V> {
  override hideWhenShowVip = true;
  override closeWhenPopup = false;
  override hideWhenPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.pathBtn.on('click', this, this.showSources);
    view.on('E_CLICK', this, this.goTo);
  }

  private showSources(): void {
    ItemPathCmd.start(this.view.cardId);
    this.closeHandler();
  }

  private goTo(path: ItemPath): void {
    this.closeHandler();
    startItemPath(path);
  }
}
