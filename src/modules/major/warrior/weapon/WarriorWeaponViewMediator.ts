import { FeatureId } from '@/conf/feature/FeatureId';
import { AbstractPopupMediator } from '@/view';
import { WarriorWeaponBaseCmd, WarriorWeaponReplaceCmd, WarriorWeaponStarUpCmd } from '../../commands';
import type { WarriorWeaponView } from './WarriorWeaponView';

export class WarriorWeaponViewMediator extends AbstractPopupMediator<WarriorWeaponView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const replace = () => WarriorWeaponReplaceCmd.start(view.warrior);
    view.addBtn.on('click', this, replace);
    view.on('ITEM_CLICK', this, replace);
    view.forgeBtn.on('click', this, () => WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE));
    view.photoBtn.on('click', this, () => WarriorWeaponBaseCmd.start(FeatureId.WEAPON_HANDBOOK));
    view.starBtn.on('click', this, () => {
      const { weaponItem } = view.warrior.gear;
      if (weaponItem) WarriorWeaponStarUpCmd.start(weaponItem);
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WEAPON_SHOW_REPLACE_RIGHT', () => this.view.showReplace());
  }
}
