import { page, popup, registerScreens } from '@/view';
import { WelfareActivityCmd } from '../commands';
import { SingleRechargeView, SingleRechargeViewMediator } from './singleRecharge';
import { TotalConsumeView, TotalConsumeViewMediator } from './totalConsume';
import { TotalLoginView, TotalLoginViewMediator } from './totalLogin';
import { TotalRechargeView, TotalRechargeViewMediator } from './totalRecharge';
import { WelfareActivityView } from './WelfareActivityView';
import { WelfareActivityViewMediator } from './WelfareActivityViewMediator';

registerScreens([
  popup(WelfareActivityCmd, WelfareActivityViewMediator, (first) => new WelfareActivityView(first)),
  page(5002, () => new TotalRechargeViewMediator(new TotalRechargeView())),
  page(29001, () => new TotalConsumeViewMediator(new TotalConsumeView())),
  page(29002, () => new SingleRechargeViewMediator(new SingleRechargeView())),
  page(29003, () => new TotalLoginViewMediator(new TotalLoginView())),
]);
