import type { WarriorWeaponPhotoInfoView } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractPopupMediator } from '@/view';
import { WarriorWeaponBaseCmd } from '../../../commands';

export class WarriorWeaponPhotoInfoViewMediator extends AbstractPopupMediator<WarriorWeaponPhotoInfoView> {
  private moveNext = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('RECEIVE', this, () => {
      this.moveNext = true;
      this.getService(WeaponService).receiveActiveAward(view.photo);
    });
    view.pathBtn.on('click', this, () => {
      this.closeHandler();
      WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE);
    });
  }

  override closeHandler(): void {
    if (this.moveNext) this.notify('OPEN_WEAPON_PHOTO_MOVE_NEXT');
    super.closeHandler();
  }
}
