import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import { page, popup, registerScreens } from '@/view';
import { LuckyWheelCmd, LuckyWheelFinalAwardCmd, LuckyWheelFinishCmd, LuckyWheelGiftCmd } from '../commands';
import { LuckyWheelFinalAwardView } from './LuckyWheelFinalAwardView';
import { LuckyWheelFinalAwardViewMediator } from './LuckyWheelFinalAwardViewMediator';
import { LuckyWheelFinishView } from './LuckyWheelFinishView';
import { LuckyWheelFinishViewMediator } from './LuckyWheelFinishViewMediator';
import { LuckyWheelGiftView } from './LuckyWheelGiftView';
import { LuckyWheelGiftViewMediator } from './LuckyWheelGiftViewMediator';
import { LuckyWheelPageMediator } from './LuckyWheelPageMediator';
import { LuckyWheelView } from './LuckyWheelView';
import { LuckyWheelViewMediator } from './LuckyWheelViewMediator';
import { serviceOf } from './wheelOf';

const { circleLuckyWheel } = luckyWheels;

registerScreens([
  popup(LuckyWheelCmd, LuckyWheelViewMediator, (wheel) => new LuckyWheelView(wheel, serviceOf(wheel).data)),
  popup(
    LuckyWheelFinalAwardCmd,
    LuckyWheelFinalAwardViewMediator,
    (wheel) => new LuckyWheelFinalAwardView(serviceOf(wheel).data),
  ),
  popup(LuckyWheelFinishCmd, LuckyWheelFinishViewMediator, (finish) => new LuckyWheelFinishView(finish)),
  popup(LuckyWheelGiftCmd, LuckyWheelGiftViewMediator, (wheel) => new LuckyWheelGiftView(wheel)),
  page(
    3100808,
    () => new LuckyWheelPageMediator(new LuckyWheelView(circleLuckyWheel, serviceOf(circleLuckyWheel).data)),
  ),
]);
