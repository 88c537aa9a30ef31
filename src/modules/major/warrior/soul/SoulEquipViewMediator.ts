/*
 * Runs the hero's page for soul equipment. A tap on a slot leads to the piece in it or, if it is
 * empty, straight to the choice of one. The page may also be opened with a request that names a
 * slot, as the bag does, and then the popup for replacing opens at once.
 */
import type { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { TeamPointCmd } from '@/modules/pve/commands';
import { AbstractPopupMediator } from '@/view';
import { SoulEquipBagCmd, SoulEquipReplaceCmd, WarriorFcCmd } from '../../commands';
import { openSoulInfo } from './ItemSoulEquipInfoViewMediator';
import type { SoulEquipView } from './SoulEquipView';

export class SoulEquipViewMediator extends AbstractPopupMediator<SoulEquipView> {
  constructor(
    view: SoulEquipView,
    private readonly request: WarriorInfoContext,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('ON_CLICK_ITEM', this, this.openSlot);
    view.on('CLIKC_FC_DETAIL', this, () => WarriorFcCmd.start(view.warrior));
    view.bagBtn.on('click', this, () => SoulEquipBagCmd.start(view.warrior));
    view.pathBtn.on('click', this, () => TeamPointCmd.start());
    const { replaceSoulEquip, soulEquip } = this.request;
    // The flag alone is not enough, since the slot may be missing from the request.
    if (replaceSoulEquip && soulEquip) SoulEquipReplaceCmd.start(soulEquip);
  }

  override listNotify(): void {
    super.listNotify();
    // Such a change is announced by this notice, and the page draws itself again.
    this.onNotify('SOUL_EQUIP_UPDATE_ATTR', () => this.view.onUpdate());
  }

  private openSlot(cell: SoulEquipCell): void {
    const { item, warrior } = cell;
    const replace = () => SoulEquipReplaceCmd.start(cell);
    // There is no piece to show, so the step between is left out.
    if (!item) replace();
    else
      openSoulInfo(item, {
        replace,
        // Neither inBag nor wear is passed, so the popup offers to replace or unequip but not to
        // wear. The piece is the one that lay in the slot when it was tapped.
        unequip: () => this.getService(SoulEquipService).unSoulEquip(warrior.templateId, item.id),
      });
  }
}
