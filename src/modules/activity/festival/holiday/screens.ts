import { page, registerScreens } from '@/view';
import { FestivalLightenView } from './FestivalLightenView';
import { FestivalLightenViewMediator } from './FestivalLightenViewMediator';

registerScreens([page(501806, () => new FestivalLightenViewMediator(new FestivalLightenView()))]);
