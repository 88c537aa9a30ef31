import { page, popup, registerScreens } from '@/view';
import { LimitLotteryGiftCmd, LimitLotteryWishCmd } from '../../commands';
import { LimitLotteryGiftView } from './LimitLotteryGiftView';
import { LimitLotteryGiftViewMediator } from './LimitLotteryGiftViewMediator';
import { LimitLotteryView } from './LimitLotteryView';
import { LimitLotteryViewMediator } from './LimitLotteryViewMediator';
import { LimitLotteryWishView } from './LimitLotteryWishView';
import { LimitLotteryWishViewMediator } from './LimitLotteryWishViewMediator';

registerScreens([
  page(3100805, () => new LimitLotteryViewMediator(new LimitLotteryView())),
  popup(LimitLotteryGiftCmd, LimitLotteryGiftViewMediator, () => new LimitLotteryGiftView()),
  popup(LimitLotteryWishCmd, LimitLotteryWishViewMediator, () => new LimitLotteryWishView(true)),
]);
