import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import { page, popup, registerScreens } from '@/view';
import { RechargeLotteryCmd } from '../commands';
import { RechargeLotteryPageMediator } from './RechargeLotteryPageMediator';
import { RechargeLotteryView } from './RechargeLotteryView';
import { RechargeLotteryViewMediator } from './RechargeLotteryViewMediator';

const { circleRechargeLottery } = rechargeLotteries;

registerScreens([
  popup(RechargeLotteryCmd, RechargeLotteryViewMediator, (ring) => new RechargeLotteryView(ring)),
  page(3100809, () => new RechargeLotteryPageMediator(new RechargeLotteryView(circleRechargeLottery))),
]);
