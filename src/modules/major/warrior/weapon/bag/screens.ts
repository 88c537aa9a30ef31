import { page, registerScreens } from '@/view';
import { WarriorWeaponBagView } from './WarriorWeaponBagView';
import { WarriorWeaponBagViewMediator } from './WarriorWeaponBagViewMediator';
import { WarriorWeaponResolveView } from './WarriorWeaponResolveView';
import { WarriorWeaponResolveViewMediator } from './WarriorWeaponResolveViewMediator';

registerScreens([
  page(1004010703, () => new WarriorWeaponBagViewMediator(new WarriorWeaponBagView())),
  page(1004010705, () => new WarriorWeaponResolveViewMediator(new WarriorWeaponResolveView())),
]);
