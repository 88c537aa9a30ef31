import { CommonRuleView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import { WarriorWeaponPhotoInfoCmd } from '../../../commands';
import { RULE } from '../weapons';
import type { WarriorWeaponPhotoView } from './WarriorWeaponPhotoView';

declare module '@/core/mvc' {
  interface Notifications {
    /** An entry has closed whose award was taken. */
    OPEN_WEAPON_PHOTO_MOVE_NEXT: undefined;
  }
}

export class WarriorWeaponPhotoViewMediator extends AbstractPopupMediator<WarriorWeaponPhotoView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('INFO_WEAPON_PHOTO', this, (photo) => WarriorWeaponPhotoInfoCmd.start(photo));
    this.view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_PHOTO_MOVE_NEXT', () => this.view.moveToRed());
  }
}
