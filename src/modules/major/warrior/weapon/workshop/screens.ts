import { page, popup, registerScreens } from '@/view';
import { WarriorWeaponBaseCmd, WeaponForgeResultCmd } from '../../../commands';
import { WarriorWeaponBaseView } from './WarriorWeaponBaseView';
import { WarriorWeaponBaseViewMediator } from './WarriorWeaponBaseViewMediator';
import { WarriorWeaponForgeView } from './WarriorWeaponForgeView';
import { WarriorWeaponForgeViewMediator } from './WarriorWeaponForgeViewMediator';
import { WeaponForgeResultView, WeaponForgeResultViewMediator } from './WeaponForgeResultView';

registerScreens([
  popup(WarriorWeaponBaseCmd, WarriorWeaponBaseViewMediator, (feature) => new WarriorWeaponBaseView(feature)),
  popup(WeaponForgeResultCmd, WeaponForgeResultViewMediator, (forged) => new WeaponForgeResultView(forged)),
  page(1004010701, () => new WarriorWeaponForgeViewMediator(new WarriorWeaponForgeView())),
]);
