import { page, popup, registerScreens, top } from '@/view';
import { MovieGiftConsumeCmd, MovieGiftLoadingCmd, MovieGiftTipCmd } from '../../commands';
import { MovieGiftConsumeView } from './MovieGiftConsumeView';
import { MovieGiftConsumeViewMediator } from './MovieGiftConsumeViewMediator';
import { MovieGiftLoadingView } from './MovieGiftLoadingView';
import { MovieGiftLoadingViewMediator } from './MovieGiftLoadingViewMediator';
import { MovieGiftTipView } from './MovieGiftTipView';
import { MovieGiftTipViewMediator } from './MovieGiftTipViewMediator';
import { MovieGiftView } from './MovieGiftView';
import { MovieGiftViewMediator } from './MovieGiftViewMediator';

registerScreens([
  page(500604, () => new MovieGiftViewMediator(new MovieGiftView())),
  popup(MovieGiftConsumeCmd, MovieGiftConsumeViewMediator, (gift) => new MovieGiftConsumeView(gift)),
  top(MovieGiftTipCmd, MovieGiftTipViewMediator, () => new MovieGiftTipView()),
  top(MovieGiftLoadingCmd, MovieGiftLoadingViewMediator, () => new MovieGiftLoadingView()),
]);
