import { page, popup, registerScreens } from '@/view';
import { MergeActivityCmd } from '../commands';
import { MergeActivityView } from './MergeActivityView';
import { MergeActivityViewMediator } from './MergeActivityViewMediator';
import { MergeGiftView } from './MergeGiftView';
import { MergeGiftViewMediator } from './MergeGiftViewMediator';
import { MergeLoginView } from './MergeLoginView';
import { MergeLoginViewMediator } from './MergeLoginViewMediator';
import { MergeLotteryView } from './MergeLotteryView';
import { MergeLotteryViewMediator } from './MergeLotteryViewMediator';
import { MergeRechargeView } from './MergeRechargeView';
import { MergeRechargeViewMediator } from './MergeRechargeViewMediator';

registerScreens([
  popup(MergeActivityCmd, MergeActivityViewMediator, (first) => new MergeActivityView(first)),
  page(502401, () => new MergeRechargeViewMediator(new MergeRechargeView())),
  page(502405, () => new MergeLoginViewMediator(new MergeLoginView())),
  page(502406, () => new MergeGiftViewMediator(new MergeGiftView())),
  page(502407, () => new MergeLotteryViewMediator(new MergeLotteryView())),
]);
