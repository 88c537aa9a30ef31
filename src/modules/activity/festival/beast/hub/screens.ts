import { page, popup, registerScreens } from '@/view';
import { FestivalMonsterChildCmd, FestivalMonsterRankDetailCmd } from '../../../commands';
import { PackViewMediator } from '../../PackViewMediator';
import { FestivalMonsterChildView } from './FestivalMonsterChildView';
import { FestivalMonsterChildViewMediator } from './FestivalMonsterChildViewMediator';
import { FestivalMonsterExchangeView } from './FestivalMonsterExchangeView';
import { FestivalMonsterExchangeViewMediator } from './FestivalMonsterExchangeViewMediator';
import { FestivalMonsterGiftView } from './FestivalMonsterGiftView';
import { FestivalMonsterRankDetailView } from './FestivalMonsterRankDetailView';
import { FestivalMonsterRankDetailViewMediator } from './FestivalMonsterRankDetailViewMediator';
import { FestivalMonsterRankView } from './FestivalMonsterRankView';
import { FestivalMonsterRankViewMediator } from './FestivalMonsterRankViewMediator';

registerScreens([
  popup(FestivalMonsterChildCmd, FestivalMonsterChildViewMediator, (first) => new FestivalMonsterChildView(first)),
  popup(FestivalMonsterRankDetailCmd, FestivalMonsterRankDetailViewMediator, () => new FestivalMonsterRankDetailView()),
  page(50181901, () => new PackViewMediator(new FestivalMonsterGiftView())),
  page(50181902, () => new FestivalMonsterExchangeViewMediator(new FestivalMonsterExchangeView())),
  page(50181903, () => new FestivalMonsterRankViewMediator(new FestivalMonsterRankView())),
]);
