import { popup, registerScreens } from '@/view';
import { DailyLotteryCmd } from '../commands';
import { DailyLotteryView } from './DailyLotteryView';
import { DailyLotteryViewMediator } from './DailyLotteryViewMediator';

registerScreens([popup(DailyLotteryCmd, DailyLotteryViewMediator, () => new DailyLotteryView())]);
