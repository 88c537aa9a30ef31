/*
 * Runs the bag: it starts the first fill and answers a tap on an item. A piece of soul equipment
 * opens its own popup, anything else the common item info. Wearing a piece does not equip it here
 * but leads to the hero's page, with the fitting slot picked out.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { ItemInfoView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator } from '@/view';
import type { SoulEquipBagCmd } from '../../commands';
import { openSoulInfo } from './ItemSoulEquipInfoViewMediator';
import type { SoulEquipBagView } from './SoulEquipBagView';
import { isPiece } from './souls';

export class SoulEquipBagViewMediator extends AbstractFullPopupMediator<SoulEquipBagView, SoulEquipBagCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    // The view does not fill itself when it is created, so without this the grid would stay empty
    // until the pack changed.
    view.fill(true);
    view.on('ITEM_CLICK', this, this.onUseItem);
  }

  private onUseItem(item: Item): void {
    if (isPiece(item)) openSoulInfo(item, { inBag: true, wear: () => this.wear(item) });
    else ItemInfoView.open(item);
  }

  /** Leads to the slot where the piece fits. */
  private wear(item: Item): void {
    // The hero from whose page the bag was opened, or else the major one.
    const warrior = this.command.context ?? GameData.warriorData.getMajorWarrior();
    const context = new WarriorInfoContext(warrior);
    // The mediator of the hero's page opens the popup for replacing only if this is set and a slot
    // is given too.
    context.replaceSoulEquip = true;
    // The map is keyed by the soul slot that the item's category names.
    context.soulEquip = warrior.gear.getSoulEquipCellItemMap()[item.categoryTemplate.soulSlot];
    this.getService(FeatureService).openFeature(FeatureId.SOUL_EQUIP, context);
    this.closeHandler();
  }
}
