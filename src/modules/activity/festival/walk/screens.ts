import { page, registerScreens } from '@/view';
import { FestivalWalkView } from './FestivalWalkView';
import { FestivalWalkViewMediator } from './FestivalWalkViewMediator';

registerScreens([page(501823, () => new FestivalWalkViewMediator(new FestivalWalkView()))]);
