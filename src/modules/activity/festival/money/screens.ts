import { page, registerScreens } from '@/view';
import { FestivalMoneyView } from './FestivalMoneyView';
import { FestivalMoneyViewMediator } from './FestivalMoneyViewMediator';

registerScreens([page(501817, () => new FestivalMoneyViewMediator(new FestivalMoneyView()))]);
