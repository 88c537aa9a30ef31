/*
 * Registers the circle activity popup and its pages for login, rebates, gifts and questions, as a
 * side effect of being imported. The popup is bound to a command and its view is given `first`,
 * while the pages are bound to numbers.
 */
import { page, popup, registerScreens } from '@/view';
import { CircleActivityCmd } from '../commands';
import { CircleActivityView } from './CircleActivityView';
import { CircleActivityViewMediator } from './CircleActivityViewMediator';
import { CircleGiftView } from './gift/CircleGiftView';
import { CircleGiftViewMediator } from './gift/CircleGiftViewMediator';
import { ThreeLoginView } from './login/ThreeLoginView';
import { ThreeLoginViewMediator } from './login/ThreeLoginViewMediator';
import { DailyQuestionView } from './question/DailyQuestionView';
import { DailyQuestionViewMediator } from './question/DailyQuestionViewMediator';
import { LotteryRebateView } from './rebate/LotteryRebateView';
import { LotteryRebateViewMediator } from './rebate/LotteryRebateViewMediator';

// The factories build nothing until they are called. A page factory returns a mediator already
// holding its view; the popup names its mediator class and makes just the view.
registerScreens([
  popup(CircleActivityCmd, CircleActivityViewMediator, (first) => new CircleActivityView(first)),
  page(3100801, () => new ThreeLoginViewMediator(new ThreeLoginView())),
  page(3100802, () => new LotteryRebateViewMediator(new LotteryRebateView())),
  page(3100803, () => new CircleGiftViewMediator(new CircleGiftView())),
  page(3100804, () => new DailyQuestionViewMediator(new DailyQuestionView())),
]);
