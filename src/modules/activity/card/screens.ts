/*
 * Makes the two card pages and the upgrade popup known to the view layer. The pages are found by
 * number, the popup by its command.
 */
import { page, popup, registerScreens } from '@/view';
import { MonthCardUpgradeCmd } from '../commands';
import { MonthCardUpgradeView } from './MonthCardUpgradeView';
import { MonthCardUpgradeViewMediator } from './MonthCardUpgradeViewMediator';
import { MonthCardView } from './MonthCardView';
import { MonthCardViewMediator } from './MonthCardViewMediator';
import { PrivilegeCardView } from './PrivilegeCardView';
import { PrivilegeCardViewMediator } from './PrivilegeCardViewMediator';

// Each factory builds a new view when it is called. A page's factory wraps the view in its
// mediator itself, while the popup names the mediator class separately.
registerScreens([
  page(910103, () => new MonthCardViewMediator(new MonthCardView())),
  page(910104, () => new PrivilegeCardViewMediator(new PrivilegeCardView())),
  popup(MonthCardUpgradeCmd, MonthCardUpgradeViewMediator, () => new MonthCardUpgradeView(true)),
]);
