import { CommonRuleView } from '@/core/ui';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractPopupMediator } from '@/view';
import { RULE } from '../weapons';
import type { WarriorWeaponResolveView } from './WarriorWeaponResolveView';

export class WarriorWeaponResolveViewMediator extends AbstractPopupMediator<WarriorWeaponResolveView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.btnResolve.on('click', this, () => {
      if (view.selectItem) this.getService(WeaponService).resetWeapon(view.selectItem.id);
    });
    this.getService(WeaponService).getResetAwards();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WEAPON_RESOLVE_SUCC', () => this.view.refresh());
  }

  /** What the stars have cost doesn't come with the profile. */
  override onReconnected(): void {
    this.getService(WeaponService).getResetAwards();
  }
}
