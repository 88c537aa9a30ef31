/*
 * Turns the taps of the popup for replacing into requests to the service. The hero and the worn
 * piece are read from the view's selected cell at the time of the tap, so they follow a change of
 * slot.
 */
import type { Item } from '@/model/meta/item/Item';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { TeamPointCmd } from '@/modules/pve/commands';
import { AbstractPopupMediator } from '@/view';
import type { SoulEquipReplaceView } from './SoulEquipReplaceView';

export class SoulEquipReplaceViewMediator extends AbstractPopupMediator<SoulEquipReplaceView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('EQUIP', this, this.equip);
    // The view is the receiver here, so its own method changes the slot.
    view.on('ON_CLICK_ITEM', view, view.onSelectEquip);
    view.unequipBtn.on('click', this, this.unequip);
    for (const button of [view.toGetBtn, view.pathBtn]) button.on('click', this, () => TeamPointCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    // The data is the slot's pos, counted from 1.
    this.onNotify('EQUIP_SUCC_EFFECT', ({ data: pos }) => this.view.wearView.flash(pos));
  }

  private equip(item: Item): void {
    this.getService(SoulEquipService).soulEquip(this.view.selectEquip.warrior.templateId, item.id);
  }

  private unequip(): void {
    const { warrior, item } = this.view.selectEquip;
    // An empty slot has nothing to take off, so no request is sent.
    if (item) this.getService(SoulEquipService).unSoulEquip(warrior.templateId, item.id);
  }
}
