import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import { WarriorWeaponBaseCmd } from '../../../commands';
import type { WarriorWeaponSelectView } from './WarriorWeaponSelectView';

export class WarriorWeaponSelectViewMediator extends AbstractPopupMediator<WarriorWeaponSelectView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.oneKeyBtn.on('click', view, view.pickAll);
    view.yesBtn.on('click', this, this.confirm);
    view.pathBtn.on('click', this, () => {
      this.closeHandler();
      WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE);
    });
  }

  private confirm(): void {
    const { chosen, request } = this.view;
    if (!chosen.length) {
      TipsView.showAlert('請選擇需要消耗的神兵');
      return;
    }
    this.closeHandler();
    request.select(chosen);
  }
}
