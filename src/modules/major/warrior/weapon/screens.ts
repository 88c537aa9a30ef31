import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { page, popup, registerScreens } from '@/view';
import { WarriorWeaponReplaceCmd } from '../../commands';
import { WarriorWeaponReplaceView } from './WarriorWeaponReplaceView';
import { WarriorWeaponReplaceViewMediator } from './WarriorWeaponReplaceViewMediator';
import { WarriorWeaponView } from './WarriorWeaponView';
import { WarriorWeaponViewMediator } from './WarriorWeaponViewMediator';

registerScreens([
  page(10040107, ({ warrior }: WarriorInfoContext) => new WarriorWeaponViewMediator(new WarriorWeaponView(warrior))),
  popup(WarriorWeaponReplaceCmd, WarriorWeaponReplaceViewMediator, (warrior) => new WarriorWeaponReplaceView(warrior)),
]);
