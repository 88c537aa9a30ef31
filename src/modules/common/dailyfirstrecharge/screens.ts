import { popup, registerScreens } from '@/view';
import { DailyFirstRechargeCmd } from '../commands';
import { DailyFirstRechargeView } from './DailyFirstRechargeView';
import { DailyFirstRechargeViewMediator } from './DailyFirstRechargeViewMediator';

registerScreens([popup(DailyFirstRechargeCmd, DailyFirstRechargeViewMediator, () => new DailyFirstRechargeView(true))]);
