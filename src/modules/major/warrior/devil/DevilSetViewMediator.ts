import { CommonRuleView, ItemInfoView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { DevilStoneService } from '@/model/service/common/devil/DevilStoneService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import { DevilStoneReplaceCmd } from '../../commands';
import type { DevilSetView } from './DevilSetView';

const RULE = 2803;

export class DevilSetViewMediator extends AbstractPopupMediator<DevilSetView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const replace = () => DevilStoneReplaceCmd.start(view.selected);
    view.equipBtn.on('click', this, replace);
    view.replaceBtn.on('click', this, replace);
    view.on('CLICK_DEVIL_STONE', this, this.onSlot);
    view.upgradeBtn.on('click', this, this.onUpgrade);
    view.on('ITEM_CLICK', this, this.onShow);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEVIL_SET_EQUIP_UPGRADE', () => this.view.flash());
    this.onNotify('DEVIL_SET_EQUIP_SUCC', () => this.view.flash());
  }

  /** The plus of an open socket is a button of its own. */
  private onSlot(position: number): void {
    const slot = this.view.warrior.gear.devilStoneList[position - 1];
    if (slot.isOpen() && !slot.item) DevilStoneReplaceCmd.start(slot);
  }

  private onUpgrade(): void {
    const { selected, upgradeCost } = this.view;
    if (selected.item && upgradeCost && GameUtil.checkItemConsume(upgradeCost, true, true)) {
      this.getService(DevilStoneService).upgradeDevilStone(selected.item.id);
    }
  }

  private onShow(): void {
    const { item } = this.view.selected;
    if (item) ItemInfoView.open(item, { showItem: () => this.getService(ShowcaseService).showItem(item) });
  }
}
