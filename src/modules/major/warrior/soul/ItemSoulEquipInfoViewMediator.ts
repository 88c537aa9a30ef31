/*
 * Opens the popup about a piece and wires its buttons. The buttons to wear, replace, unequip,
 * forge and strengthen close the popup and then act, while locking and showing leave it open.
 * Changes are made on the item itself, and its update brings the view to draw again.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Button } from '@/engine';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { SoulEquipStrengthenCmd } from '../../commands';
import { type ItemSoulEquipContext, ItemSoulEquipInfoView } from './ItemSoulEquipInfoView';

/** Shows a piece, unless one is shown already. */
export function openSoulInfo(item: Item, context: ItemSoulEquipContext = {}): void {
  openPopup(ItemSoulEquipInfoViewMediator, ItemSoulEquipInfoView, item, context);
}

export class ItemSoulEquipInfoViewMediator extends AbstractPopupMediator<ItemSoulEquipInfoView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { item, context } = view;
    this.leaveBy(view.strengthenBtn, () => SoulEquipStrengthenCmd.start(item));
    this.leaveBy(view.forgeBtn, () => SoulEquipStrengthenCmd.start(item, FeatureId.SOUL_FORGE));
    this.leaveBy(view.wearBtn, context.wear);
    this.leaveBy(view.replaceBtn, context.replace);
    this.leaveBy(view.unequipBtn, context.unequip);
    view.lockBtn.on('click', this, this.updateLock);
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showItem(item));
  }

  override onReconnected(): void {
    // Makes the view draw again from the item as it stands after the reconnection.
    this.view.item.update();
  }

  /**
   * Closes before it acts, because an action may open the next popup, as replacing does. A missing
   * action leaves just the closing.
   */
  private leaveBy(button: Button, action?: () => void): void {
    button.on('click', this, () => {
      this.closeHandler();
      action?.();
    });
  }

  /** Shows the new state at once. The service takes it back if the server refuses. */
  private updateLock(): void {
    const { item } = this.view;
    const soul = item.needInstance(SoulEquip);
    this.getService(ItemService).soulEquipLock(item.id);
    soul.locked = !soul.locked;
    // The view listens to the item, so this turns the label of the button from 鎖定 to 解鎖 or back.
    // Without it the flipped state would not be drawn here.
    item.update();
  }
}
