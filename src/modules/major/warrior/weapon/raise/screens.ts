import { popup, registerScreens } from '@/view';
import { WarriorWeaponResultCmd, WarriorWeaponStarUpCmd } from '../../../commands';
import { WarriorWeaponResultView, WarriorWeaponResultViewMediator } from './WarriorWeaponResultView';
import { WarriorWeaponStarUpView } from './WarriorWeaponStarUpView';
import { WarriorWeaponStarUpViewMediator } from './WarriorWeaponStarUpViewMediator';

registerScreens([
  popup(WarriorWeaponStarUpCmd, WarriorWeaponStarUpViewMediator, (item) => new WarriorWeaponStarUpView(item)),
  popup(WarriorWeaponResultCmd, WarriorWeaponResultViewMediator, (rise) => new WarriorWeaponResultView(rise)),
]);
