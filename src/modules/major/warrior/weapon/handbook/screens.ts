import { WarriorWeaponPhotoInfoView } from '@/component';
import { page, popup, registerScreens } from '@/view';
import { WarriorWeaponPhotoInfoCmd } from '../../../commands';
import { WarriorWeaponPhotoInfoViewMediator } from './WarriorWeaponPhotoInfoViewMediator';
import { WarriorWeaponPhotoView } from './WarriorWeaponPhotoView';
import { WarriorWeaponPhotoViewMediator } from './WarriorWeaponPhotoViewMediator';

registerScreens([
  page(1004010704, () => new WarriorWeaponPhotoViewMediator(new WarriorWeaponPhotoView())),
  popup(
    WarriorWeaponPhotoInfoCmd,
    WarriorWeaponPhotoInfoViewMediator,
    (photo) => new WarriorWeaponPhotoInfoView(photo),
  ),
]);
