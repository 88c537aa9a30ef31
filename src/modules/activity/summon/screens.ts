import { page, popup, registerScreens } from '@/view';
import { type PoolChoice, WarriorLotteryEnterCmd, WarriorMeetLotteryWishCmd } from '../commands';
import { WarriorDefaultLotteryView } from './WarriorDefaultLotteryView';
import { WarriorDefaultLotteryViewMediator } from './WarriorDefaultLotteryViewMediator';
import { WarriorLotteryEnterView } from './WarriorLotteryEnterView';
import { WarriorLotteryEnterViewMediator } from './WarriorLotteryEnterViewMediator';
import { WarriorMeetLotteryView } from './WarriorMeetLotteryView';
import { WarriorMeetLotteryViewMediator } from './WarriorMeetLotteryViewMediator';
import { WarriorMeetLotteryWishView } from './WarriorMeetLotteryWishView';
import { WarriorMeetLotteryWishViewMediator } from './WarriorMeetLotteryWishViewMediator';
import { WarriorNewLotteryView } from './WarriorNewLotteryView';
import { WarriorNewLotteryViewMediator } from './WarriorNewLotteryViewMediator';

registerScreens([
  popup(WarriorLotteryEnterCmd, WarriorLotteryEnterViewMediator, (tab) => new WarriorLotteryEnterView(tab?.feature)),
  popup(WarriorMeetLotteryWishCmd, WarriorMeetLotteryWishViewMediator, () => new WarriorMeetLotteryWishView(true)),
  page(500801, () => new WarriorNewLotteryViewMediator(new WarriorNewLotteryView())),
  page(500802, (choice: PoolChoice) => new WarriorDefaultLotteryViewMediator(new WarriorDefaultLotteryView(choice))),
  page(500804, () => new WarriorMeetLotteryViewMediator(new WarriorMeetLotteryView())),
]);
