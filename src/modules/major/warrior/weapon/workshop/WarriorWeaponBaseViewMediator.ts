import { AbstractFullTabPopupMediator } from '@/component';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import type { WarriorWeaponBaseCmd } from '../../../commands';
import type { WarriorWeaponBaseView } from './WarriorWeaponBaseView';
import { GUIDE_ADVANCED, WarriorWeaponForgeView } from './WarriorWeaponForgeView';

export class WarriorWeaponBaseViewMediator extends AbstractFullTabPopupMediator<
  WarriorWeaponBaseView,
  WarriorWeaponBaseCmd
> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  override closeHandler(): void {
    const { current } = this;
    const page = current?.viewComponent;
    if (page instanceof WarriorWeaponForgeView && page.gradeGuide) {
      this.getService(ProfileService).finishGuide(GUIDE_ADVANCED);
    }
    super.closeHandler();
  }
}
