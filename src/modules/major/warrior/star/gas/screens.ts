import { ResultMediator } from '@/modules/major/warrior/ResultMediator';
import { popup, registerScreens } from '@/view';
import { WarriorGasCmd, WarriorGasUpgradeCmd } from '../../../commands';
import { WarriorGasUpgradeView } from './WarriorGasUpgradeView';
import { WarriorGasView } from './WarriorGasView';
import { WarriorGasViewMediator } from './WarriorGasViewMediator';

registerScreens([
  popup(WarriorGasCmd, WarriorGasViewMediator, (warrior) => new WarriorGasView(warrior)),
  popup(WarriorGasUpgradeCmd, ResultMediator<WarriorGasUpgradeView>, (params) => new WarriorGasUpgradeView(params)),
]);
