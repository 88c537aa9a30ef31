import { popup, registerScreens } from '@/view';
import { RechargeLotteryCmd } from '../commands';
import { RechargeLotteryView } from './RechargeLotteryView';
import { RechargeLotteryViewMediator } from './RechargeLotteryViewMediator';

registerScreens([popup(RechargeLotteryCmd, RechargeLotteryViewMediator, (ring) => new RechargeLotteryView(ring))]);
