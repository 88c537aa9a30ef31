import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView, TipsView } from '@/core/ui';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractPopupMediator } from '@/view';
import { WarriorWeaponBaseCmd } from '../../commands';
import { GUIDE_WEAR, type WarriorWeaponReplaceView } from './WarriorWeaponReplaceView';

export class WarriorWeaponReplaceViewMediator extends AbstractPopupMediator<WarriorWeaponReplaceView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('ITEM_CLICK', view, view.select);
    view.replaceBtn.on('click', this, this.wear);
    view.unequip.on('click', this, () => {
      if (view.selectItem) this.getService(WeaponService).unequip(view.selectItem);
    });
    view.exclusiveBtn.on('click', this, () => {
      view.draw(true);
      GuideView.check();
    });
    for (const button of [view.pathBtn, view.forgeBtn])
      button.on('click', this, () => WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WEAPON_CAST_SUCC', () => this.view.flash());
    this.onNotify('WEAPON_REPLACE_SUCC', ({ data }) => {
      const { warrior, selectItem } = this.view;
      // He may have picked another one since.
      if (data === warrior.templateId && selectItem === warrior.gear.weaponItem) this.closeHandler();
    });
  }

  private wear(): void {
    const { selectItem, warrior } = this.view;
    if (!selectItem) {
      TipsView.showAlert('請選擇神兵');
      return;
    }
    this.getService(WeaponService).equip(selectItem.id, warrior.templateId);
    this.getService(ProfileService).finishGuide(GUIDE_WEAR);
  }
}
