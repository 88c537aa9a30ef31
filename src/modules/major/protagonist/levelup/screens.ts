import { popup, registerScreens } from '@/view';
import { MajorUpgradeCmd } from '../../commands';
import { MajorUpgradeView } from './MajorUpgradeView';
import { MajorUpgradeViewMediator } from './MajorUpgradeViewMediator';

registerScreens([popup(MajorUpgradeCmd, MajorUpgradeViewMediator, (context) => new MajorUpgradeView(context))]);
