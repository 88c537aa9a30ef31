import { popup, registerScreens } from '@/view';
import { OpenRechargeCmd } from '../commands';
import { OpenRechargeView } from './OpenRechargeView';
import { OpenRechargeViewMediator } from './OpenRechargeViewMediator';

registerScreens([popup(OpenRechargeCmd, OpenRechargeViewMediator, () => new OpenRechargeView(true))]);
