import { popup, registerScreens } from '@/view';
import { WarriorGasCmd, WarriorGasUpgradeCmd } from '../../../commands';
import { WarriorGasUpgradeView, WarriorGasUpgradeViewMediator } from './WarriorGasUpgradeView';
import { WarriorGasView } from './WarriorGasView';
import { WarriorGasViewMediator } from './WarriorGasViewMediator';

registerScreens([
  popup(WarriorGasCmd, WarriorGasViewMediator, (warrior) => new WarriorGasView(warrior)),
  popup(WarriorGasUpgradeCmd, WarriorGasUpgradeViewMediator, (params) => new WarriorGasUpgradeView(params)),
]);
