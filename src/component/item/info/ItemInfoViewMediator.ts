import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { ItemInfoView } from './ItemInfoView';

/** Lies over the screen that lists the item, and goes when the item has left the bag. */
export class ItemInfoViewMediator extends AbstractPopupMediator<ItemInfoView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.useBtn.on('click', this, this.onUse);
    view.showBtn.on('click', this, () => runCallback(view.options.showItem, view.item));
    // One that was only made for display lies in no bag.
    if (view.item.id) GameData.itemData.getItemPack(view.item.packIndex).onUpdate(this, this.onPackUpdate);
  }

  /** It closes first: what the use opens takes its place, and a second tap finds no button. */
  private onUse(): void {
    const { item, currNum, options } = this.view;
    this.closeHandler();
    runCallback(options.handler, item, currNum);
  }

  private onPackUpdate(): void {
    const item = GameData.itemData.getItemById(this.view.item.id);
    if (item) this.view.setItem(item);
    else this.closeHandler();
  }
}
