import { page, registerScreens } from '@/view';
import { FestivalExchangeView } from './FestivalExchangeView';
import { FestivalExchangeViewMediator } from './FestivalExchangeViewMediator';

registerScreens([page(501810, () => new FestivalExchangeViewMediator(new FestivalExchangeView()))]);
